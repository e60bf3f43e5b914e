/*
 * Stages a magic show in which things dropped into a biting hat come out as something else. A
 * table pairs numbers with icons, and from it the hat gets one shaking pose for each entry, named
 * 4296_ and the number. The two women and the magician have poses under some of the same names, so
 * one name can move several of them together. The item table supplies what is dropped, where it
 * hovers over the hat and what is said about the result. Hole, soot, audience and dog are placed
 * at the start but hidden.
 */
import { Level4296 } from "../../game/subLevelCode4/Level4296";
import {
	adore,
	cheer,
	give,
	greet,
	hop,
	jump,
	motion,
	posing,
	pull,
	push,
	shake,
	shock,
	still,
	swing,
	talk,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { stage } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bundleOfRope, foldingScreen, lamp } from "../kit/things";
import { writingBrush } from "../kit/things/writingBrush";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { animal, moving, person } from "../scene/people";
import { group, thing } from "../scene/thing";

/**
 * Everything below is built when this callback runs, in the order written: the table of icons and
 * the hat drawing have to exist before the stage list, which calls hat once for the empty hat and
 * once more for every entry of the table.
 */
export default level(Level4296, () => {
	// The keys are halves of pose names, not positions: 4 becomes 4296_4, in which the hat shakes
	// with pancakes in it. The numbers 22, 32 and 33 also appear in the poses of the people, so
	// that crab, rabbit and explosion get their jump, cheer or shock at the same time. Changing a
	// number here without changing it there parts the hat from the people. An added entry gets its
	// pose without further work.
	const OUT: Readonly<Record<number, IconName>> = {
		4: "pancakes",
		6: "snake",
		8: "elephant",
		10: "jellyfish",
		12: "briefs",
		14: "spaghetti",
		16: "cow",
		18: "octopus",
		20: "flying-saucer",
		22: "crab",
		30: "t-rex",
		32: "rabbit",
		33: "collision",
	};

	/** "A little larger", he says. */
	const LARGE: Partial<Record<IconName, number>> = { elephant: 215 };

	/** The hat stands open, and perhaps something looks out of it. */
	const hat = (out?: IconName) => {
		// The size falls back to 190 in two cases: nothing looks out, or the icon has no entry in
		// LARGE. So hat() and hat("cow") both give 190, while hat("elephant") gives 215.
		const size = (out && LARGE[out]) ?? 190;
		// The picture grows upwards with the icon and the hat itself keeps its shape. At 190 top
		// is -20 and the picture 380 high; at 215 top is 5 and the height 405. The icon's upper
		// edge ends up 32 below the top in both cases, since 242 - size + size - 210 is 32. The
		// width stays 250 until an icon is larger than that.
		const [width, top] = [Math.max(250, size), size - 210];
		// The hat is drawn around x 125, so this moves it to the middle of a wider picture. It is
		// 0 for both sizes in use; an icon of 300 would give 25 and so fit from edge to edge.
		const brim = width / 2 - 125;
		// The order of the shapes makes the depth. The dark opening comes first, then the icon,
		// whose lower edge lies at 242, a little below the rim at 232, and then the front of the
		// hat, which covers that edge. Drawn any later, the icon would seem to stand before the
		// hat. The name includes the icon, so each filling has a picture name of its own; the
		// empty hat has just the bare words.
		return picture(`open hat ${out ?? ""}`, width, 400 + top, () =>
			at(
				brim,
				top,
				oval(125, 232, 122, 30, "#321b41") +
					oval(125, 230, 88, 18, "#150a1f") +
					(out ? hang(icon(out, size), 125, 242 - size / 2) : "") +
					shape("M37 232Q125 262 213 232L194 388Q125 404 56 388z", "#533566") +
					shape("M38 244Q125 274 212 244L207 282Q125 308 43 282z", "#f8312f") +
					shape("M3 232Q6 262 125 262T247 232Q226 246 125 248T3 232z", "#42264f") +
					// It has a will of its own.
					[92, 158].map((x) => oval(x, 322, 19, 15, "#ffe27a") + disc(x + 4, 318, 8, "#150a1f")).join("") +
					line("M70 296L110 308M180 296L140 308", "#150a1f", 8) +
					shape("M82 350Q125 366 168 350Q160 384 125 384Q90 384 82 350z", "#150a1f") +
					shape("M92 354l8 14l10 -11l10 12l10 -12l10 11l10 -14z", "#ffffff"),
			),
		);
	};

	// Plain discs set slightly off centre give it depth. The white one lies 2 higher than the grey
	// one and is 1 smaller, which leaves a grey edge of 3 at the bottom. In the hollow it is the
	// other way round: the grey shows 4 at the top and 2 at the bottom.
	const PLATE = picture(
		"plain plate",
		96,
		96,
		() =>
			disc(48, 48, 46, "#c3d3e3") +
			disc(48, 46, 45, "#ffffff") +
			disc(48, 47, 30, "#dfe9f2") +
			disc(48, 48, 27, "#f7fbff"),
	);

	/** On cheeks, chin and brow. */
	const SOOT = picture("smudges of soot", 150, 130, () =>
		faint(
			0.8,
			oval(24, 84, 20, 13, "#5a4d4a") +
				oval(124, 74, 22, 12, "#5a4d4a") +
				oval(84, 122, 17, 8, "#5a4d4a") +
				oval(66, 8, 24, 9, "#5a4d4a"),
		),
	);

	/** Somebody in the first row, from behind; whoever is thrilled has his arms up. */
	const viewer = (hair: string, top: string, thrilled: boolean, more = "") =>
		picture(
			`viewer ${hair} ${top}`,
			200,
			220,
			() =>
				(thrilled
					? line("M44 180L22 92M156 180L178 92", top, 30) +
						disc(20, 78, 17, "#f3c9a5") +
						disc(180, 78, 17, "#f3c9a5")
					: "") +
				shape("M22 220Q24 152 72 144H128Q176 152 178 220z", top) +
				more +
				oval(46, 92, 10, 14, "#f3c9a5") +
				oval(154, 92, 10, 14, "#f3c9a5") +
				disc(100, 88, 56, hair),
		);
	/** The rabbit has come with its family. */
	const AUDIENCE = [
		viewer("#5a3a2a", "#3f7fd0", true),
		viewer("#2f2a33", "#d98a3a", false, disc(100, 30, 24, "#2f2a33")),
		viewer("#f4f1f4", "#6fa84f", true, oval(76, 32, 15, 42, "#f4f1f4") + oval(124, 32, 15, 42, "#f4f1f4")),
		viewer("#c9803f", "#8a5ab0", false),
		viewer("#3a2d28", "#c8402f", true),
	];

	/** The backs of their seats. */
	const SEATS = picture("row of seats", 900, 260, () =>
		times(
			7,
			(i) => box(i * 148 - 66, 0, 140, 260, "#7a2436", 34) + box(i * 148 - 54, 12, 116, 248, "#94304a", 26),
		),
	);

	/** Where the roof has been. */
	const HOLE = picture(
		{ name: "hole with a view of the sky", flat: true },
		420,
		300,
		() =>
			shape(
				"M20 150L70 60L130 84L176 10L250 58L316 20L344 92L410 130L352 190L366 262L270 236L206 292L150 232L64 260L80 186z",
				"#3a1820",
			) +
			shape(
				"M48 150L86 82L138 106L182 36L246 80L302 48L324 108L378 134L330 182L340 236L264 212L206 264L156 208L90 234L104 178z",
				"#1d2a5c",
			) +
			hang(icon("crescent-moon", 70), 230, 130) +
			[
				[130, 150],
				[170, 190],
				[290, 130],
				[300, 190],
				[190, 90],
			]
				.map(([x, y]) => disc(x, y, 5, "#ffffff"))
				.join(""),
	);

	/** It has his sleeve between its teeth. */
	const BITES = picture("hat with a sleeve in its teeth", 250, 400, () =>
		[
			oval(125, 232, 122, 30, "#321b41"),
			oval(125, 230, 88, 18, "#150a1f"),
			shape("M37 232Q125 262 213 232L194 388Q125 404 56 388z", "#6a4684"),
			shape("M38 240Q125 268 212 240L210 258Q125 286 40 258z", "#f8312f"),
			shape("M3 232Q6 262 125 262T247 232Q226 246 125 248T3 232z", "#42264f"),
			[104, 172].map((x) => disc(x, 288, 21, "#ffe27a") + disc(x - 9, 291, 9, "#150a1f")).join(""),
			line("M78 258L120 274M196 258L156 274", "#150a1f", 9),
			// The mouth, what it has caught, and the teeth upon it.
			shape("M52 322Q120 334 184 318Q186 378 124 380Q66 382 58 368z", "#150a1f"),
			shape("M6 250Q76 256 84 298Q90 326 112 350L66 356Q54 322 8 304z", "#8a5ad0"),
			line("M54 272Q66 286 70 304M58 304Q66 322 78 340", "#6a3fae", 4),
			shape("M54 322l14 22l14 -20l15 22l15 -21l16 21l15 -22l15 19l16 -22l10 -3Q120 334 54 322z", "#ffffff"),
			shape(
				"M62 372l14 -18l15 20l15 -20l16 21l15 -21l15 17l12 -15l4 8Q150 380 124 380Q80 382 62 372z",
				"#ffffff",
			),
		].join(""),
	);

	/** It won't let go of his sleeve. */
	const wrestles = motion(0.9, { face: "straining" }, (share, _, length) => ({
		lean: 12 + 4 * swing(share, length, 0.9),
		head: -4,
		handL: [94, 214],
		handR: [158, 12],
		legL: -22,
		legR: 18,
		clings: true,
	}));
	/** She would rather be a spectator. */
	const recoils = posing(
		{ lean: -8, head: 6, handL: [112, 150], handR: [84, 200], legR: 14 },
		{ face: "shocked", watches: "down left" },
	);
	/** It shines on the two of them. */
	const SPOT = softLight("spotlight on the trick", 1000, 900, "#ffd98f", 0.8);

	/** Everybody sees what he throws in. */
	const OVER_HAT = { at: [34, 56], size: 120 } as const;

	// The magician speaks and the hat receives unless an item says otherwise, which is why the
	// items name no target. The ten with a hint all land at OVER_HAT, so moving the hat means
	// moving that one point. The spoon has just a look, and its use is told in the hint for the
	// meat, which lies out on the stage at a place of its own. Bird and pill have neither hint nor
	// landing place, and with both of them the magician is shocked. Lines may also hold a sound,
	// as 27 does.
	return {
		row: {
			configId: 4296,
			levelName: "不太灵的魔术",
			title: "魔术帽不听话！\n挑安全的丢进去，变变看",
			time: 180,
			tipType: "E",
			lists: "none",
		},
		card: { at: [0, 20], width: 750 },
		...itemScene(Level4296, {
			place: stage({ freeCorners: true }),
			// The list runs from back to front: the woman behind the hat comes before it, and the
			// hat comes after the magician so that his wand can't cover what looks out. Viewers
			// stand 148 apart, from -296 to 296, the same step as the seats drawn over them, so
			// both steps must change together; every second viewer sits 16 lower. The hat begins
			// with its teeth in the sleeve, and open shows it empty. Soot is worn by its figure
			// and so goes where the figure goes.
			things: (acts) => [
				thing("", SPOT).at(0, 40),
				thing("hole", HOLE).at(0, 330).hidden(),
				person(
					"nv1",
					"woman-red-hair",
					// She stands behind the hat.
					{ clothes: "frock", top: "sky", shadow: false },
					{
						idle: posing({ handL: [60, 176], handR: [40, 60] }, { face: "worried", looks: "down" }),
						"4296_22": jump(),
						"4296_32": cheer(),
						"4296_33": shock(),
					},
				)
					.at(36, -116)
					.scaled(0.84),
				wearing(
					person(
						"nv2",
						"woman-blonde-hair",
						{ clothes: "frock", top: "red" },
						{ idle: recoils, "4296_22": jump(), "4296_32": cheer(), "4296_33": shock() },
					),
					thing("soot on nv2", SOOT).at(0, 306).hidden(),
				)
					.at(240, -236)
					.scaled(1.08),
				wearing(
					person(
						"nan",
						"man-wearing-turban",
						{ clothes: "suit", top: "purple", trim: "gold", holds: icon("magic-wand", 90), holdsIn: "left" },
						{ ...acts("nan"), idle: wrestles, "4296_32": cheer() },
					),
					thing("soot on nan", SOOT).at(0, 306).hidden(),
				)
					.at(-196, -250)
					.scaled(1.18),
				group(
					"audience",
					AUDIENCE.map((one, i) => thing("", one).at(-296 + i * 148, -436 - (i % 2) * 16)),
					thing("", SEATS).at(0, -618),
				).hidden(),
				// Before his wand: it hides nothing that comes out.
				moving("mao_zi", BITES, {
					open: still({ shows: hat() }),
					...Object.fromEntries(
						Object.entries(OUT).map(([line, look]) => [
							`4296_${line}`,
							shake({ length: 0.9, shows: hat(look) }),
						]),
					),
				})
					.at(34, -262)
					.scaled(1.62),
				animal("gou", "poodle", { size: 180, shadow: false }, { idle: hop() }).at(100, 14).hidden(),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nan",
			onto: "mao_zi",
			items: {
				pai: {
					look: "joker",
					lands: OVER_HAT,
					plays: greet({ thing: null }),
					hint: "小丑牌放进帽子里",
					says: [
						["nan", "一张牌，变成一百张！"],
						["nv2", "是一百张……煎饼？"],
					],
				},
				dizi: {
					look: "flute",
					lands: OVER_HAT,
					plays: talk({ thing: null }),
					hint: "笛子放进帽子里",
					says: [
						["nan", "笛声一响，鲜花开放！"],
						["nv2", "它在吐舌头！！"],
					],
				},
				pingf: {
					look: foldingScreen(),
					lands: OVER_HAT,
					plays: push({ thing: null }),
					hint: "带花的屏风放进帽子里",
					says: [
						["nan", "屏风一挡，人就不见了！"],
						["nv2", "那……这条鼻子是谁的？！"],
					],
				},

				deng: {
					look: lamp({ style: "table" }),
					lands: OVER_HAT,
					plays: adore({ thing: null }),
					hint: "台灯放进帽子里",
					says: [
						["nan", "台灯变月亮！"],
						["nv2", "月亮怎么有脚，还湿湿的？"],
					],
				},
				qi: {
					look: "triangular-flag",
					lands: OVER_HAT,
					plays: greet({ thing: null, side: "left" }),
					hint: "三角旗放进帽子里",
					says: [
						["nan", "变一面彩旗，给大家挥挥！"],
						["nv2", "快放下！那是你的内裤！"],
					],
				},
				shenzhi: {
					look: bundleOfRope(),
					lands: OVER_HAT,
					plays: pull({ thing: null }),
					hint: "绳子放进帽子里",
					says: [
						["nan", "绳子剪断，又接上！"],
						["nv2", "接成了面条。还是热的。"],
					],
				},
				shaozi: { look: "spoon" },
				rou: {
					look: "meat-on-bone",
					at: [216, -262],
					lands: OVER_HAT,
					plays: give({ thing: null }),
					hint: "勺子放进帽子里，再把狗送来的肉也放进去",
					says: [
						["nan", "肉放进去，变一桌大菜！"],
						["nv2", "牛来了！它问肉是谁的！"],
					],
				},

				maobi: {
					look: writingBrush,
					lands: OVER_HAT,
					plays: work({ thing: null }),
					hint: "毛笔放进帽子里",
					says: [
						["nan", "这支笔能自己写字！"],
						["nv2", "它有八只手，当然能写！"],
					],
				},
				panzi: {
					look: PLATE,
					lands: OVER_HAT,
					plays: cheer({ thing: null }),
					hint: "白盘子放进帽子里",
					says: [
						["nan", "盘子转起来，飞！"],
						["nv2", "上面有人在招手！绿的！"],
					],
				},
				xiezi: {
					look: "running-shoe",
					lands: OVER_HAT,
					plays: jump({ thing: null }),
					hint: "跑鞋放进帽子里",
					says: [
						["nan", "观众的鞋，变双红舞鞋！"],
						["nv2", "红是红了……它夹我！"],
					],
				},
				niao: {
					look: "bird",
					plays: shock({ thing: null }),
					says: [["nan", "小鸟变大鸟！……这鸟怎么没翅膀？！"]],
				},
				yaowan: {
					look: "pill",
					plays: shock({ thing: null }),
					says: [
						["nan", "药丸一吞，变大力士！……"],
						["nv2", "……房顶是今天刚修好的！"],
					],
				},
			},
			voices: { nan: "man", nv1: "woman", nv2: "woman" },
			lines: {
				32: ["nv2", "药丸？它一吃就炸！"],
				31: ["nv2", "小鸟？昨天那只还没吃饱！"],
				1: ["nan", "女士们先生们，今晚没有失误！"],
				2: ["nv2", "昨天放只小鸟，出来个吃人的！"],
				3: ["nv1", "放颗药丸，房顶就飞了！"],
				26: ["nan", "最后，变一只兔子！……成功了？！"],
				30: ["nv2", "别丢给我！我又不是帽子！"],
				29: ["nv2", "敲出来一只狗？它叼着一块肉！"],
				27: effect("magic", "4296_wand"),
				28: ["nv2", "兔子说，它是来找帽子的。"],
			},
		}),
	};
});
