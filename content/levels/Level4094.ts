import { Level4094 } from "../../game/subLevelCode4/Level4094";
import { combined } from "../kit/combined";
import {
	adore,
	ail,
	breathe,
	cheer,
	cry,
	dance,
	eat,
	jump,
	motion,
	posing,
	shake,
	shock,
	sleep,
	sulk,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { box, dots, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { hole, rock, skippingRope } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4094, () => {
	/** As lightly as a swan can. */
	const sways = motion(1.6, {}, (share) => {
		const beat = Math.sin(2 * Math.PI * share);
		return { up: 34 * Math.abs(beat), x: 14 * beat, tilt: 7 * beat };
	});
	/** It stands on her head, high above the middle of her. */
	const crown = unlit(picture("crown on a swan", 84, 244, () => hang(icon("crown", 84), 42, 42)));
	const door = picture(
		"do not disturb",
		96,
		120,
		() =>
			box(4, 30, 88, 86, "#f0464d", 10) +
			line("M24 32Q48 -8 72 32", "#8a5a35", 6) +
			hang(icon("zzz", 60), 48, 72),
	);
	const wool = picture(
		"thick quilt",
		130,
		90,
		() => shape("M4 86Q8 8 65 6T126 86z", "#9a6be0") + line("M36 26V80M65 12V80M94 26V80", "#c9b0ee", 7),
	);
	/** As it lies in a cupboard: folded, with the pillow on top. */
	const bedding = picture(
		"folded quilt and pillow",
		160,
		114,
		() =>
			[
				{ y: 74, color: "#8455c9" },
				{ y: 40, color: "#9a6be0" },
			]
				.map(
					({ y, color }) =>
						box(2, y, 156, 38, color, 19) +
						line(`M26 ${y + 20}H112`, "#7041b5", 4) +
						box(112, y, 46, 38, "#d9c5f5", 19) +
						line(`M136 ${y + 10}q8 9 0 18`, "#b89be6", 4),
				)
				.join("") +
			shape("M16 4Q78 14 140 4Q152 24 142 46Q78 38 14 46Q4 24 16 4z", "#ffffff") +
			line("M28 15Q78 22 128 15", "#cfdcee", 4),
	);
	/** The same round his belly, its upper edge turned down. */
	const wrapped = picture(
		"quilt round somebody",
		210,
		124,
		() =>
			shape("M12 16Q105 46 198 16Q212 60 200 98Q105 134 10 98Q-2 60 12 16z", "#9a6be0") +
			line("M58 40Q50 76 56 108M105 46V116M152 40Q160 76 154 108M8 70Q105 102 202 70", "#7d50c4", 5) +
			shape("M12 8Q105 38 198 8L202 32Q105 64 8 32z", "#d9c5f5"),
	);
	/** Snow that the wind has blown against the cave. */
	const drift = unlit(
		picture(
			"drift",
			600,
			120,
			() =>
				shape(
					"M0 104Q40 58 110 66Q170 30 250 62Q330 84 400 44Q470 10 520 50Q580 76 600 108Q300 134 0 104z",
					"#e6dbe4",
				) + line("M60 84Q110 68 160 82M380 66Q440 34 500 60", "#cfc2d2", 6),
		),
	);
	const flakes = unlit(
		picture("snowfall", 1200, 900, () =>
			dots(
				"#ffffff",
				18,
				Array.from({ length: 70 }, (_, i) => [(i * 167) % 1200, (i * 271) % 900] as const),
			),
		),
	);

	/** She lies in the water, and throws rings. */
	const ripples = unlit(
		picture(
			"ripples",
			330,
			64,
			() =>
				shape("M34 20Q60 8 92 16T160 14T226 16T290 18Q296 44 166 46Q40 46 34 20z", "#6a9cc0") +
				faint(0.45, shape("M70 22Q160 12 270 22Q250 42 166 42Q88 42 70 22z", "#eef5fb")) +
				line("M12 18Q0 56 166 58Q330 56 318 18M34 18Q60 8 92 16T160 14T226 16T290 18", "#d3e8f4", 5),
		),
	);

	return {
		row: {
			configId: 4094,
			levelName: "熊要胖，天鹅要瘦",
			title: "熊要冬眠，天鹅要跳舞\n九样东西，别给错人！",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, -215], width: 760 },
		...itemScene(Level4094, {
			place: snowLand({ time: "dusk", only: ["trees"] }),
			things: (acts) => [
				thing(
					"den",
					combined(rock({ width: 480, height: 420 }), [hole({ width: 270, height: 270 }), 0, -50]),
				).at(-215, 75),
				thing("", drift).at(-205, -150),
				animal("sleeper", "bear", { size: 230 }, { idle: sleep() }).at(-215, -115).hidden(),
				thing(
					"blanket",
					picture("tucked in", 300, 150, () => hang(wool, 150, 75, 2)),
				)
					.at(-215, -75)
					.hidden(),
				thing(
					"lake",
					// Dark, so that a white swan is seen on it.
					unlit(
						picture(
							"frozen lake",
							660,
							260,
							() =>
								oval(330, 134, 326, 124, "#e9eef8") +
								oval(330, 130, 306, 108, "#4d7fa6") +
								oval(350, 150, 250, 76, "#6a9cc0") +
								line("M120 96L206 116L250 104M430 70L520 92M470 190L560 170", "#b9d8ea", 6),
						),
					),
				).at(250, -335),
				thing(
					"stump",
					picture(
						"stump",
						170,
						110,
						() =>
							box(14, 20, 142, 86, "#9a6238", 12) +
							oval(85, 24, 71, 20, "#e0b27a") +
							oval(85, 24, 40, 11, "#c98752"),
					),
				).at(-20, -335),
				draggable(
					person(
						"bear",
						"man-bald",
						{ build: "fat", animal: "bear" },
						{
							...acts("bear"),
							idle: posing(
								{ handL: [-40, 96], handR: [96, 92], lean: -7, head: -4 },
								{ face: "calm", watches: "right" },
							),
							later: posing(
								{ handL: [20, 70], handR: [70, 60], lean: -2 },
								{ face: "happy", watches: "right" },
							),
							hugs: posing({ handL: [60, 150], handR: [146, 150], lean: -9, head: -6 }, { face: "happy" }),
							hungry: cry,
						},
					),
					"bear",
				)
					.at(-205, -410)
					.scaled(1.22),
				draggable(
					animal(
						"swan",
						unlit(icon("swan", 320)),
						{ shadow: false, hand: [-0.36, 0.1], head: -0.24 },
						{
							...acts("swan"),
							idle: breathe({ face: "calm" }),
							later: breathe({ face: "happy" }),
							dances: sways,
							heavy: ail,
						},
						{ crowned: { hat: crown } },
					).holding(thing("", ripples).at(16, -4)),
					"swan",
				)
					.at(205, -420)
					.scaled(1.12),
				// The evening sky shines behind it.
				banner("天鹅湖 今晚", 20, 680, "#7a5fa8"),
				thing("snow", flakes).at(0, 60).hidden(),
			],
			items: {
				"honey>bear": {
					look: icon("honey-pot", 120),
					at: [0, -250],
					lands: { at: [-310, -440], size: 90 },
					plays: eat({ thing: icon("honey-pot", 140) }),
					hint: "蜂蜜谁吃了会胖？",
					says: [["bear", "蜂蜜！冬天的第一层被子！"]],
				},
				"honey>swan": { plays: ail, says: [["swan", "好甜……我的羽毛粘住了！"]] },
				"shoes>swan": {
					look: icon("ballet-shoes", 120),
					at: [0, -250],
					lands: { at: [-29, 2], size: 79, on: "swan", part: "body" },
					plays: dance,
					hint: "舞鞋给谁？看看谁要上台",
					says: [["swan", "踮起脚尖！我连影子都变瘦了。"]],
				},
				"shoes>bear": {
					lands: { at: [8, 10], size: 74, on: "bear", part: "body", look: "ballet-shoes" },
					plays: shake,
					says: [["bear", "这鞋……只够穿一根脚趾。"]],
				},
				"salad>swan": {
					look: icon("green-salad", 120),
					at: [0, -250],
					plays: eat,
					hint: "沙拉，可填不满一个冬天",
					says: [["swan", "一片菜叶，嚼一百下。"]],
				},
				"salad>bear": { plays: cry, says: [["bear", "草？我是熊，不是兔子……"]] },
				"quilt>bear": {
					look: bedding,
					at: [10, -272],
					lands: { at: [8, 108], size: 214, on: "bear", part: "body", look: wrapped },
					plays: cheer,
					hint: "谁要一觉睡到春天？",
					says: [["bear", "厚被子！明年三月别叫我。"]],
				},
				"quilt>swan": {
					lands: { at: [18, 98], size: 170, on: "swan", part: "body", look: wool },
					plays: sleep,
					says: [["swan", "好暖和……我就躺五个月。"]],
				},
				"rope>swan": {
					look: skippingRope(),
					at: [0, -250],
					lands: { at: [18, 91], size: 107, turned: 20, on: "swan", part: "body" },
					plays: jump,
					hint: "谁跳起来，山不会晃？",
					says: [["swan", "一千零一下！翅膀不许帮忙。"]],
				},
				"rope>bear": { plays: sweat, says: [["bear", "跳一下，山上就掉一块石头。"]] },
				"mirror>swan": {
					look: icon("mirror", 120),
					at: [0, -250],
					lands: { at: [318, -440], size: 96 },
					plays: adore,
					hint: "爱照镜子的是哪一位？",
					says: [["swan", "镜子啊镜子，脖子最长的是谁？"]],
				},
				"mirror>bear": { plays: shock, says: [["bear", "哇！有只熊！……哦，是我。"]] },
				"meat>bear": {
					look: icon("cut-of-meat", 120),
					at: [0, -250],
					lands: { at: [-95, -445], size: 80, look: "bone" },
					plays: eat({ thing: icon("cut-of-meat", 140) }),
					hint: "吃饱就躺，对谁是正事？",
					says: [["bear", "吃饱了，肚皮能当枕头。"]],
				},
				"meat>swan": { plays: ail, says: [["swan", "就一口……骨头呢？我吃了？！"]] },
				"sign>bear": {
					look: door,
					at: [0, -250],
					lands: { at: [-96, 196], size: 104 },
					plays: cheer,
					hint: "“请勿打扰”挂在谁的门口？",
					says: [["bear", "挂在洞口。推销被子的除外。"]],
				},
				"sign>swan": { plays: sulk, says: [["swan", "请勿打扰？那谁来给我鼓掌？"]] },
				"crown>swan": {
					look: icon("crown", 120),
					at: [0, -250],
					plays: cheer(),
					hint: "躺着睡觉，皇冠会硌头",
					says: [["swan", "戴上皇冠，今晚我就是女王！"]],
				},
				"crown>bear": {
					lands: { at: [8, 344], size: 90, on: "bear", look: "crown" },
					plays: cheer,
					says: [["bear", "戴着它睡？做梦都在上朝。"]],
				},
				bear: { onto: "swan", hint: "都送完了，让它们告个别" },
				swan: { onto: "bear" },
			},
			voices: { bear: "man", sleeper: "man", swan: "girl" },
			lines: {
				1: ["bear", "天冷了，我得胖成一个球，好冬眠！"],
				2: ["swan", "今晚我跳《天鹅湖》，得轻得像羽毛！"],
				21: ["swan", "再见啦，明年春天见！"],
				22: ["bear", "我饿醒了！……你怎么飞不动了？"],
				29: ["swan", "别提了……翅膀好沉。"],
				23: ["swan", "看我转三十二个圈！……你在看吗？"],
				24: ["sleeper", "呼……好看……呼……"],
				26: ["bear", "那是给我的吧？……不如先告别，重来！"],
				27: ["swan", "那是给我的呀！……不如先告别，重来！"],
				28: ["swan", "东西齐了！走之前……抱一下？"],
				25: ["bear", "别急着抱，东西还没分完呢！"],
			},
		}),
	};
});
