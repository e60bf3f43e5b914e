import { Level4221 } from "../../game/subLevelCode4/Level4221";
import { adore, doll, drink, faint, halfOf, inStance, type Look, posing, shake } from "../kit/figures";
import { centred, lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, dark, disc, hang, line, oval, faint as pale, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, cupboard, door, fridge, jar, pot, stove, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4221, () => {
	/** In its dish, and wet: nobody takes it for meat. */
	const soap = picture(
		"soap in its dish",
		124,
		100,
		() =>
			lit("#7fd6c2", (fill) => box(18, 36, 88, 42, fill, 16)) +
			box(32, 46, 60, 18, "#5fb9a6", 9) +
			shape("M4 70H120Q116 98 92 98H32Q8 98 4 70z", "#5b8fd6") +
			line("M6 71H118", "#a9c8f2", 6) +
			[
				[30, 30, 13],
				[52, 24, 17],
				[76, 32, 12],
				[92, 12, 9],
				[64, 4, 6],
			]
				.map(([x, y, size]) => disc(x, y + 4, size, "#ffffff") + disc(x, y + 4, size * 0.7, "#d6f1fb"))
				.join(""),
	);
	const lid = picture("lid", 130, 40, () => box(0, 16, 130, 24, "#8a4f30", 10) + disc(65, 12, 12, "#6d3c22"));

	const basket = picture(
		"open basket",
		200,
		120,
		() =>
			shape("M6 36L30 108Q100 128 170 108L194 36z", "#c98f4e") +
			times(3, (i) =>
				line(`M${14 + i * 7} ${58 + i * 18}Q100 ${82 + i * 18} ${186 - i * 7} ${58 + i * 18}`, "#a8743a", 6),
			) +
			times(7, (i) => line(`M${34 + i * 22} 58L${45 + i * 18.5} 112`, "#a8743a", 5)) +
			oval(100, 34, 99, 31, "#e0aa62") +
			oval(100, 34, 84, 22, "#7d5226"),
	);
	/** A square cloth whose corners hang over the rim. */
	const kerchief = (color: string, width: number) =>
		picture("kerchief", width, 0.9 * width, () =>
			at(
				0,
				0,
				shape(
					"M0 58C4 40 8 22 28 15C42 5 52 12 64 7C84 2 94 32 100 58L84 80L68 66L50 90L32 66L16 80z",
					color,
				) +
					line("M30 24Q24 38 30 52M52 20Q56 38 50 60M72 18Q80 34 73 52", dark(color, 0.16), 3) +
					line("M6 60L17 71L32 57L50 79L68 57L83 71L94 60", "#fff6e6", 4),
				width / 100,
			),
		);
	/** What lies in a basket under a cloth. */
	const cloth = (name: string, color: string, width: number, x: number, y: number) => [
		thing(`basket of the ${name}`, basket)
			.at(x, y - 0.4 * width)
			.scaled(width / 205),
		thing(name, kerchief(color, width)).at(x, y).above(1),
	];

	/** What swims in the pot, in two rows. */
	const SOUP: Readonly<Record<string, IconName>> = {
		fish: "fish",
		greens: "leafy-green",
		shrimp: "shrimp",
		carrot: "carrot",
		mushroom: "brown-mushroom",
		corn: "ear-of-corn",
		meat: "cut-of-meat",
		egg: "egg",
		salt: "salt",
		ginger: "ginger-root",
	};
	const swims = Object.entries(SOUP).map(([key, what], i) =>
		thing(`${key} in the pot`, icon(what, 70))
			.at(108 + (i % 5) * 42, 2 - Math.floor(i / 5) * 26)
			.hidden(),
	);

	/** It has fallen over. */
	const fallen = (what: IconName, angle: number) =>
		picture(`fallen ${what}`, 100, 60, () => at(50, 30, hang(icon(what, 92), 0, 0), 1, angle));
	/** She comes out with them, like any snail. */
	const feelers = picture("feelers", 170, 130, () =>
		[
			line("M64 130Q58 74 30 44M106 130Q112 74 140 44", "#eaa75c", 13),
			...[28, 142].map((x) => disc(x, 34, 25, "#ffffff") + disc(x, 32, 12, "#3a2a30")),
		].join(""),
	);
	const snail: Look = { clothes: "shirt", top: "mint", legs: false, hat: feelers };

	/** How its whorls run: half circles, each smaller than the one before. */
	const WHORLS =
		"M150 342A155 155 0 0 1 150 32A131 131 0 0 1 150 294A103 103 0 0 1 150 88A80 80 0 0 1 150 248A57 57 0 0 1 150 134A39 39 0 0 1 150 212A20 20 0 0 1 150 172";
	/** The house that she carries on her back. */
	const shell = picture(
		"shell on her back",
		350,
		350,
		() =>
			centred(
				120,
				100,
				270,
				[
					[0, "#ffdc98"],
					[0.45, "#f0a656"],
					[0.8, "#cc7440"],
					[1, "#9c5230"],
				],
				(fill) => disc(175, 175, 172, fill),
			) +
			at(
				12,
				-10,
				pale(0.22, line(WHORLS, "#7d3a1e", 34)) +
					line(WHORLS, "#93502c", 9) +
					at(7, 9, pale(0.7, line(WHORLS, "#ffe9b8", 6))),
			) +
			pale(0.5, oval(88, 66, 34, 17, "#fff6dc")),
	);
	/** Below the waist she is a snail: a soft foot that lies on the floor, with a seam that ripples. */
	const foot = picture(
		"foot of the snail",
		620,
		300,
		() =>
			centred(
				330,
				90,
				330,
				[
					[0, "#f7cfa0"],
					[0.5, "#e8ae7c"],
					[1, "#b97a58"],
				],
				(fill) =>
					shape(
						"M270 20Q370 50 470 20Q466 120 484 166Q506 208 566 212Q614 220 608 262Q600 290 560 288H60Q10 288 4 272Q60 266 130 240Q250 200 268 130Q276 80 270 20z",
						fill,
					),
			) +
			line(`M40 274${"q22 -16 44 0".repeat(12)}`, "#a5674a", 6) +
			[
				[330, 120, 12],
				[392, 150, 16],
				[352, 196, 10],
				[440, 214, 13],
				[280, 224, 13],
				[520, 244, 9],
			]
				.map(([x, y, r]) => oval(x, y, r, r * 0.7, "#f9dcb4"))
				.join("") +
			// The hem of her blouse lies over it.
			shape(`M262 4Q370 36 478 4L482 36${"q-14 22 -28 4".repeat(8)}z`, "#fff8ea"),
	);

	/** One basket stands on it, the other one below. */
	const stool = picture(
		"stand for baskets",
		170,
		160,
		() =>
			line("M24 14L14 156M146 14L156 156", "#8a5530", 12) +
			box(0, 0, 170, 20, "#c98a52", 7) +
			box(4, 14, 162, 7, "#9a6238", 3),
	);
	/** He is outside. */
	const sill = picture(
		"window sill",
		270,
		30,
		() => box(0, 0, 270, 26, "#f7f4ee", 6) + box(6, 18, 258, 8, "#d9cfc4", 4),
	);

	return {
		row: {
			configId: 4221,
			levelName: "田螺姑娘",
			title: "找10样好吃的下锅，别惊动农夫",
			time: 120,
			tipType: "E",
		},
		card: { at: [-70, -110], width: 760 },
		...itemScene(Level4221, {
			place: kitchen({ only: [], freeCorners: true }),
			things: (acts) => [
				motto("慢工出细活", "old"),
				thing("", windowFrame({ width: 400, height: 400 })).at(-164, 368),
				thing(
					"outside",
					halfOf(
						"farmer at his window",
						inStance(doll("man-farmer", { top: "blue", face: "sly" }), {
							handL: [70, 122],
							handR: [70, 122],
							head: -6,
							lean: -2,
						}),
					),
				)
					.scaled(1.36)
					.at(-164, 356)
					.inSight(),
				thing("", sill).at(-164, 176).scaled(1.56, 1.2),
				thing("open door", door({ width: 220, height: 420, open: true }))
					.at(268, 50)
					.hidden(),
				person(
					"nan1",
					"man-farmer",
					{ top: "blue" },
					{
						idle4221_12: adore(),
						gapes: posing(
							{ handL: [64, 190], handR: [112, 168], head: -4 },
							{ face: "shocked", watches: "left" },
						),
					},
					{ washes: { clothes: "apron", holds: icon("sponge", 120) } },
				)
					.at(264, -160)
					.scaled(0.84)
					.hidden(),
				thing("door", door({ width: 220, height: 420 })).at(268, 50),
				twoLooks(
					"fridge",
					fridge({ width: 160, height: 330 }),
					fridge({ width: 160, height: 330, open: true }),
				).at(-295, 5),
				twoLooks(
					"cupboard",
					cupboard({ width: 220, height: 150, hung: true }),
					cupboard({ width: 220, height: 150, open: true, hung: true }),
				).at(262, 350),
				moving("stove", stove({ width: 270, height: 210, lit: true }), { "4221_13": shake() }).at(196, -340),
				swims,
				thing("guo", pot({ width: 236, height: 160 })).at(200, -68),
				thing("boom", icon("collision", 320)).at(192, 40).hidden(),

				nearer(
					person("nv1", "woman", snail, {
						...acts("nv1"),
						idle: posing(
							// The spoon is before the stove, and not before the pot.
							{ handL: [86, 186], handR: [104, 84], lean: 4, head: 4 },
							{ face: "fearful", thing: icon("spoon", 130), watches: "up left" },
						),
					})
						.at(10, -470)
						.scaled(1.3)
						.holding(area("eyes on her feelers", 0, 475, 190, 70).inSight()),
					1.04,
					-540,
				),
				nearer(
					person("nv2", "woman", snail, {
						idle: posing({ handL: [70, 42], handR: [104, 96], head: 5 }, { face: "laughing" }),
					})
						.at(-4, -470)
						.scaled(1.3)
						.hidden(),
					1.04,
					-540,
				),
				nearer(thing("", foot).at(-56, -396), 1.04, -540),
				nearer(thing("", shell).at(-186, -356), 1.04, -540),
				thing("jar", jar({ width: 110, height: 110 })).at(222, 476),
				// Whoever touches the jar wants to open it.
				thing("lid").size(112, 150).at(222, 486).holding(thing("", lid).at(0, 42).scaled(0.8)).above(1),
				twoLooks(
					"crate",
					crate({ width: 140, height: 120, color: "#b5763f" }),
					crate({ width: 140, height: 120, color: "#b5763f", open: true }),
				).at(-300, -470),
				thing("", stool).at(296, -404),
				cloth("red cloth", "#f0a08c", 132, 296, -240),
				cloth("blue cloth", "#9fc6e8", 142, 300, -424),
				cloth("green cloth", "#b7d68a", 150, 176, -450),
				person(
					"taster",
					"man-farmer",
					{ top: "blue" },
					{ idle: drink({ thing: icon("steaming-bowl", 130) }), faints: faint() },
				)
					.at(120, -520)
					.scaled(1.35)
					.above(2)
					.hidden(),
			],
			onto: ["guo"],
			items: {
				fish: {
					look: "fish",
					at: [296, -246],
					hint: "红布往左划开，鱼拖进锅里",
					says: "鱼先下锅。别瞪我，我也是水里来的。",
				},
				greens: {
					look: "leafy-green",
					at: [-300, -445],
					hint: "左下角的箱子往右划开，青菜拖进锅里",
					says: "青菜多放点，他总说明天再吃。",
				},
				shrimp: {
					look: "shrimp",
					at: [222, 524],
					hint: "坛子盖往上划开，虾拖进锅里",
					says: "虾兄，借你一用……不还的那种。",
				},
				carrot: {
					look: fallen("carrot", 42),
					held: "carrot",
					at: [8, -506],
					hint: "地上的胡萝卜拖进锅里，吹吹就行",
					says: "兔子问起来，就说没看见。",
				},
				mushroom: {
					look: "brown-mushroom",
					at: [232, -304],
					hint: "灶台边的蘑菇拖进锅里",
					says: "墙角长的……煮熟就没事，大概。",
				},
				corn: {
					look: "ear-of-corn",
					at: [-318, 234],
					hint: "窗台上的玉米拖进锅里，不用剥",
					says: "掰玉米多累，整根下！",
				},
				meat: {
					look: icon("cut-of-meat", 80),
					at: [-295, 60],
					hint: "冰箱往左划开，肉拖进锅里",
					says: "他藏了一年，说留着过年。年，今天过！",
				},
				egg: {
					look: icon("egg", 80),
					at: [-295, -70],
					hint: "冰箱里的鸡蛋拖进锅里",
					says: "母鸡送的。它欠我一条虫。",
				},
				salt: {
					look: icon("salt", 90),
					at: [262, 350],
					hint: "墙上的柜子往左划开，盐拖进锅里",
					says: "只放一勺……哎呀，手抖了。",
				},
				ginger: {
					look: "ginger-root",
					at: [300, -432],
					hint: "蓝布往右划开，姜拖进锅里",
					says: "姜切大块，让他当成肉！",
				},
				firecracker: { look: "firecracker", onto: "guo", at: [322, 464] },
				soap: { look: soap, onto: "guo", at: [-226, 240] },
				slipper: { look: icon("thong-sandal", 116), onto: "guo", at: [176, -452] },
				"red cloth": { by: "left" },
				"blue cloth": { by: "right" },
				"green cloth": { by: "left" },
				lid: { by: "up" },
				crate: { by: "right" },
				fridge: { by: "left" },
				cupboard: { by: "left" },
			},
			speaker: "nv1",
			voices: { nv1: "girl", nv2: "girl", nan1: "man", taster: "man" },
			lines: {
				27: ["nv1", "别给我，下锅！"],
				26: ["nv1", "鞭炮下锅？农夫会听见的！"],
				1: ["nv1", "嘘！有人？……先缩一缩！"],
				2: ["nv1", "吃的全藏起来了！快帮我翻！"],
				15: ["nv1", "汤好了！……糟糕，有人开门！"],
				16: ["nan1", "原来天天给我做饭的，是你！"],
				17: ["nv2", "饭不白吃。碗，你洗！"],
				18: effect("boom", "4221_18"),
				19: ["taster", "这汤……怎么直冒泡泡……"],
				22: ["taster", "这肉……怎么还分左右脚……"],
				23: ["nv1", "肥皂？！他会吐泡泡的！"],
				24: ["nv1", "拖鞋？！煮三天也咬不动！"],
				25: ["nv1", "我尝尝……一点味道都没有！"],
				21: ["taster", "谁放的炮？！……过年了？"],
				20: ["taster", "好香！我先喝一大口……"],
			},
		}),
	};
});
