import { Level4279 } from "../../game/subLevelCode4/Level4279";
import {
	adore,
	cheer,
	drink,
	handsOn,
	jump,
	motion,
	posing,
	run,
	shock,
	sneak,
	swing,
	talk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, boxes, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { lantern, shutters, windowFrame } from "../kit/things";
import { emperorHat, officialHat } from "../kit/things/court";
import { otherWay } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on, shod, wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { area, type Thing, thing } from "../scene/thing";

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
	const PUMP = picture(
		"pump",
		110,
		130,
		() =>
			line("M58 6V40M26 8H90", "#59657a", 11) +
			box(42, 36, 32, 78, "#e0463f", 7) +
			box(48, 42, 8, 66, "#f58a80", 4) +
			box(26, 110, 64, 14, "#59657a", 5) +
			line("M42 98Q10 96 12 60T6 26", "#3a3f4a", 7),
	);
	const INSOLES = picture("insoles", 120, 100, () =>
		[
			[34, -8],
			[84, 8],
		]
			.map(([x, turn]) =>
				at(
					x,
					50,
					oval(0, -20, 20, 26, "#f2c063") +
						oval(0, 22, 15, 22, "#f2c063") +
						box(-13, -20, 26, 42, "#f2c063") +
						line("M-8 -26H8M-8 -14H8M-6 24H6", "#c98a3a", 4),
					1,
					turn,
				),
			)
			.join(""),
	);
	/** Eight pairs, one on the other, as he stands on them. */
	const PILE = picture("pile of insoles", 200, 62, () =>
		times(8, (i) => box(6 + (i % 3) * 3, 54 - i * 7, 182, 8, i % 2 ? "#f2c063" : "#d9953f", 4)),
	);
	/** High heels on both feet, once he has them. */
	const withHeels = (owner: Thing) =>
		shod(
			owner,
			thing("gao1", otherWay(icon("high-heeled-shoe", 60)))
				.at(2, 14)
				.hidden(),
			thing("gao2", icon("high-heeled-shoe", 60)).at(2, 14).hidden(),
		);
	const MANUAL = picture(
		"secret manual",
		100,
		120,
		() =>
			box(6, 6, 88, 110, "#2f5f8f", 5) +
			box(12, 6, 8, 110, "#24496e") +
			box(34, 16, 44, 78, "#fff3d0", 3) +
			written("高", 56, 38, 34, "#3a2418") +
			written("升", 56, 74, 34, "#3a2418"),
	);
	const rind = picture(
		"melon rind",
		200,
		52,
		() =>
			shape("M4 50Q100 -46 196 50z", "#3f9a55") +
			line("M100 4V48M66 9L52 48M134 9L148 48M36 24L18 48M164 24L182 48", "#2c7440", 7),
	);

	/** Somebody has eaten what was in it. */
	const HALF = picture(
		"hollow half of a melon",
		140,
		96,
		() =>
			shape("M4 68Q8 4 70 4T136 68z", "#3f9a55") +
			line(
				"M70 6V60M44 12Q32 36 32 62M96 12Q108 36 108 62M22 34Q14 48 12 62M118 34Q126 48 128 62",
				"#2c7440",
				8,
			) +
			oval(70, 70, 67, 20, "#2c7440") +
			oval(70, 70, 62, 16, "#eaf6d2") +
			oval(70, 71, 52, 12, "#f4909a"),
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

	/** Up and down, until he is full of air. */
	const pumps = motion(1.2, { face: "straining", thing: PUMP }, (share, _, length) => {
		const stroke = 30 * swing(share, length, 0.6);
		return { handL: [66, 106 + stroke], handR: [74, 106 + stroke], lean: stroke / 8 };
	});

	const hook = picture(
		"hook for a lantern",
		30,
		34,
		() => line("M15 12V30", "#8a3a2c", 5) + disc(15, 12, 12, "#f2c45a"),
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

				twoLooks(
					"chuang",
					shutters({ width: 150, height: 180 }),
					windowFrame({ width: 150, height: 180, style: "lattice", time: "dusk" }),
				).at(-272, 190),
				thing("", splendour).at(30, 270),
				improves("yizi", throne(420), throne(16)).at(30, -240).scaled(1.06),
				thing("", hook).at(255, 386),
				thing("denglong", lantern()).at(255, 306),
				person(
					"gong_gong",
					"man-bald",
					{ clothes: "robe", top: "teal", hat: officialHat, holds: icon("carpentry-saw", 130) },
					{ idle: waits, "4279_5": owns },
				)
					.at(-208, -254)
					.scaled(0.88),
				// Whatever is put under his feet.
				area("jiao", 160, -190, 170, 150),
				wearing(
					withHeels(
						person(
							"nan",
							"man-beard",
							{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
							{
								...acts("nan"),
								idle: handsOn(clings, { left: [120, -112] }),
								later: reaches,
								runs: run({ thing: icon("basketball", 140) }),
								"4279_5": shock(),
							},
							{ bozi: { wears: icon("prayer-beads", 90) }, xie: { shoes: "#e0457e" } },
						)
							.at(175, -250)
							.scaled(0.55),
					),
					thing("mao", icon("cat", 130)).at(84, 60).turned(-58),
				),
				on("nan", area("zhua", 234, -158, 84, 84)),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				xie: {
					look: "high-heeled-shoe",
					onto: ["nan", "jiao"],
					plays: sneak({ thing: null }),
					hint: "高跟鞋给皇上穿上",
					says: "高跟鞋！朕……哎哎……站稳了！",
				},
				daqi: {
					look: PUMP,
					plays: pumps,
					hint: "打气筒给皇上，打点气",
					says: "打气！朕有点飘……",
				},

				nai: {
					look: "glass-of-milk",
					plays: drink,
					hint: "牛奶给皇上，每天一杯",
					says: "牛奶！朕的骨头在响！",
				},
				lanqiu: {
					look: "basketball",
					plays: jump(),
					hint: "篮球给皇上，跳一跳",
					says: "跳！跳！……朕把灯笼撞掉了。",
				},
				chuang: {
					by: "tap",
					plays: adore({ thing: null }),
					hint: "点一下左边墙上的窗户，晒太阳",
					says: "开窗！晒太阳，长个子！",
				},

				gongji: {
					look: "rooster",
					at: [-272, 178],
					plays: cheer,
					hint: "先点开左边的窗户，再把公鸡拖给皇上",
					says: "喔——！挺胸抬头，学公鸡！",
				},

				guapi: {
					look: HALF,
					lands: { at: [0, 491], size: 196, on: "nan", look: rind },
					plays: adore(),
					hint: "绿色的西瓜皮给皇上，戴在头上",
					says: "西瓜皮戴头上，又高三寸！",
				},
				xiedian: {
					look: INSOLES,
					onto: ["nan", "jiao", "yizi"],
					lands: { at: [176, -244], size: 164, look: PILE },
					plays: posing({ handL: [104, 138], handR: [104, 138], lean: -5 }, { thing: null, face: "sly" }),
					hint: "鞋垫拖到皇上脚下",
					says: "垫了八双鞋垫，走路像踩棉花！",
				},

				miji: {
					look: MANUAL,
					plays: talk(),
					hint: "写着“高升”的书给皇上读",
					says: "秘籍第一页：踮脚。……没有第二页？",
				},

				bozi: {
					look: "prayer-beads",
					plays: adore(),
					hint: "珠串给皇上，戴脖子上",
					says: "戴圈圈，脖子长！朕像朵花。",
				},
				nan: {
					by: "up",
					plays: jump({ thing: null }),
					hint: "按住皇上，往上一划",
					says: "别拔！朕不是萝卜！……咦，高了？",
				},

				mao: { by: "tap", onto: "zhua" },
				dizi: {
					look: "flute",
					plays: talk({ thing: icon("flute", 140) }),
					hint: "笛子给皇上，引开他身上的猫",
					says: "猫下来了！难怪朕一直往下坠！",
				},
			},
			voices: { nan: "oldMan", gong_gong: "man" },
			lines: {
				1: ["nan", "龙椅这么高……谁来拉朕一把？"],
				2: ["gong_gong", "皇上，要不……把椅子锯短？"],
				5: ["nan", "朕长得太快了！停！停！"],
				6: effect("spring", "4279_grow"),
				24: ["nan", "这猫抓得真紧！朕的袍子都要掉了！"],
				23: ["nan", "光给东西！就没人伸手拉朕一把？"],
				22: ["gong_gong", "皇上，椅子……奴才已经锯短了。"],
			},
		}),
	};
});
