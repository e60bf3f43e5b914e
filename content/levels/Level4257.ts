import { Level4257 } from "../../game/subLevelCode4/Level4257";
import { breathe, hit, type Look, laugh, posing, pull, push, shock, swim, wave } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { policeStation, street } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, shape, stand, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { car, heap } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { group, thing } from "../scene/thing";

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
const lamplit = (found: number) => glow(200, 340, 150 + found * 14, 130, "#f7b65c", 0.75);
const tunnel = (found: number) =>
	picture(
		`tunnel ${found}`,
		760,
		420,
		() =>
			box(0, 0, 760, 420, "#8a5a35") +
			line("M0 84Q190 60 380 92T760 80M0 262Q200 240 400 268T760 250", "#9a6a42", 12) +
			STONES.map(
				([x, y, r]) => oval(x, y, r, r * 0.7, "#a98058") + oval(x - 4, y - 5, r / 2, r / 4, "#c09a70"),
			).join("") +
			line(
				"M250 0q10 40 -14 74t6 50M258 44q26 14 22 44M560 0q-14 36 8 66t-8 48M566 60q-28 10 -30 36",
				"#6b4630",
				8,
			) +
			box(18, 128, 186 + found * 61, 292, "#6f4730", 70) +
			box(34, 144, 154 + found * 61, 276, "#2f1f22", 58) +
			lamplit(found) +
			// He props it up as he goes.
			times(Math.floor((found + 1) / 3), (i) => box(204 + i * 183, 164, 16, 256, "#a5764d", 4)) +
			(found < 9 ? box(636, 176, 124, 172, "#9aa5b5", 14) + box(650, 190, 110, 144, "#566074", 10) : "") +
			(found < 9 ? at(652, 212, markup(icon("money-bag", 100))) : ""),
	);

const deep = picture("earth below", 1100, 700, () => box(0, 0, 1100, 700, "#8a5a35"));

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
		line("M476 10l12 9l-9 7l14 10M488 19l14 -5", "#3f4a5c", 5),
);
/** It runs out of the crack, and splashes on a stone. */
const jet = picture("water from a crack", 120, 220, () =>
	[
		faint(0.75, line("M22 4Q58 20 62 160", "#5fb9de", 17)),
		line("M24 4Q60 22 64 156", "#c9effb", 6),
		oval(64, 186, 52, 30, "#a98058"),
		oval(58, 178, 34, 14, "#c09a70"),
		faint(0.8, oval(64, 168, 42, 11, "#5fb9de")),
		line(
			"M26 164Q18 146 8 148M102 164Q110 142 118 148M46 158Q40 136 30 134M82 158Q90 132 100 134",
			"#a9e2f5",
			6,
		),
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

/** She is quite sure of the way. */
const directs = posing(
	{ lean: -6, head: -8, handL: [104, 60], handR: [172, 176], legL: -8 },
	{ face: "sly", watches: "right" },
);

export default level(Level4257, () => ({
	row: {
		configId: 4257,
		levelName: "挖进银行",
		title: "小偷要挖地道！\n什么都能挖，小心那根水管",
		time: 180,
		tipType: "E",
	},
	card: { at: [0, -30], width: 740 },
	...itemScene(Level4257, {
		place: street({ time: "night", only: [] }),
		things: (acts) => [
			thing("", icon("bank", 380)).at(196, 316).inSight(),
			thing("", deep).at(0, -612),
			stages("didao", 9, tunnel).at(0, -262),
			thing("", lantern).at(-172, -222),
			thing("", pavement).at(0, 150),
			thing("guan", waterPipe).at(0, 40),
			thing("shui", jet).at(140, -77),
			thing("hong_shui", flood).at(0, -112).above(1).hidden(),
			person(
				"nv2",
				"woman-blonde-hair",
				{ clothes: "frock", top: "purple" },
				{ idle: directs },
				{
					safetyPin: { hat: icon("safety-pin", 80) },
					zhijiatao: { holds: icon("gloves", 110), holdsIn: "left" },
				},
			)
				.at(-226, 148)
				.scaled(0.72),
			group(
				"jing_cha_ju",
				thing("", policeStation()),
				person("jing_cha", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: laugh() })
					.at(15, -215)
					.scaled(0.95),
				person(
					"tong_huo",
					"woman-blonde-hair",
					{ clothes: "uniform", top: "navy" },
					{ idle: wave({ face: "sly" }) },
				)
					.at(178, -262)
					.scaled(0.98),
				person("zei", "man", THIEF, { idle: shock() }).at(-158, -275).scaled(0.9),
				animal("huan", "badger", { size: 170 }, { idle: breathe() }).at(-20, -335),
			).hidden(),
			person("nan1", "man", THIEF, {
				...acts("nan1"),
				idle: posing(
					{ handL: [20, 120], handR: [150, 150], lean: -9, head: -4, legL: -12, legR: 10 },
					{ thing: icon("toothbrush", 130), looks: "right" },
				),
				drowns: swim({ face: "shocked" }),
			})
				.at(-250, -272)
				.scaled(0.86),
		],
		tray: { columns: 5 },
		speaker: "nan1",
		onto: ["nan1", "didao"],
		items: {
			tools: {
				look: "hammer-and-wrench",
				onto: ["nan1", "guan", "shui"],
				lands: { at: [110, 34], size: 96, turned: 20 },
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
				at: [-194, 484],
				plays: hit,
				hint: "同伙头上有根别针",
				says: "你的别针借我！挖得真细致。",
			},
			spoon: { look: "spoon", plays: hit, hint: "吃饭用的也能挖", says: "勺子！一口一口，总会吃完。" },
			yanshu: {
				look: "badger",
				lands: { at: [-282, -188], size: 140 },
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
			shougu: { look: "bone", plays: shock, hint: "狗狗最会挖什么？", says: "挖到一根骨头！……不是我的吧？" },
			shaozi: {
				look: "fork-and-knife",
				plays: hit,
				hint: "切蛋糕那样切",
				says: "把土切成一块一块的，像蛋糕。",
			},
			bucket: {
				look: "bucket",
				lands: { at: [-75, 165], size: 200, look: buried },
				plays: pull,
				hint: "土太多了，往外运",
				says: "土往外倒……上面是谁家的车？",
			},
			drum: { look: "drum", plays: hit, hint: "最后一层很薄，震一震", says: "咚咚咚！土自己掉下来了！" },
		},
		voices: { nan1: "man", zei: "man", nv2: "woman", jing_cha: "man", tong_huo: "woman" },
		lines: {
			1: ["nv2", "往右一直挖，就是金库！"],
			2: ["nan1", "放心，我方向感最好了！"],
			13: ["jing_cha", "欢迎自首！还自带通道？"],
			15: ["nan1", "水管挖破了！……谁教过小偷游泳？！"],
			14: ["zei", "你不是说，右边是金库吗？！"],
			16: ["tong_huo", "嗯，也是我上班的地方。"],
			18: ["nv2", "我负责望风，他负责挖！"],
			17: ["nan1", "通了！钱！我来了！"],
		},
	}),
}));
