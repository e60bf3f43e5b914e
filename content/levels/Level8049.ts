/*
 * Stages a television quiz in which an old couple has to find the picture that fits an idiom. A
 * choice passes through three helpers: together joins the icons, card prints them on a board, and
 * shows makes the old man hold that board up while he says his line. The same joined pictures,
 * made again for the right answers, wait hidden in a row of lamps above the screen. The idioms,
 * these pictures and the questions are three lists in the same order, and the scene relies on it.
 */
import type { Picture } from "../../engine";
import { Level8049 } from "../../game/subLevelCode8/Level8049";
import { adore, aside, breathe, cry, nod, posing, push, rage, run, talk, turnedAway } from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, line, markup, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fridge } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * An idiom lives in three places that have to be changed together: shown, SAYINGS and the
 * questions. The fourth, for example, is the text named 4 on the screen, the stump with the rabbit
 * named got4, and the fourth question. The stump and together come first because shown uses both
 * at once.
 */
export default level(Level8049, () => {
	/** Where the rabbit ran into it. */
	const stump = picture(
		"stump",
		140,
		140,
		() =>
			shape("M22 40L18 112Q4 120 2 136H138Q136 120 122 112L118 40z", "#9a6540") +
			line("M42 66V104M66 74V122M96 66V110", "#7a4a2c", 6) +
			oval(70, 40, 49, 25, "#e5b884") +
			oval(70, 40, 34, 16, "#c98f5c") +
			oval(70, 40, 27, 12, "#e5b884") +
			oval(70, 40, 12, 5, "#c98f5c"),
	);
	/** Two or more things that make one picture. */
	const together = (big: IconName | Picture, ...small: readonly IconName[]) => {
		// A single small icon gets 116 and sits at 84, so it ends exactly at the corner, 200. Two
		// or more get 92 and stand in a row along the lower edge, at y 108.
		const side = small.length > 1 ? 92 : 116;
		// Spreads the row over the full width: two icons stand at 0 and 108, three at 0, 54 and
		// 108, where they overlap by 38. Math.max keeps the divisor at 1 for a single icon, which
		// would otherwise mean dividing by zero.
		const step = (200 - side) / Math.max(1, small.length - 1);
		// The name lists every part, so one eagle and two eagles give different names. A big icon
		// is 140 wide in the corner beside one small icon, or 120 and centred above several. A
		// ready picture such as the stump keeps its own size whatever stands beside it; the stump
		// is 140 wide to match the first case.
		return picture(
			[typeof big === "string" ? big : big.name, ...small].join(" and "),
			200,
			200,
			() =>
				at(
					small.length > 1 ? 40 : 0,
					0,
					markup(typeof big === "string" ? icon(big, small.length > 1 ? 120 : 140) : big),
				) +
				small
					.map((one, i) =>
						at(small.length > 1 ? i * step : 84, small.length > 1 ? 108 : 84, markup(icon(one, side))),
					)
					.join(""),
		);
	};
	/** The sayings that they have found light up above the screen. */
	const shown = [
		together("cow", "violin"),
		together("snake", "running-shoe"),
		together("fox", "tiger-face"),
		together(stump, "rabbit"),
		together("rooster", "dog"),
		together("hear-no-evil-monkey", "bell"),
		together("tiger-face", "snake"),
		together("bow-and-arrow", "eagle", "eagle"),
	];
	/** The screen shows what is asked for. */
	const SAYINGS = [
		"对牛弹琴",
		"画蛇添足",
		"狐假虎威",
		"守株待兔",
		"鸡飞狗跳",
		"掩耳盗铃",
		"虎头蛇尾",
		"一箭双雕",
	];
	// The found pictures have to land in these frames. The middle of lamp i is at i * 88 + 56,
	// which in a picture 730 wide and centred on 0 means i * 88 - 309; the pictures are placed at
	// i * 88 - 308. At scale 0.4 their 200 becomes 80, just inside the frame of 84. A change of
	// the step has to be made in both places.
	const lamps = picture("lamps", 730, 92, () =>
		times(
			8,
			(i) =>
				box(i * 88 + 14, 4, 84, 84, "#4b53b5", 16) +
				box(i * 88 + 19, 8, 74, 74, "#8f96ee", 12) +
				box(i * 88 + 25, 13, 62, 20, "#b9beff", 9),
		),
	);
	/** Those who came to watch: we sit behind them. */
	const audience = picture("backs of the audience", 800, 230, () =>
		[
			[70, 66, 62, "#3a2550"],
			[222, 92, 56, "#4a2c50"],
			[372, 74, 60, "#33254f"],
			[540, 98, 55, "#43284c"],
			[716, 70, 64, "#3a2550"],
		]
			.map(([x, y, size, color], i) => {
				// The rows mix numbers with a colour, so to TypeScript each value may be either.
				// The conversions settle the types and leave the values as they are.
				const [left, top, wide, hair] = [Number(x), Number(y), Number(size), `${color}` as const];
				// Shoulders and ears come before the hair, which covers their inner parts. Odd
				// indexes, here the second and fourth viewer, also get a bun on top, so that the
				// row doesn't look uniform.
				return (
					oval(left, top + wide * 2, wide * 1.45, wide * 1.1, "#2b2048") +
					oval(left - wide, top + 8, 11, 16, "#8a5668") +
					oval(left + wide, top + 8, 11, 16, "#8a5668") +
					oval(left, top, wide, wide * 1.06, hair) +
					(i % 2 ? oval(left, top - wide, 24, 22, hair) : "")
				);
			})
			.join(""),
	);
	// Wraps a question as a list with one pair of speaker and text. It is needed because no
	// speaker is set for the scene as a whole, so each question names its own.
	const host = (text: string) => [["host", text]] as const;
	/** Printed on a card, so that he can hold all of it. */
	const card = (look: Picture) =>
		picture(
			{ name: `card with ${look.name}`, held: grip(0.2, 0.44) },
			230,
			230,
			() =>
				box(2, 2, 226, 226, "#f0a24e", 26) +
				box(10, 10, 210, 210, "#fffdf6", 20) +
				at(19, 19, markup(look), 0.96),
		);
	/** He holds it up on his free side: on the other one stands his wife. */
	const shows = (look: Picture, says: string) => ({
		look,
		says,
		plays: posing(
			{ handL: [100, 116], handR: [96, 190], lean: -3 },
			{ thing: resized(card(look), 0.66), side: "left", face: "laughing" },
		),
	});

	return {
		row: {
			configId: 8049,
			levelName: "看图找成语",
			title: "老两口上电视！\n哪张图，画的是这个成语？",
			time: 0,
			tipType: "D",
			lists: [],
		},
		card: { at: [0, 70], width: 700, appears: ["prize"] },
		...selectScene(Level8049, {
			place: studio({ only: ["screen"] }),
			// The audience comes last, so that it sits in front of the stage. The screen begins
			// with the group named 0, and the idioms 1 to 8 wait hidden in the same spot. The
			// prize has a double, "runaway", a smaller fridge with legs at the same x, hidden at
			// first; it runs both when idle and when talking. The host's two poses share their
			// arms and lean, so the microphone stays still when he begins to speak.
			things: (acts) => [
				thing("lamps", lamps).at(0, 500),
				shown.map((look, i) =>
					thing(`got${i + 1}`, look)
						.scaled(0.4)
						.at(i * 88 - 308, 500)
						.hidden(),
				),
				group(
					"sayings",
					// Until the first question the screen shows what can be won.
					group("0", words("大奖！", 110, [400, 130], 0xd9482f).at(24, 0)),
					SAYINGS.map((saying, i) => words(saying, 88, [440, 110], 0x2f4a8f, `${i + 1}`).hidden()),
				).at(0, 378),
				thing("prize", fridge({ width: 230, height: 500 }))
					.at(-250, -14)
					.holding(thing("", icon("ribbon", 130)).at(0, 150)),
				animal(
					"runaway",
					fridge({ width: 190, height: 400 }),
					{ legs: "#e0323c", marks: false },
					{ idle: run, talk: run },
				)
					.at(-250, -225)
					.scaled(0.9)
					.hidden(),
				person(
					"nan",
					"old-man",
					{ clothes: "suit", top: "brown" },
					{
						...acts("nan"),
						idle: posing({ handL: [120, 150], handR: [96, 190], lean: 12, head: 8 }, { face: "loving" }),
						idle3: push,
						grieves: turnedAway(cry()),
					},
				)
					.at(-130, -300)
					.scaled(1.12),
				person(
					"nv",
					"old-woman",
					{ clothes: "tunic", top: "purple", pattern: "flowers" },
					{
						idle: breathe,
						say: talk,
						// She makes room for his face while he speaks.
						right: aside(56, nod({ length: 1.2 })),
						wrong: aside(56, breathe({ face: "cross" })),
						idle3: adore,
						idle1: rage,
					},
				)
					.at(64, -300)
					.scaled(1.12),
				person(
					"host",
					"man-curly-hair",
					{ clothes: "suit", top: "gold", trim: "red", holds: icon("microphone", 100), holdsIn: "left" },
					{
						idle: posing(
							{ handL: [150, 96], handR: [46, 62], lean: 1 },
							{ watches: "left", face: "laughing" },
						),
						say: posing({ handL: [150, 96], handR: [46, 62], lean: 1 }, { watches: "left", talks: true }),
					},
				)
					.at(272, -300)
					.scaled(1.04),
				thing("", audience).at(0, -492),
			],
			low: true,
			questions: [
				{
					asks: host("对牛弹琴！是哪张？"),
					choices: [
						shows(together("cow", "soccer-ball"), "对牛……射门！"),
						shows(together("cow", "bubble-tea"), "请牛喝奶茶！"),
						shows(together("cow", "violin"), "对牛弹琴！牛听哭了。"),
						shows(together("cow", "razor"), "给牛刮胡子！"),
					],
				},
				{
					asks: host("画蛇添足！蛇多了什么？"),
					choices: [
						shows(together("snake", "top-hat"), "画蛇……添帽！"),
						shows(together("snake", "running-shoe"), "添足！还差一百只鞋。"),
						shows(together("snake", "glasses"), "它又不近视！"),
						shows(together("snake", "scarf"), "蛇戴围巾，全身都得戴！"),
					],
				},
				{
					asks: host("狐假虎威！狐狸带着谁？"),
					choices: [
						shows(together("fox", "poultry-leg"), "这叫狐狸吃饭！"),
						shows(together("fox", "tiger-face"), "狐假虎威！就像我带着你。"),
						shows(together("fox", "rabbit-face"), "兔子带着它，谁怕呀？"),
						shows(together("fox", "grapes"), "葡萄是酸的，那是另一个！"),
					],
				},
				{
					asks: host("守株待兔！树桩旁边等谁？"),
					choices: [
						shows(together(stump, "rabbit"), "兔子！咚！又撞上一只！"),
						shows(together(stump, "turtle"), "等乌龟？等到明年！"),
						shows(together(stump, "pizza"), "守株待……外卖！"),
						shows(together(stump, "bear"), "等到熊了！快上……树呢？"),
					],
				},
				{
					asks: host("鸡飞狗跳！哪张最热闹？"),
					choices: [
						shows(together("rooster", "dog"), "鸡飞狗跳！咱家每天都这样。"),
						shows(together("rooster", "egg"), "公鸡：不是我下的！"),
						shows(together("fish", "dog"), "鱼飞狗跳？谁扔的鱼？"),
						shows(together("rooster", "worm"), "早起的鸡儿有虫吃！狗还没起呢。"),
					],
				},
				{
					asks: host("掩耳盗铃！捂着哪儿呢？"),
					choices: [
						shows(together("see-no-evil-monkey", "bell"), "捂眼睛，那叫捉迷藏！"),
						shows(together("hear-no-evil-monkey", "bell"), "捂耳朵！啊？你说什么？"),
						shows(together("speak-no-evil-monkey", "bell"), "捂嘴，是怕笑出声！"),
						shows(together("monkey-face", "alarm-clock"), "偷闹钟？白送都没人要！"),
					],
				},
				{
					asks: host("虎头蛇尾！谁的头，谁的尾？"),
					choices: [
						shows(together("cat-face", "snake"), "猫头蛇尾？差一点！"),
						shows(together("tiger-face", "rabbit"), "虎头兔尾，还挺可爱！"),
						shows(together("tiger-face", "fish"), "虎头鱼尾？它游走了！"),
						shows(together("tiger-face", "snake"), "虎头蛇尾！像你减肥。"),
					],
				},
				{
					asks: host("最后一题！一箭双雕！数清楚！"),
					choices: [
						shows(together("bow-and-arrow", "eagle"), "一箭一只，那叫打鸟！"),
						shows(together("bow-and-arrow", "eagle", "eagle"), "两只！跟咱俩一样，一对！"),
						shows(together("bow-and-arrow", "duck", "duck"), "那是一箭双鸭！"),
						shows(together("bow-and-arrow", "eagle", "eagle", "eagle"), "三只？箭都不够长！"),
					],
				},
			],
			voices: { nan: "oldMan", nv: "oldWoman", host: "man" },
			lines: {
				9: ["host", "错了！冰箱长腿跑了！"],
				10: ["nv", "对！老头子真行！"],
				43: effect("no", "8049_wrong"),
				45: ["nv", "全对！老头子，你抱得动吗？"],
			},
		}),
	};
});
