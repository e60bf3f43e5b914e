import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4220 } from "../../game/subLevelCode4/Level4220";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	cheer,
	cry,
	drink,
	type HeadName,
	type Look,
	type Motion,
	portrait,
	posing,
	runOff,
	shake,
	shock,
	sit,
	sulk,
	walkOff,
	wave,
} from "../kit/figures";
import { divingMask } from "../kit/headgear";
import { icon } from "../kit/icons";
import { carriage } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { door, windowFrame } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

type Passenger = readonly [head: HeadName, look: Look, idle?: Motion];

export default level(Level4220, () => {
	const sign = picture(
		{ name: "station sign", tells: true },
		330,
		84,
		() => box(0, 0, 330, 84, "#33415c", 16) + box(8, 8, 314, 68, "#1d2548", 10),
	);

	/** It hangs from the ceiling, over those who sit. */
	const poster = picture(
		{ name: "advertisement for a sofa", furnishes: true },
		620,
		190,
		() =>
			line("M90 0V30M530 0V30", "#7d8ea0", 10) +
			box(0, 18, 620, 172, "#7d8ea0", 16) +
			box(12, 30, 596, 148, "#ffe9b8", 8) +
			at(28, 20, markup(icon("couch-and-lamp", 164))),
	);
	const bench = picture(
		"bench of a train",
		560,
		250,
		() =>
			// Under the seats it is dark: one sees whose feet stand there.
			box(8, 150, 544, 58, "#39425a", 6) +
			line("M96 160V206M280 160V206M464 160V206", "#9aa6ba", 12) +
			times(
				3,
				(i) => box(4 + i * 186, -16, 180, 170, "#4f93c4", 26) + box(i * 186, 134, 188, 38, "#86c4ea", 16),
			),
	);
	/** Behind the seats. */
	const pane = { width: 220, height: 240, frame: "#c5ced8", sun: false } as const;
	/** Somebody's old newspapers, tied up: they are as high as a stool. */
	const paper = picture(
		"pile of newspapers",
		230,
		124,
		() =>
			times(6, (i) => box(2 + (i % 2) * 4, 68 + i * 9, 222, 10, i % 2 ? "#c9c4b8" : "#ece7da", 3)) +
			shape("M40 0H214L230 76H0z", "#f7f4ee") +
			shape("M52 10H118L112 40H40z", "#b8bdc7") +
			times(3, (i) => line(`M132 ${15 + i * 11}H${202 + i * 3}`, "#8b94a3", 4)) +
			line("M36 53H214M32 65H216", "#8b94a3", 4),
	);
	/** It burns day and night, with a cord to pull. */
	const lamp = shining(
		picture(
			"lamp of the car",
			170,
			150,
			() =>
				line("M85 0V40", "#7d8ea0", 10) +
				shape("M50 38H120L162 92H8z", "#f0a24a") +
				shape("M58 44H112L120 56H48z", "#ffd08a") +
				oval(85, 94, 62, 14, "#fff3b8") +
				line("M128 96V134", "#c9d3de", 4) +
				disc(128, 138, 8, "#f0464d"),
		),
		LAMPLIGHT,
	);
	/** In the door to the next car. */
	const doorPane = picture(
		"pane of a door",
		120,
		290,
		() => box(0, 0, 120, 290, "#8b95a8", 16) + box(10, 10, 100, 270, "#cfe6f2", 10),
	);
	const nextCar = picture(
		"way to the next car",
		230,
		90,
		() => box(0, 0, 230, 90, "#2f9a5f", 16) + shape("M172 22L214 45L172 68V54H150V36H172z", "#ffffff"),
	);

	/** The handles are in her hand, and all that she has bought pulls it down. */
	const BAGS = byHandle(icon("shopping-bags", 156), -0.12, -0.42);
	/** For whoever has no seat. */
	const strap = picture(
		{ name: "strap with its ring", flies: true },
		70,
		384,
		() => line("M35 0V318", "#c98a2c", 13) + line("M35 320A27 27 0 1 1 34.9 320", "#f2a93b", 11),
	);
	const hangs = posing(
		{ lean: 2, head: 7, handL: [100, 12], handR: [104, 224] },
		{ face: "tired", watches: "left", carries: true },
	);

	/** Who has the seats from one stop to the next. */
	const CROWDS: readonly (readonly Passenger[])[] = [
		[
			[
				"man",
				{ clothes: "suit", top: "navy", face: "asleep" },
				posing({ lean: 1, head: -16, handL: [34, 24], handR: [26, 20] }, { face: "asleep" }),
			],
			[
				"old-man",
				{ clothes: "tunic", top: "brown", face: "sly" },
				posing({ lean: 2, head: 5, handL: [22, 84], handR: [18, 66] }, { face: "sly", watches: "right" }),
			],
			// She only pretends to sleep.
			[
				"girl",
				{ clothes: "uniform", top: "sky", face: "calm" },
				posing({ lean: 5, head: 8, handL: [30, 20], handR: [74, 150] }, { face: "winking" }),
			],
		],
		[
			["old-woman", { clothes: "apron", top: "red", face: "asleep" }],
			["old-woman", { clothes: "robe", top: "purple" }],
			["old-woman", { clothes: "frock", top: "green", face: "content" }],
		],
		[
			["man-beard", { clothes: "sporty", top: "orange", face: "tired" }],
			["man-bald", { clothes: "sporty", top: "orange", holds: icon("soccer-ball", 110) }],
			["man-curly-hair", { clothes: "sporty", top: "orange", face: "asleep" }],
		],
		[
			["boy", { clothes: "trunks", bottom: "blue", hat: otherWay(divingMask()), face: "happy" }],
			["woman-blonde-hair", { clothes: "swimsuit", top: "red" }],
			["man-red-hair", { clothes: "trunks", bottom: "green", holds: icon("ring-buoy", 130) }],
		],
		[
			["man-student", { clothes: "shirt", top: "white", face: "tired" }],
			["woman-white-hair", { clothes: "suit", top: "grey", face: "tired" }],
			["man-white-hair", { clothes: "suit", top: "black", face: "tired" }],
		],
	];

	return {
		row: {
			configId: 4220,
			levelName: "坐一下就好",
			title: "站了六站，腿要断了！帮她等到座位",
			time: 180,
			tipType: "E",
		},
		card: { at: [50, 40], width: 660 },
		...itemScene(Level4220, {
			place: carriage({ without: ["seats", "door"] }),
			things: (acts) => [
				thing("", windowFrame(pane)).at(0, 326),
				thing("late", carriage({ without: ["seats", "door"], time: "night" }))
					.holding(thing("", windowFrame({ ...pane, time: "night" })).at(0, 326))
					.hidden(),
				// Just what somebody wants to read who has been standing for six stops.
				thing("sofa", poster)
					.at(0, 668)
					.with(TallOnly)
					.holding(words("谁坐谁知道", 66, [360, 90], 0x7a3b1e).at(88, -9)),
				thing("zhan_ming", sign)
					.at(0, 445)
					.holding(words("茶馆路", 42, [290, 60], 0xffcf4a, "name")),
				thing("zuo_wei", bench).at(-130, -108).scaled(0.92, 1.1),
				group(
					"che_xiang",
					CROWDS.map((crowd, stop) =>
						group(
							`${stop + 1}`,
							crowd.map(([head, look, idle], i) =>
								person(
									`ren${stop + 1}${i + 1}`,
									head,
									{ ...look, pose: "sits" },
									{
										...(idle ? { idle } : {}),
										"runs off": runOff({ side: "left" }),
										offers: wave(),
										...(stop ? {} : { drinks: drink({ thing: icon("hot-beverage", 100) }) }),
									},
								)
									.at(-308 + i * 146, -200)
									.scaled(0.98),
							),
						),
					).map((one, stop) => (stop ? one.hidden() : one)),
				),
				thing("deng", lamp).at(-215, 300),
				// Whoever looks at the door to the next car sees how it is there.
				group(
					"squeezed",
					thing("", doorPane).at(330, 60),
					thing("", portrait("man-beard", 92)).at(330, 122).turned(14),
					thing("", portrait("old-woman", 92)).at(334, 40).turned(-16),
					thing("", portrait("man-bald", 92)).at(328, -36).turned(9),
				).hidden(),
				thing("dishang", paper).at(-130, -310),
				thing("zuo_xiang", icon("luggage", 250)).at(245, -285).turned(90).hidden(),
				thing("", strap).at(276, 300),
				draggable(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "frock", top: "mint", shoes: "#9a8fc4", holds: BAGS, holdsIn: "left" },
						{
							...acts("nv"),
							idle: hangs,
							"4220_4": walkOff({ side: "right" }),
							"4220_11": shake({ face: "shocked" }),
							"4220_8_2": cry(),
							hopes: cheer(),
						},
						{ barefoot: { shoes: "none" } },
					),
					"nv",
				)
					.at(226, -335)
					.scaled(1.28),
				thing("nvren", nextCar)
					.at(245, 330)
					.holding(words("有空座", 36, [130, 60], 0xffffff).at(-40, 0)),
				// So full is the next car that it comes out of the door.
				group(
					"crush",
					thing("", door({ style: "lift", open: true, width: 260, height: 620 })).at(285, -60),
					thing("", portrait("man-beard", 190)).at(292, 120).turned(12),
					thing("", portrait("old-woman", 180)).at(290, -255).turned(-10),
					thing("", portrait("woman-red-hair", 210, { face: "dazed" }))
						.at(258, -70)
						.turned(-14),
				).hidden(),
				// Only who pulls her right into the door means that she goes there; who pulls her down lets her sit.
				area("at nvren", 375, -20, 120, 450),
				area("at dishang", 0, -490, 740, 100),
				area("ball", -151, -31, 110, 110),
				veil("maskbg", "#10142e", 191).above(17).hidden(),
			],
			tray: { inTurn: 2, cell: 110 },
			speaker: "nv",
			onto: ["nv", ...CROWDS.flatMap((crowd, stop) => crowd.map((_, i) => `ren${stop + 1}${i + 1}`))],
			items: {
				beizi: {
					look: "hot-beverage",
					plays: drink,
					hint: "热饮给坐着的人，喝多了找厕所",
					says: "大家喝点热的！……咦，都找厕所去了？",
				},
				xiangzi: {
					look: "luggage",
					plays: sit({ face: "happy" }),
					hint: "行李箱给站着的女人，自己带座",
					says: "奶奶们坐好！我坐箱子！",
				},
				guaizhang: {
					look: "crutch",
					plays: (given) => sulk({ ...given, face: "tired" }),
					says: "哎哟，我也腿脚不好……",
				},
				xie: {
					look: "running-shoe",
					plays: shock,
					hint: "运动鞋给站着的女人，请深呼吸",
					says: "我脱个鞋……别跑呀，你们踢了一天球呢！",
				},
				yongyi: {
					look: "one-piece-swimsuit",
					plays: wave,
					hint: "泳衣给坐着的人，别坐过站",
					says: "谁的泳衣掉啦？水上乐园到了，快下！",
				},
				deng: {
					by: "tap",
					plays: adore(),
					hint: "点一下头顶的吊灯，天黑了",
					says: "关灯！几点了还加班？快下班！",
				},
				dishang: {
					by: "tap",
					plays: sit({ face: "content" }),
					hint: "点一下地上那摞报纸，腿要紧",
					says: "不挑了，坐报纸！啊……舒服！",
				},
				"nv>dishang": {
					onto: ["dishang", "at dishang"],
					plays: sit({ face: "content" }),
					says: "不挑了，坐报纸！啊……舒服！",
				},
				ball: { by: "tap" },
				sofa: { by: "tap" },
				"nv>nvren": {
					onto: ["nvren", "at nvren"],
					plays: walkOff({ side: "right" }),
					says: "下一节车厢，一定有座位……",
				},
				nvren: { by: "tap", plays: walkOff({ side: "right" }), says: "下一节车厢，一定有座位……" },
			},
			voices: { nv: "woman", ren22: "oldWoman" },
			lines: {
				1: ["nv", "逛了一天街……谁能让我坐一下？"],
				5: ["ren22", "孩子，你坐！我们三个都让你！"],
				17: ["nv", "让三位奶奶给我让座？……没脸待了，我下车！"],
				18: ["", "（隔壁车厢传来一声）骗人！这节更挤！"],
				9: ["nv", "全是我的！\n咦，座位呢？"],
				12: ["", "终点站到了，请坐着的乘客……全体起立。"],
				13: effect("bell", "4220_doors"),
				14: effect("laugh", "4220_full"),
				19: ["nv", "有空座？……那边怎么吵得更厉害？"],
				20: ["nv", "装瘸骗奶奶们让座？……我可没那个脸！"],
				21: ["nv", "广告上的沙发，看着更累！"],
				22: ["nv", "座位满着呢！难道坐人家腿上？"],
				23: ["nv", "抱得真紧！踢了一天球，还没踢够？"],
				24: ["nv", "咦，箱子滚了！奶奶们，别追呀！"],
				15: ["nv", "又满了？！"],
				16: ["nv", "有座了！"],
			},
		}),
	};
});
