import { Level4257 } from "../../game/subLevelCode4/Level4257";
import {
	type Look,
	type MotionOptions,
	motion,
	posing,
	rage,
	shock,
	swim,
	swing,
	talk,
} from "../kit/figures";
import { glow, lit } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { palace, temple } from "../kit/places";
import { at, box, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { spade } from "../kit/things";
import { emperorHat } from "../kit/things/court";
import { smallStool } from "../kit/things/smallStool";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { moving, person, stages } from "../scene/people";
import { area, group, thing } from "../scene/thing";

export default level(Level4257, () => {
	/** From the ground of the court to the floor of the dungeon. */
	const DEEP = 650;
	const climbed = (dug: number) => dug * 34 + (dug > 4 ? 38 : 0);
	const earth = picture(
		"earth below the court",
		1400,
		1190,
		() =>
			box(0, 0, 1400, 1190, "#a86c3e") +
			line(
				"M0 120Q350 60 700 130T1400 110M0 330Q350 290 700 340T1400 320M0 560Q350 520 700 570T1400 550",
				"#c48852",
				18,
			) +
			[
				[360, 90, 22],
				[940, 60, 18],
				[420, 250, 16],
				[1010, 270, 24],
				[330, 190, 14],
				[960, 330, 15],
			]
				.map(([x, y, r]) => oval(x, y, r, r * 0.7, "#d0a276") + oval(x - 4, y - 5, r / 2, r / 4, "#e8c69a"))
				.join("") +
			box(0, 0, 1400, 26, "#cfc5b8") +
			times(14, (i) => box(i * 102, 2, 96, 20, "#e3dacd", 4)),
	);
	/** The cell, and the shaft above it as far as he has come. */
	const tunnel = (dug: number) =>
		picture(`tunnel ${dug}`, 920, DEEP, () => {
			const top = Math.max(-60, 296 - climbed(dug));
			return at(
				80,
				0,
				box(-74, 308, 908, 342, "#7a7f92", 26) +
					times(4, (row) =>
						times(9, (i) =>
							box(-64 + i * 106 - (row % 2) * 40, 320 + row * 62, 98, 54, row % 2 ? "#8d93a6" : "#868b9e", 8),
						),
					) +
					box(-74, 560, 908, 90, "#6a5a52") +
					box(170, top, 196, 340 - top, "#6f4730", 60) +
					box(186, Math.min(top + 16, 300), 164, 330 - top, "#4a3024", 50) +
					glow(270, 460, 260, 190, "#f7b65c", 0.45),
			);
		});
	/** He stands on what he has dug out. */
	const heap = (dug: number) =>
		picture(`heap of earth ${dug}`, 300, 390, () => {
			const top = 362 - climbed(dug);
			const wide = 70 + climbed(dug) * 0.2;
			return dug
				? lit("#a9713f", (fill) =>
						shape(
							`M${134 - wide} 390Q${128 - wide * 0.4} 372 ${132 - wide * 0.4} ${(top + 390) / 2}Q94 ${top + 30} 102 ${top + 8}Q150 ${top - 12} 198 ${top + 8}Q206 ${top + 30} ${168 + wide * 0.4} ${(top + 390) / 2}Q${172 + wide * 0.4} 372 ${166 + wide} 390z`,
							fill,
						),
					) +
						times(dug, (i) =>
							oval(112 + ((i * 47) % 80), 380 - ((i * 71) % (390 - top - 14)), 13, 9, "#8a5a34"),
						)
				: "";
		});
	/** A lake in the ground, with a crack. */
	const LAKE = picture(
		"lake in the ground",
		330,
		160,
		() =>
			shape("M44 70Q60 10 180 14Q320 16 322 84Q316 150 190 150Q70 152 44 70z", "#7a4d2c") +
			shape("M58 74Q84 40 186 42Q304 44 308 86Q300 138 190 138Q82 138 58 74z", "#3f9fd0") +
			line("M92 62Q130 52 168 62T250 60", "#a8e2f7", 7) +
			line("M58 74L40 58L28 78L4 64", "#2f2230", 11),
	);
	/** Far from the shaft: whatever is held there is held to the crack, not to the place where he digs. */
	const WET = picture(
		"wet earth below the crack",
		110,
		156,
		() =>
			faint(
				0.55,
				shape(
					"M10 26Q30 2 60 10Q96 2 102 34Q110 70 92 92Q88 152 74 152Q62 150 60 116Q48 120 44 138Q34 146 30 128Q28 96 16 84Q-2 56 10 26z",
					"#6b3d24",
				),
			) + line("M108 32L74 16L58 40L30 22", "#1f1620", 11),
	);
	const DRIPS = picture({ name: "drips from the crack", flies: true }, 60, 110, () =>
		[
			[42, 20, 11],
			[26, 54, 13],
			[38, 92, 10],
		]
			.map(
				([x, y, r]) =>
					disc(x, y, r, "#5fc3ea") +
					shape(`M${x - r} ${y - 2}L${x} ${y - 2 * r}L${x + r} ${y - 2}z`, "#5fc3ea"),
			)
			.join(""),
	);
	const bar = (length: number) =>
		picture(
			{ name: `iron bar ${length}`, held: grip() },
			20,
			length,
			() => box(0, 0, 20, length, "#4a5163", 8) + box(4, 6, 5, length - 12, "#98a2b8", 3),
		);
	/** It has come out of its frame, and leans. */
	const LOOSE = picture(
		{ name: "loose iron bar", held: grip() },
		84,
		232,
		() => line("M12 10L72 222", "#39404f", 24) + line("M12 10L72 222", "#c3cbdb", 13),
	);
	/** A way out, but for its bars. */
	const GATE = picture(
		"barred doorway",
		210,
		250,
		() =>
			shape("M0 250V70Q10 0 105 0T210 70V250z", "#5b6072") +
			shape("M16 250V78Q24 18 105 18T194 78V250z", "#2b2636") +
			glow(105, 150, 90, 100, "#f7b65c", 0.5) +
			[26, 62, 134, 170]
				.map((x) => box(x, 30, 16, 220, "#4a5163", 6) + box(x + 3, 34, 4, 212, "#98a2b8", 2))
				.join(""),
	);
	const TOKEN = picture(
		{ name: "token of command", held: grip() },
		90,
		130,
		() =>
			line("M45 16V2", "#e0463f", 6) +
			shape("M20 16H70L84 34V96L45 124L6 96V34z", "#f2b940") +
			shape("M26 26H64L74 40V90L45 110L16 90V40z", "#d9972a") +
			line("M30 48H60M45 40V92M30 70H60", "#fff1c0", 7),
	);
	const blossom = (x: number, y: number) =>
		times(5, (i) => disc(x + 15 * Math.cos(i * 1.26), y + 15 * Math.sin(i * 1.26), 11, "#ff7f9a")) +
		disc(x, y, 8, "#fff1c0") +
		line(`M${x + 16} ${y + 12}v38`, "#e0463f", 5);
	const IN_HER_HAIR = overHead(
		picture("hairpin in her hair", 200, 170, () => line("M20 66L180 30", "#f2b940", 10) + blossom(168, 32)),
	);
	/** With its tip up, as one digs with it. */
	const PIN = picture(
		{ name: "hairpin", held: grip(0, 0.14) },
		100,
		200,
		() => line("M50 146V8", "#f2b940", 10) + blossom(50, 146),
	);
	/** Gilt, and longer than her fingers. */
	const NAILS = picture(
		{ name: "nail guards", held: grip() },
		90,
		110,
		() =>
			times(4, (i) =>
				shape(
					`M${6 + i * 21} 104L${10 + i * 21} ${22 - (i % 3) * 8}L${14 + i * 21} ${14 - (i % 3) * 6}L${24 + i * 21} 104z`,
					i % 2 ? "#f2b940" : "#ffd566",
				),
			) + box(4, 88, 84, 16, "#d9972a", 6),
	);
	const MOLE = picture(
		"mole",
		130,
		120,
		() =>
			oval(65, 66, 52, 50, "#5b4a5e") +
			oval(65, 84, 34, 28, "#8a748e") +
			oval(65, 46, 20, 15, "#f2a0a8") +
			disc(65, 40, 9, "#e2657a") +
			[38, 92]
				.map((x) => disc(x, 36, 8, "#ffffff") + disc(x, 37, 5, "#2b2636") + disc(x - 2, 35, 2, "#ffffff"))
				.join("") +
			[16, 114]
				.map(
					(x) =>
						oval(x, 78, 18, 14, "#f2a0a8") + line(`M${x - 8} 88v12M${x} 90v13M${x + 8} 88v12`, "#fff6e4", 6),
				)
				.join(""),
	);
	const BOWL = picture(
		{ name: "empty bowl", held: grip() },
		120,
		80,
		() =>
			shape("M4 18H116Q112 64 78 70V78H42V70Q8 64 4 18z", "#4f8fc4") +
			oval(60, 18, 56, 14, "#86bbe4") +
			oval(60, 20, 46, 9, "#2f6796"),
	);
	const FLOOD = picture("flood in the tunnel", 748, 560, () =>
		faint(0.62, box(186, 150, 164, 110, "#5fb9de") + box(0, 250, 748, 310, "#5fb9de", 20)),
	);
	const COOK: Look = { clothes: "apron", top: "sky" };
	const LADY: Look = { clothes: "robe", top: "pink", trim: "gold" };
	/** Drop after drop. */
	const drips = motion(0.7, {}, (share) => ({ up: -22 * share }));
	const trembles = motion(0.5, {}, (share) => ({ up: 5 * Math.sin(share * 2 * Math.PI) }));
	/** He digs above his head. */
	const digs = (given: MotionOptions = {}) =>
		motion(
			0.6,
			// Away from her face.
			{ face: "straining", side: "left", ...given },
			(share, _, length) => {
				const beat = Math.abs(swing(share, length, 0.6));
				return { handR: [76, 232 + 40 * beat], handL: [74, 124], headUp: 3 * beat, lean: -3 };
			},
			{},
			["hit", 0.4],
		);

	return {
		row: {
			configId: 4257,
			levelName: "挖出天牢",
			title: "他要往上挖，挖出天牢！\n手边有什么就用什么",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4257, {
			place: temple(),
			things: (acts) => [
				thing("", earth).at(0, 250 - 595),
				thing("shui", LAKE).at(156, 74).mirrored(),
				stages("didao", 9, tunnel).at(0, 250 - DEEP),
				stages("heap", 9, heap).at(-112, -396),
				moving("di", WET).at(298, -40).mirrored(),
				moving("drops", DRIPS, { idle: drips }).at(312, -36),
				// It is stuck in the crack, and the water shakes it.
				moving("stuck", icon("spoon", 104), { idle: trembles }).at(284, 4).turned(-30),
				thing("", GATE).at(246, -228),
				person(
					"nv2",
					"woman",
					{ ...LADY },
					{
						idle: posing(
							{ handL: [60, 70], handR: [84, 120], head: 4 },
							{ face: "sour", watches: "left", carries: true },
						),
					},
					{ fazan: { hat: IN_HER_HAIR }, zhijiatao: { holds: NAILS } },
				)
					.at(80, -372)
					.scaled(0.7),
				person("nan1", "man-cook", COOK, {
					...acts("nan1"),
					idle: posing({ handL: [84, 150], handR: [84, 150], head: 2 }, { face: "straining", looks: "up" }),
					drowns: swim({ face: "shocked" }),
				})
					.at(-112, -370)
					.scaled(0.7),
				// What is above him is where he digs.
				on("nan1", area("ceiling", -140, -30, 110, 110)),
				thing("hong_shui", FLOOD).at(0, -120).above(1).hidden(),
				person("nan2", "man-cook", COOK, { idle: shock() }).at(-306, 242).scaled(0.7).hidden(),
				person("outside", "woman", LADY, { idle: talk({ face: "sly" }) })
					.at(200, 242)
					.scaled(0.7)
					.hidden(),
				group(
					"pic1",
					thing("", palace()),
					person(
						"huang",
						"man-beard",
						{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat, holds: icon("steaming-bowl", 100) },
						{ idle: rage() },
					).at(120, -230),
					person("yu", "man-cook", COOK, { idle: shock() }).at(-170, -270),
				).above(20),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nan1",
			onto: ["nan1", "ceiling"],
			items: {
				stuck: { by: "tap" },
				langan: {
					look: LOOSE,
					at: [246, -222],
					onto: ["shui", "di", "stuck"],
					lands: { at: [306, 84], size: 150, look: bar(220) },
					hint: "牢门上歪了的栏杆，拖到右上方漏水的裂缝",
					says: "栏杆顶住，水不漏了！勺子也松了！",
				},
				lingpai: { look: TOKEN, plays: digs, hint: "金令牌给厨子，当铲子", says: "令牌在此，泥土退下！" },
				fazan: {
					look: PIN,
					plays: digs,
					hint: "姑娘头上的花簪给厨子",
					says: "借娘娘发簪！一针一针，像绣花。",
				},
				chanzi: { look: spade(), plays: digs, hint: "铲子给厨子", says: "谁会在牢里放铲子？……谢谢他！" },
				yanshu: {
					look: MOLE,
					plays: digs,
					hint: "鼹鼠给厨子，它是专家",
					says: "鼹鼠师傅，往上！往上！不是往下！",
				},
				zhijiatao: {
					look: NAILS,
					plays: digs,
					hint: "姑娘手里的金护甲给厨子",
					says: "娘娘这护甲，挠墙一把好手！",
				},
				shougu: {
					look: "bone",
					plays: digs,
					hint: "骨头给厨子，也能刨",
					says: "骨头也能刨！狗就是这么干的。",
				},
				shaozi: {
					look: "spoon",
					plays: digs,
					hint: "先用栏杆顶住漏水的裂缝，再把勺子给厨子",
					says: "一勺，一勺，当吃饭了。",
				},
				kongwan: {
					look: BOWL,
					plays: digs,
					hint: "空碗给厨子",
					says: "拿空碗舀土！……越舀越饿。",
				},
				dengzi: {
					look: smallStool,
					plays: digs,
					hint: "凳子给厨子，用腿捅",
					says: "凳子有四条腿，一次捅四个洞！",
				},
			},
			voices: { nan1: "man", nan2: "man", nv2: "woman", outside: "woman", huang: "man" },
			lines: {
				1: ["huang", "汤太咸了！把厨子关进天牢！"],
				2: ["nan1", "不就多放了一勺盐吗？我挖出去！"],
				13: ["nan2", "出来了！……娘娘？您怎么也在外面？"],
				14: ["nan1", "水——！"],
				15: ["nan1", "咕噜……这汤……太淡了……"],
				16: ["outside", "牢门少了根栏杆，我走出来的。"],
				18: ["nv2", "本宫不挖土。本宫监工。"],
				19: ["nan1", "这么粗，挖不动！倒是能顶住点什么。"],
				20: ["nan1", "这个堵不住！得找根又硬又长的！"],
				23: ["nan1", "勺子卡在裂缝里，拔不出来！"],
				21: ["nan1", "咦？这根栏杆是松的！"],
				22: ["nv2", "裂缝在漏水！先堵上再挖，不然就得游泳了！"],
			},
		}),
	};
});
