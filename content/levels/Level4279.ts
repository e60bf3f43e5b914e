import { Level4279 } from "../../game/subLevelCode4/Level4279";
import {
	adore,
	breathe,
	cheer,
	climb,
	drink,
	handsOn,
	jump,
	motion,
	posing,
	shock,
	sneak,
	swing,
	talk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, boxes, disc, faint, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { lantern } from "../kit/things";
import { emperorHat, officialHat } from "../kit/things/court";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4279, () => {
	/** The dragon throne, on legs of any length. */
	/** Carved and gilded; from so far below one sees the seat's underside, and all four legs. */
	const throne = (legs: number) =>
		picture(
			`throne on legs of ${legs}`,
			250,
			270 + legs,
			() =>
				boxes("#8f5a1c", [
					[58, 250, 20, legs - 16],
					[172, 250, 20, legs - 16],
				]) +
				// Its back ends in two dragons' heads and a pearl.
				shape(
					"M40 66Q20 30 46 14Q60 26 72 24Q96 -4 125 2Q154 -4 178 24Q190 26 204 14Q230 30 210 66V220H40z",
					"#e8b23c",
				) +
				shape("M62 76Q125 2 188 76V210H62z", "#b8322a") +
				line("M74 92Q125 30 176 92V196H74z", "#f2c45a", 5) +
				disc(125, 112, 34, "#f2c45a") +
				disc(125, 112, 25, "#b8322a") +
				line("M112 122Q106 100 124 98T138 112T122 120", "#ffe08a", 7) +
				disc(125, 14, 13, "#fff3d0") +
				disc(121, 10, 4, "#ffffff") +
				[8, 212]
					.map(
						(x) =>
							box(x, 126, 30, 104, "#c98a1c", 10) +
							box(x + 3, 126, 20, 104, "#e8b23c", 8) +
							disc(x + 15, 128, 19, "#f2c45a") +
							disc(x + 15, 128, 8, "#b8322a"),
					)
					.join("") +
				box(28, 194, 194, 26, "#e0604a", 12) +
				box(10, 212, 230, 34, "#e8b23c", 12) +
				times(7, (i) => disc(35 + i * 30, 229, 8, i % 2 ? "#b8322a" : "#ffe08a")) +
				shape("M16 244H234L196 304H54z", "#7a3a1a") +
				shape("M54 296H196V304H54z", "#a8642c") +
				line("M84 250L96 296M125 250V296M166 250L154 296", "#8f4a22", 7) +
				[14, 206]
					.map(
						(x) =>
							box(x, 244, 30, legs + 26, "#c98a1c", 8) +
							box(x + 4, 244, 12, legs + 26, "#f2c45a", 5) +
							times(Math.floor(legs / 82), (i) => box(x - 5, 300 + i * 82, 40, 16, "#b8322a", 7)),
					)
					.join(""),
		);
	/** Nothing else in the hall shines like that. */
	const splendour = picture(
		"splendour of the throne",
		640,
		640,
		() =>
			faint(
				0.2,
				times(16, (i) => at(320, 320, shape("M-26 0L-44 -318H44L26 0z", "#ffd887"), 1, i * 22.5)),
			) + glow(320, 320, 300, 300, "#ffd887", 0.55, 0.1),
	);
	/** He stands on it, and it is seen on both sides of him. */
	const ladder = picture(
		{ name: "step ladder", tells: true },
		330,
		400,
		() =>
			line("M92 20L22 392M238 20L308 392", "#8a4b2a", 22) +
			line(
				times(5, (i) => `M${80 - i * 14} ${84 + i * 70}H${250 + i * 14}`),
				"#b9713f",
				18,
			),
	);
	const rind = picture(
		"melon rind",
		200,
		52,
		() =>
			shape("M4 50Q100 -46 196 50z", "#3f9a55") +
			line("M100 4V48M66 9L52 48M134 9L148 48M36 24L18 48M164 24L182 48", "#2c7440", 7),
	);

	/** On the tips of his toes. */
	const reaches = motion(1.4, { face: "desperate" }, (share, _, length) => ({
		free: { glance: "up left", fixed: true },
		up: 8 + 8 * Math.abs(swing(share, length, 1.4)),
		lean: 7,
		head: 5,
		handL: [128, 222],
		handR: [70, 206],
	}));
	/** He gets no farther up the leg than this, and slides down again. */
	const clings = motion(1.4, { face: "desperate" }, (share, _, length) => ({
		free: { glance: "up left", fixed: true },
		up: 44 + 14 * Math.abs(swing(share, length, 1.4)),
		lean: 7,
		head: 5,
		legL: -20,
		legR: 26,
		handR: [66, 226],
	}));
	/** He has known how to solve it from the start. */
	const waits = posing(
		{ lean: -4, head: 4, handL: [72, 42], handR: [118, 74] },
		{ face: "sly", watches: "right" },
	);

	/** He has solved it already, in his own way. */
	const owns = posing(
		{ lean: -4, head: -4, handL: [16, 168], handR: [124, 96] },
		{ face: "shy", watches: "right", carries: true },
	);

	return {
		row: {
			configId: 4279,
			levelName: "皇上想长高",
			title: "龙椅太高，皇上够不着！\n让他长高",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [20, 110], width: 860 },
		...itemScene(Level4279, {
			place: palace({ only: [], time: "night" }),
			things: (acts) => [
				motto("高处不胜寒", "old"),
				thing(
					"",
					picture(
						"roof beam",
						900,
						70,
						() =>
							box(0, 0, 900, 70, "#a8402f") +
							box(0, 8, 900, 8, "#f2c45a") +
							box(0, 54, 900, 8, "#f2c45a") +
							times(9, (i) => disc(50 + i * 100, 35, 13, "#54a08a")),
					),
				).at(0, 385),
				thing(
					"",
					picture(
						"measure",
						60,
						560,
						() =>
							box(0, 0, 60, 560, "#ffe9b8", 10) +
							line(
								times(14, (i) => `M0 ${20 + i * 40}h${i % 2 ? 20 : 34}`),
								"#9a6238",
								5,
							),
					),
				)
					.at(338, 8)
					.turned(-4),

				thing("nan stays", ladder).at(175, -50).hidden(),
				thing("books stays", icon("books", 130)).at(175, -240).hidden(),
				thing("giraffe stays", icon("giraffe", 640)).at(80, 70).mirrored().hidden(),
				thing("", splendour).at(30, 270),
				improves("yizi", throne(420), throne(16)).at(30, -240).scaled(1.06),
				thing("denglong", lantern()).at(255, 290),
				person(
					"gong_gong",
					"man-bald",
					{ clothes: "robe", top: "teal", hat: officialHat, holds: icon("carpentry-saw", 130) },
					{ idle: waits, "4279_5": owns },
				)
					.at(-208, -254)
					.scaled(0.88),
				person(
					"nan",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{ ...acts("nan"), idle: handsOn(clings, { left: [120, -112] }), later: reaches, "4279_5": shock() },
					{ heels: { shoes: "red" }, beads: { wears: icon("prayer-beads", 90) } },
				)
					.at(175, -250)
					.scaled(0.55),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				xie: {
					look: "high-heeled-shoe",
					plays: sneak(),
					hint: "脚下垫高，最快",
					says: "高跟鞋！朕……哎哎……站稳了！",
				},
				daqi: {
					look: "balloon",
					lands: { at: [127, 345], size: 131, on: "nan" },
					plays: breathe({ face: "straining" }),
					hint: "打点气试试",
					says: "打气！朕有点飘……",
				},
				nai: { look: "glass-of-milk", plays: drink, hint: "长个子，每天一杯", says: "牛奶！朕的骨头在响！" },
				lanqiu: { look: "basketball", plays: jump(), hint: "多跳一跳", says: "跳！跳！……朕把灯笼撞掉了。" },
				chuang: {
					look: "bed",
					plays: breathe({ face: "asleep" }),
					hint: "睡着了才长个子",
					says: "睡觉也能长？朕天天都在努力。",
				},
				gongji: {
					look: "rooster",
					plays: cheer,
					hint: "皇上睡着以后，谁来叫早？",
					says: "喔——朕醒了！挺胸抬头，学公鸡！",
				},
				guapi: {
					look: "watermelon",
					lands: { at: [0, 491], size: 196, on: "nan", look: rind },
					plays: adore(),
					hint: "头顶上再加一块",
					says: "西瓜皮戴头上，又高三寸！",
				},
				books: {
					look: "books",
					onto: ["nan", "yizi"],
					plays: sneak,
					hint: "踩在书上也算读书",
					says: "踩着三本书，站在巨人的肩膀上！",
				},
				giraffe: {
					look: "giraffe",
					plays: talk(),
					hint: "向最高的朋友请教",
					says: "它说：要多往上看。",
				},
				beads: {
					look: "prayer-beads",
					plays: adore(),
					hint: "脖子也能长一点",
					says: "戴圈圈，脖子长！朕像朵花。",
				},
				nan: {
					look: "ladder",
					onto: ["nan", "yizi"],
					plays: climb(),
					hint: "踩上去，什么都高了",
					says: "梯子一摆，朕看着就高了一截！",
				},
				ruler: {
					look: "straight-ruler",
					plays: cheer({ face: "happy" }),
					hint: "最后，量一量",
					says: "快量！朕现在多高？",
				},
			},
			voices: { nan: "oldMan", gong_gong: "man" },
			lines: {
				1: ["nan", "这么高的龙椅，朕怎么爬得上去？"],
				2: ["gong_gong", "皇上，要不……把椅子锯短？"],
				5: ["nan", "朕长得太快了！停！停！"],
				6: effect("spring", "4279_grow"),
				22: ["gong_gong", "皇上，椅子……奴才已经锯短了。"],
			},
		}),
	};
});
