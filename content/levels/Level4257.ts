import { Level4257 } from "../../game/subLevelCode4/Level4257";
import { breathe, hit, type Look, laugh, posing, pull, push, shock, swim, wave } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { policeStation, street } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, shape, stand, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { car, heap } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { group, thing } from "../scene/thing";

export default level(Level4257, () => {
	const STONES = [
		[250, 200, 20],
		[316, 356, 26],
		[404, 214, 15],
		[470, 318, 22],
		[556, 206, 24],
		[590, 384, 16],
		[60, 112, 18],
		[690, 120, 14],
		[520, 110, 12],
	] as const;
	/** What the lantern reaches of the walls. */
	const lamplit = (found: number) => glow(210, 420, 210 + found * 12, 150, "#f7b65c", 0.75);
	/** Where the tunnel ends so far. */
	const wideOf = (found: number) => 336 + found * 44;
	const tunnel = (found: number) =>
		picture(
			`tunnel ${found}`,
			760,
			510,
			() =>
				fading(
					[
						[0, "#c98a52"],
						[0.5, "#a86c3e"],
						[1, "#8a5a35"],
					],
					(fill) => box(0, 0, 760, 510, fill),
				) +
				// The ground lies in waves, one above the other.
				line("M0 120Q190 80 380 126T760 112M0 330Q200 300 400 336T760 316", "#dba267", 16) +
				STONES.map(
					([x, y, r]) =>
						oval(x, y + 40, r, r * 0.7, "#b98a62") + oval(x - 4, y + 35, r / 2, r / 4, "#dcb68c"),
				).join("") +
				box(14, 44, wideOf(found), 466, "#6f4730", 90) +
				box(32, 62, wideOf(found) - 36, 448, "#3a2630", 76) +
				lamplit(found) +
				// He props it up as he goes.
				times(Math.floor((found + 1) / 3), (i) => box(290 + i * 140, 92, 18, 418, "#a5764d", 4)) +
				(found < 9 ? box(612, 250, 148, 200, "#9aa5b5", 16) + box(630, 268, 130, 164, "#566074", 12) : "") +
				(found < 9 ? at(634, 290, markup(icon("money-bag", 118))) : ""),
		);

	const deep = picture("earth below", 1400, 1190, () => box(0, 0, 1400, 1190, "#8a5a35"));

	/** There he went down, and there she looks after him. */
	const shaft = picture(
		{ name: "shaft with a ladder", tells: true },
		190,
		150,
		() =>
			box(14, 10, 162, 140, "#3a2630", 8) +
			line("M58 0V150M132 0V150M58 34H132M58 78H132M58 122H132", "#c98f52", 11) +
			line("M0 14H26M164 14H190", "#f2c45a", 16),
	);

	/** The bank stands on its steps, and all on the pavement. */
	const pavement = picture(
		"pavement",
		1100,
		64,
		() =>
			box(560, 0, 360, 16, "#c3c6da", 4) +
			box(530, 12, 420, 16, "#a5a9c4", 4) +
			box(0, 24, 1100, 26, "#7f84a6") +
			box(0, 48, 1100, 16, "#565a7c") +
			line(
				times(11, (i) => `M${i * 100 + 60} 24l-16 26`),
				"#686d90",
				4,
			),
	);

	const waterPipe = picture(
		"water pipe",
		760,
		44,
		() =>
			box(0, 8, 760, 28, "#a9b3c2") +
			[90, 430, 650].map((x) => box(x, 0, 34, 44, "#7d8798", 6)).join("") +
			// It drips already.
			line("M356 10l12 9l-9 7l14 10M368 19l14 -5", "#3f4a5c", 5),
	);
	/** It shoots out of the crack, right into his face. */
	const jet = picture("water from a crack", 200, 210, () =>
		[
			line("M168 12Q150 40 96 116", "#4fb0dc", 50),
			line("M164 10Q146 38 94 110", "#8fd8f4", 32),
			line("M154 12Q136 40 92 100", "#e4f8ff", 9),
			// It bursts on him.
			[
				[96, 118, 32],
				[68, 104, 18],
				[72, 140, 20],
				[104, 154, 19],
				[130, 134, 18],
				[128, 106, 14],
			]
				.map(([x, y, r]) => disc(x, y, r, "#8fd8f4"))
				.join(""),
			oval(94, 114, 22, 17, "#e4f8ff"),
			disc(166, 112, 8, "#8fd8f4") + disc(140, 178, 9, "#8fd8f4") + disc(54, 180, 7, "#8fd8f4"),
		].join(""),
	);
	/** No thief has a better shovel. */
	const brush = picture({ name: "toothbrush that digs", held: grip() }, 240, 80, () =>
		[
			box(50, 32, 130, 17, "#f0525c", 8),
			box(60, 35, 60, 5, "#ff9a9a", 2),
			box(172, 30, 56, 18, "#f0525c", 6),
			times(5, (i) => box(176 + i * 10, 46, 8, 22, i % 2 ? "#ffffff" : "#8fd8f4", 2)),
		].join(""),
	);
	/** Where the earth went. */
	const buried = picture(
		"car under earth",
		300,
		200,
		() => stand(car(), 150, 200, 290 / car().width) + stand(heap(), 140, 150, 200 / heap().width),
	);

	/** He has put it down beside him. */
	const lantern = shining(
		picture(
			"miner's lantern",
			70,
			96,
			() =>
				line("M16 30Q35 -8 54 30", "#8d97ab", 6) +
				box(12, 26, 46, 14, "#5d6685", 5) +
				box(16, 38, 38, 42, "#FFE9A0", 6) +
				disc(35, 60, 12, "#FFFBE0") +
				line("M16 40V80M54 40V80", "#5d6685", 5) +
				box(8, 78, 54, 16, "#5d6685", 5),
		),
		{ ...LAMPLIGHT, reach: 760 },
	);

	const flood = picture("flood", 760, 300, () =>
		faint(0.5, box(0, 24, 760, 276, "#5fb9de") + times(10, (i) => disc(38 + i * 76, 34, 36, "#5fb9de"))),
	);

	/** A woollen cap and a mask over the eyes, as thieves wear them. */
	const disguise = overHead(
		picture("cap and mask of a thief", 190, 170, () =>
			at(
				0,
				-22,
				[
					shape("M28 70Q30 4 95 0Q160 4 162 70Q95 54 28 70z", "#3b4a78"),
					shape("M24 58Q95 38 166 58L164 82Q95 62 26 82z", "#566aa6"),
					disc(95, 0, 13, "#8fa3dc"),
					shape(
						// His eyes look out of it.
						"M24 84Q95 66 166 84L162 126Q128 144 102 126H88Q62 144 28 126zM47 105a20 17 0 1 0 40 0a20 17 0 1 0 -40 0zM103 105a20 17 0 1 0 40 0a20 17 0 1 0 -40 0z",
						"#2f2b3c",
					),
				].join(""),
			),
		),
	);
	const THIEF: Look = {
		hat: disguise,
		clothes: "tshirt",
		top: "white",
		pattern: "stripes",
		trim: "black",
		bottom: "black",
	};

	/** She is quite sure of the way, and quite dry. */
	const directs = posing(
		{ lean: 16, head: 10, handL: [96, 52], handR: [168, 150] },
		{ face: "sly", watches: "down left" },
	);
	const DIGS = { handL: [20, 120], handR: [150, 150], lean: -9, head: -4, legL: -12, legR: 10 } as const;
	const soaked = posing(
		{ handL: [-62, 92], handR: [136, 92], lean: -4, head: 8, legL: -14, legR: 12, crouch: 12 },
		{ face: "sour", thing: brush, side: "right", carries: true },
	);

	return {
		row: {
			configId: 4257,
			levelName: "挖进银行",
			title: "小偷要挖地道！\n什么都能挖，小心那根水管",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, -30], width: 740 },
		...itemScene(Level4257, {
			place: street({ time: "night", only: [] }),
			things: (acts) => [
				banner("本行很安全", 0, 680, "#3f6ab0"),
				thing("", icon("bank", 300)).at(220, 372).inSight(),
				thing("", deep).at(0, -367),
				stages("didao", 9, tunnel).at(0, -262),
				thing("", lantern).at(-320, -222),
				thing("", pavement).at(0, 240),
				thing("", shaft).at(-262, 208),
				thing("guan", waterPipe).at(0, 168),
				thing("shui", jet).at(-84, 62).above(1),
				thing("hong_shui", flood).at(0, -112).above(1).hidden(),
				person(
					"nv2",
					"woman-blonde-hair",
					{ clothes: "frock", top: "purple", pose: "kneels" },
					{ idle: directs },
					{
						safetyPin: { hat: icon("safety-pin", 80) },
						zhijiatao: { holds: icon("gloves", 110), holdsIn: "left" },
					},
				)
					.at(-60, 236)
					.scaled(0.8),
				group(
					"jing_cha_ju",
					thing("", policeStation()),
					person("jing_cha", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: laugh() })
						.at(6, -196)
						.scaled(1),
					person(
						"tong_huo",
						"woman-blonde-hair",
						{ clothes: "uniform", top: "navy" },
						{ idle: wave({ face: "sly" }) },
					)
						.at(222, -262)
						.scaled(0.98),
					person("zei", "man", THIEF, { idle: shock() }).at(-206, -275).scaled(0.9),
					animal("huan", "badger", { size: 170 }, { idle: breathe() }).at(-20, -335),
				).hidden(),
				person("nan1", "man", THIEF, {
					...acts("nan1"),
					idle: soaked,
					idle2: posing(DIGS, { thing: brush, looks: "right" }),
					drowns: swim({ face: "shocked" }),
				})
					.at(-240, -272)
					.scaled(1.08),
			],
			tray: { columns: 5 },
			speaker: "nan1",
			onto: ["nan1", "didao"],
			items: {
				nan1: { by: "tap" },
				tools: {
					look: "hammer-and-wrench",
					onto: ["nan1", "guan", "shui"],
					lands: { at: [0, 206], size: 74, turned: 20 },
					hint: "头顶的水管在漏，先拧紧",
					says: "水管拧紧了！我本来想当水管工的。",
				},
				badge: {
					look: "credit-card",
					plays: hit,
					hint: "一张硬卡片也行",
					says: "用银行卡挖银行，这叫取款。",
				},
				safetyPin: {
					look: "safety-pin",
					plays: hit,
					hint: "同伙头上有根别针",
					says: "你的别针借我！挖得真细致。",
				},
				spoon: { look: "spoon", plays: hit, hint: "吃饭用的也能挖", says: "勺子！一口一口，总会吃完。" },
				yanshu: {
					look: "badger",
					lands: { at: [-206, -196], size: 150 },
					plays: push,
					hint: "请一位打洞专家",
					says: "请獾大哥来！他收现金。",
				},
				zhijiatao: {
					look: icon("gloves", 80),
					plays: push,
					hint: "用手？同伙手里有副手套",
					says: "戴手套挖，刚做的美甲。",
				},
				shougu: {
					look: "bone",
					plays: shock,
					hint: "狗狗最会挖什么？",
					says: "挖到一根骨头！……不是我的吧？",
				},
				shaozi: {
					look: "fork-and-knife",
					plays: hit,
					hint: "切蛋糕那样切",
					says: "把土切成一块一块的，像蛋糕。",
				},
				bucket: {
					look: "bucket",
					lands: { at: [40, 262], size: 180, look: buried },
					plays: pull,
					hint: "土太多了，往外运",
					says: "土往外倒……上面是谁家的车？",
				},
				drum: {
					look: "drum",
					plays: (given) => hit({ ...given, side: "left" }),
					hint: "最后一层很薄，震一震",
					says: "咚咚咚！土自己掉下来了！",
				},
			},
			voices: { nan1: "man", zei: "man", nv2: "woman", jing_cha: "man", tong_huo: "woman" },
			lines: {
				1: ["nv2", "往右一直挖，就是金库！"],
				2: ["nan1", "放心，我方向感最好了！"],
				19: ["nan1", "没家伙了！望风的，你身上有尖的吗？"],
				20: ["nan1", "这把牙刷太软！给我点硬的！"],
				21: ["nan1", "拿桶接？接不完！先把水管拧紧！"],
				22: ["nv2", "水管还在漏！再挖一锹，你就淹了！"],
				13: ["jing_cha", "欢迎自首！还自带通道？"],
				15: ["nan1", "水管挖破了！……谁教过小偷游泳？！"],
				14: ["zei", "你不是说，右边是金库吗？！"],
				16: ["tong_huo", "嗯，也是我上班的地方。"],
				18: ["nv2", "我负责望风，他负责挖！"],
				17: ["nan1", "通了！钱！我来了！"],
			},
		}),
	};
});
