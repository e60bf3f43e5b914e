import { call, Drawing, type Picture, ref } from "../../engine";
import { Level4216 } from "../../game/subLevelCode4/Level4216";
import { TouchMove4216 } from "../../game/subLevelCode4/TouchMove4216";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	breathe,
	cheer,
	dance,
	drink,
	keeping,
	phone,
	posing,
	pulledDown,
	push,
	shake,
	shock,
	think,
	wave,
	work,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { rooftop } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	faint,
	light,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { medicine } from "../kit/things";
import { vacuumCleaner } from "../kit/things/cleaners";
import { level } from "../level";
import { inHand } from "../scene/acts";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import type { Landing } from "../scene/landing";
import { moving, person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4216, () => {
	/** Lit from the left, as everything round. */
	const round = (color: string, draw: (fill: string) => string) =>
		across(
			[
				[0, dark(color, 0.12)],
				[0.28, light(color, 0.4)],
				[0.6, color],
				[1, dark(color, 0.36)],
			],
			draw,
		);
	const rivets = (across: readonly number[], down: readonly number[]) =>
		down
			.flatMap((y) => across.map((x) => disc(x, y, 4, "#7d8b9c") + disc(x - 1, y - 1, 2, "#eef3f8")))
			.join("");

	/** Made of a water tank, a traffic cone and a lot of hope. */
	const rocket = picture(
		"home-made rocket",
		210,
		470,
		() =>
			round("#ff8a3d", (fill) => shape("M105 4Q156 60 176 140H34Q54 60 105 4z", fill)) +
			round("#fff6ea", (fill) => shape("M62 82Q105 94 148 82L162 108Q105 122 48 108z", fill)) +
			round("#c9d3de", (fill) => box(34, 138, 142, 270, fill, 10)) +
			// Patched with a tin lid and sticking plaster.
			at(60, 372, box(-24, -18, 48, 36, "#e7b45c", 4) + rivets([-18, 18], [-12, 12]), 1, 8) +
			at(68, 226, box(-26, -9, 52, 18, "#f3c9a0", 9) + box(-9, -9, 18, 18, "#e2a877"), 1, -24) +
			rivets([46, 75, 105, 135, 164], [160, 178, 322]) +
			faint(0.6, line("M54 210V312M54 150V182", "#ffffff", 8)) +
			box(34, 190, 142, 12, "#9aa8b8") +
			box(34, 340, 142, 12, "#9aa8b8") +
			line("M34 330L8 304M176 330L202 304", "#5b6b82", 8) +
			box(0, 296, 36, 10, "#5b6b82", 5) +
			box(174, 296, 36, 10, "#5b6b82", 5) +
			disc(105, 262, 40, "#5b6b82") +
			disc(105, 262, 30, "#a6dcf5") +
			faint(0.8, line("M88 262Q90 246 106 244", "#ffffff", 7)) +
			round("#f0464d", (fill) =>
				shape("M34 330Q2 370 2 440L34 420zM176 330Q208 370 208 440L176 420z", fill),
			) +
			box(62, 406, 86, 34, "#5b6b82", 6),
	);
	/** All the fire that they have. */
	const match = byHandle(
		picture("burning match", 48, 104, () =>
			at(
				0,
				0,
				line("M30 126V56", "#f3d9a4", 9) +
					shape("M30 2Q58 36 46 60Q30 74 14 60Q2 36 30 2z", "#ff8a3d") +
					shape("M30 26Q44 46 38 58Q30 64 22 58Q16 46 30 26z", "#fff1a8"),
				0.8,
			),
		),
		0,
		0.4,
	);
	/** Without its strap. */
	const hardHat = picture("hard hat", 190, 118, () =>
		cutTo(0, 0, 190, 118, markup(icon("rescue-workers-helmet", 190))),
	);
	/** Where it will take off. */
	const pad = picture(
		"launch pad",
		330,
		170,
		() =>
			line("M40 20L16 164M290 20L314 164M110 24V150M220 24V150", "#4f5b70", 16) +
			line("M34 60L220 146M296 60L110 146", "#6b7890", 9) +
			box(0, 0, 330, 30, "#3f4a5e", 8) +
			times(8, (i) =>
				shape(`M${14 + i * 40} 26L${28 + i * 40} 4H${44 + i * 40}L${30 + i * 40} 26z`, "#ffcf4a"),
			),
	);
	const flame = (size: number) =>
		picture(
			{ name: `flame ${size}`, flies: true },
			120,
			120,
			() =>
				shape(`M60 ${10 + size}Q${60 - size} 6 60 2Q${60 + size} 6 60 ${10 + size}z`, "#ffcf4a") +
				line(`M60 4V${size}`, "#ff7a3d", 12),
		);
	/** What is left where it stood. */
	const scorch = picture(
		"scorched ring",
		330,
		240,
		() =>
			oval(165, 205, 160, 33, "#4a4048") +
			oval(165, 205, 104, 19, "#8a7268") +
			[
				[90, 160, 44],
				[235, 164, 42],
				[165, 128, 62],
				[112, 78, 34],
				[204, 66, 40],
			]
				.map(([x, y, size]) => disc(x, y, size, "#f1e4e0"))
				.join(""),
	);
	/** It is on its way, and already very small. */
	const trail = picture(
		"trail of smoke",
		400,
		800,
		() =>
			faint(0.8, shape("M90 800V730Q70 420 256 186L280 198Q160 430 182 730V800z", "#fff1e8")) +
			at(266, 194, at(-38, -166, markup(rocket), 0.36), 1, 32),
	);
	const smoke = icon("dashing-away", 120);

	const tank = (color: string, isFresh: boolean) =>
		picture(`tank ${color}`, 70, 116, () =>
			[
				box(24, 0, 22, 18, "#6b7488", 5),
				box(6, 16, 58, 98, color, 22),
				isFresh
					? line("M22 66H48M35 53V79", "#ffffff", 9)
					: disc(26, 58, 9, "#ffffff") + disc(44, 76, 6, "#ffffff"),
			].join(""),
		);
	/** An astronaut's helmet, made of a goldfish bowl. */
	const helmet = picture(
		"glass helmet",
		92,
		92,
		() =>
			disc(46, 44, 42, "#c9d3de") +
			disc(46, 44, 32, "#5b6b82") +
			line("M26 38Q32 24 46 22", "#ffffff", 6) +
			box(16, 76, 60, 14, "#8b94a3", 7),
	);
	const redButton = picture(
		"red button",
		92,
		92,
		() => box(4, 26, 84, 62, "#5b6b82", 12) + disc(46, 40, 32, "#c4282e") + disc(46, 32, 32, "#ff5a5f"),
	);
	/** In the fridge there is less room than in a hand. */
	const small = (what: Picture, size: number) =>
		picture(`small ${what.name}`, what.width * size, what.height * size, () => at(0, 0, markup(what), size));
	const fridge = (isOpen: boolean) =>
		picture(`small fridge ${isOpen}`, 156, 186, () =>
			[
				box(14, 176, 24, 10, "#5b6b82", 3),
				box(118, 176, 24, 10, "#5b6b82", 3),
				round("#eef6f8", (fill) => box(0, 0, 156, 180, fill, 18)),
				isOpen
					? box(10, 10, 136, 160, "#8fd3ee", 10) +
						box(16, 16, 124, 148, "#d8f3fc", 8) +
						box(14, 74, 128, 8, "#8fb9cc", 3) +
						at(24, 46, box(0, 0, 27, 27, "#ffffff", 5) + box(6, 6, 12, 6, "#bfe6f7", 3)) +
						at(52, 50, box(0, 0, 24, 24, "#f2fbff", 5) + box(5, 5, 10, 5, "#bfe6f7", 2))
					: line("M8 62H148", "#b4c6d0", 5) +
						box(124, 22, 10, 30, "#7d8b9c", 5) +
						box(124, 76, 10, 46, "#7d8b9c", 5) +
						at(34, 82, markup(icon("snowflake", 64))),
			].join(""),
		);
	const nozzle = picture(
		"nozzle",
		92,
		92,
		() =>
			line("M8 4L50 62", "#8b94a3", 13) +
			line("M8 4L24 26", "#33415c", 18) +
			shape("M34 54H64L92 78V90H14V78z", "#e0607c") +
			box(14, 82, 78, 8, "#33415c", 4),
	);
	const rolled = picture("rolled cord", 60, 60, () =>
		line("M30 8A22 22 0 1 1 29 8M30 20A11 11 0 1 1 29 20", "#33415c", 7),
	);

	const cord = new Thing("cord")
		.at(285, -192)
		.with(Drawing, { color: 0x33415c })
		.with(TouchMove4216, {
			graphics: ref("cord", Drawing),
			tarPos: ref("sb"),
			xichenqisheng: ref("rolled"),
			tou: ref("light"),
		});
	/** As large as all of it, counted from its head. */
	const cleaner = new Thing("sb").size(225, 140).anchor(0.25, 0.48);
	const pulls = (method: "DrawLineStart" | "DrawLineStay" | "DrawLineEnd") =>
		call("cord", TouchMove4216, method);

	/** What they fix to the rocket flies with it. */
	const aboard = (x: number, y: number, size: number): Landing => ({
		at: [-215 + (x + 215) * 1.16, 192 + (y - 152) * 1.16],
		size: size * 1.16,
		on: "ship",
	});

	return {
		row: {
			configId: 4216,
			levelName: "楼顶造火箭",
			title: "火箭差10样东西！快给他们找齐",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4216, {
			place: rooftop({ seed: 2, time: "dusk" }),
			things: (acts) => [
				banner("只许成功", 0, 690),
				thing("trail", trail).at(-150, 200).hidden(),
				thing("scorch", scorch).at(-215, -215).hidden(),
				thing("pad", pad).at(-215, -170),
				group(
					"ship",
					moving("huo", flame(10), {
						idle2: shake({ shows: flame(90), length: 0.5 }),
						"4216_2": shake({ shows: smoke }),
						"4216_4": shake({ shows: flame(60), length: 0.8 }),
					})
						.at(-215, -186)
						.scaled(1.2),
					thing("rocket", rocket).at(-215, 192).scaled(1.4),
					thing("bing_qi_lin", icon("soft-ice-cream", 96)).at(-276, 262).hidden(),
				),
				person(
					"nan",
					"man",
					{ clothes: "overalls", top: "orange" },
					{
						later: breathe({ face: "friendly" }),
						idle: posing(
							{ handL: [14, 116], handR: [18, 106], lean: -2, head: -4, crouch: 2 },
							{ face: "desperate", watches: "down left" },
						),
						"4216_13": cheer,
						stunned: shock,
					},
					{ toukui: { head: "man-astronaut" } },
				)
					.at(270, -205)
					.scaled(1.08),
				person(
					"nv",
					"woman",
					{
						clothes: "uniform",
						top: "teal",
						hat: pulledDown(hardHat, 30),
					},
					{
						...acts("nv"),
						// As far from it as her arm is long, and one ear is already covered.
						idle: keeping(
							posing(
								{ handL: [148, 6], handR: [66, 214], lean: -8, head: -6 },
								{ face: "straining", carries: true, look: { holds: match, holdsIn: "left" } },
							),
							{ seat: "kneels", crouch: 50 },
						),
						later: breathe({ face: "friendly" }),
						"4216_13": wave({ side: "left" }),
						stunned: shock,
					},
					{ shu: { holds: icon("blue-book", 110), holdsIn: "left" } },
				)
					.at(-58, -270)
					.scaled(1.34),
				thing("fridge", fridge(false)).at(98, -172),
				thing("cold", fridge(true)).at(98, -172).hidden(),
				thing("last ice", icon("soft-ice-cream", 58)).at(129, -124).hidden(),
				thing("vacuum", vacuumCleaner(130)).at(305, -205),
				thing("light", icon("light-bulb", 40)).at(336, -138).hidden(),
				thing("rolled", rolled).at(330, -138),
				cord,
				// Whoever takes the cleaner by its body has its head in his hand.
				draggable(cleaner.at(208, -206).holding(thing("", nozzle)), "sb", {
					drag: {
						isSuccessHide: true,
						takesPress: true,
						comes: true,
						onTouchStartCallback: pulls("DrawLineStart"),
						onTouchMoveCallback: pulls("DrawLineStay"),
						onTouchEndCallback: pulls("DrawLineEnd"),
					},
				}),
			],
			// She kneels, and later stands before his face.
			isFixed: true,
			tray: { columns: 5 },
			speaker: "nv",
			onto: ["nv", "nan", "rocket"],
			items: {
				qiqiu: {
					look: "balloon",
					plays: push,
					lands: aboard(-142, 345, 110),
					hint: "气球给火箭，推一把",
					says: [
						["nv", "气球放气，推它一把！"],
						["nan", "飞了飞了！……三厘米。"],
					],
				},
				shouji: {
					look: "mobile-phone",
					plays: phone,
					lands: aboard(-215, 212, 80),
					hint: "手机给她，先问妈妈",
					says: [
						["nv", "妈，我们能去趟月亮吗？"],
						["nan", "她说：行，八点前回来吃饭。"],
					],
				},
				naichabei: {
					look: "bubble-tea",
					plays: drink,
					lands: aboard(-258, 51, 80),
					hint: "奶茶给她，当燃料",
					says: [
						["nv", "燃料不够，奶茶来凑！我先尝一口。"],
						["nan", "珍珠堵住喷嘴了！突突突突！"],
					],
				},
				toukui: {
					look: helmet,
					onto: ["nan", "rocket"],
					hint: "玻璃头盔给他，护头",
					says: [
						["nv", "头盔戴好，安全第一！"],
						["nan", "里面怎么有韭菜味……哦，是我。"],
					],
				},
				zhiwu: {
					look: "potted-plant",
					plays: adore,
					lands: aboard(-215, 118, 74),
					hint: "盆栽给她，带上月亮",
					says: [
						["nv", "带盆花，到月亮上种。"],
						["nan", "它说它晕车。"],
					],
				},
				shu: {
					look: "blue-book",
					plays: think,
					hint: "蓝皮书给她，查查说明",
					says: [
						["nv", "说明书！第一步：请先买一个火箭。"],
						["nan", "……第二步呢？"],
					],
				},
				hongyao: {
					look: medicine(),
					plays: drink({ face: "sick" }),
					lands: aboard(-215, 304, 66),
					hint: "红药水给她，小冰箱就开了",
					says: "火箭发烧了！红药水……好苦！快上冰淇淋！",
				},
				O2: {
					look: small(tank("#3fa7f5", true), 0.66),
					held: tank("#3fa7f5", true),
					at: [62, -208],
					plays: think(),
					lands: { ...aboard(-134, 138, 124), look: tank("#3fa7f5", true) },
					hint: "红药水给她，冰箱一开，再给她蓝瓶子",
					says: "氧气！脑子清醒了……我们为什么要造火箭？",
				},
				anniu: {
					look: small(redButton, 0.72),
					held: redButton,
					at: [130, -212],
					plays: dance({ close: true }),
					lands: { ...aboard(-215, 4, 88), look: redButton },
					hint: "红药水给她，冰箱一开，再给她红按钮",
					says: "红色大按钮！谁都别按……我就按一下。",
				},
				sb: {
					onto: ["nv", "nan", "rocket"],
					plays: work,
					hint: "吸尘器给她，大扫除",
					says: "把灰吸干净！呜——我的袜子！",
				},
				fridge: { by: "tap" },
				"CO2>fridge": {},
				"CO2>cold": {},
				CO2: {
					look: tank("#7d879c", false),
					plays: posing(
						{ handL: [128, 60], handR: [12, 40] },
						{ face: "dazed", thing: inHand(tank("#7d879c", false)), side: "right" },
					),
					says: [
						["nv", "这瓶全是泡泡……嗝！"],
						["nan", "火箭也打嗝了！嗝——！"],
					],
				},
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				27: ["nv", "灰瓶子？它一打嗝就炸！"],
				1: ["nan", "三、二、一，点火！……火呢？"],
				2: ["nv", "还差十样！谁去找找？"],
				26: ["nv", "我有帽子了！"],
				29: ["nan", "气瓶放冰箱？门一关，砰！"],
				28: ["nan", "冰箱？里面的，只给发烧的吃！"],
				21: ["nan", "起飞啦！……等等，我们怎么还在下面？"],
				22: effect("whoosh", "4216_air"),
				23: effect("phone", "4216_call"),
				24: effect("bubble", "4216_fizz"),
				25: effect("boom", "4216_boom"),
			},
		}),
	};
});
