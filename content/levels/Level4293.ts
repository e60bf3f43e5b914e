import { Level4293 } from "../../game/subLevelCode4/Level4293";
import {
	adore,
	ail,
	breathe,
	cheer,
	dance,
	eat,
	faint,
	give,
	motion,
	nod,
	posing,
	shakeHead,
	shiver,
	shock,
	sulk,
	swing,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { disc, hang, line, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { animal } from "../scene/people";
import { area, group, thing } from "../scene/thing";

export default level(Level4293, () => {
	/** What its cellar holds, from back to front. */
	const HEAP = [
		[0, -322, 20],
		[-84, -366, -25],
		[76, -368, 40],
		[-158, -414, 15],
		[-10, -412, -10],
		[150, -416, 30],
		[-236, -462, -20],
		[-88, -464, 35],
		[72, -462, 5],
		[226, -466, -30],
	] as const;

	/** His place at the table. */
	const LAID = picture(
		"fork and knife on a napkin",
		150,
		120,
		() =>
			shape("M18 12H132L148 108H2z", "#ffffff") +
			line("M20 100H130", "#f0464d", 6) +
			hang(icon("fork-and-knife", 92), 75, 56),
	);

	/** The table is laid. */
	const bib = picture(
		"bib",
		110,
		100,
		() =>
			shape("M8 4Q55 34 102 4L98 66Q88 98 55 98Q22 98 12 66z", "#ffffff") +
			line("M16 60Q26 88 55 88Q84 88 94 60", "#f0565f", 6) +
			hang(icon("pig-nose", 46), 55, 54),
	);
	/** He hasn't swallowed for three days. */
	const DROOL = unlit(
		picture(
			"drool",
			40,
			110,
			() =>
				shape("M6 0H34Q30 30 28 60Q38 84 20 86Q4 84 14 58Q12 30 6 0z", "#8fd8ff") +
				disc(22, 102, 7, "#8fd8ff"),
		),
	);
	/** He bends over his dinner. */
	const dines = posing(
		{ lean: -22, head: -6, handL: [26, 84], handR: [172, 250], legL: -10, legR: 6 },
		{ watches: "down right", carries: true },
	);
	const quakes = motion(0.8, { face: "fearful" }, (share, _, length) => ({
		x: 3 * swing(share, length, 0.1),
		lean: -16,
		head: 12,
		crouch: 34,
		legL: 9,
		legR: -9,
		handL: [20, 140],
		handR: [16, 128],
	}));

	return {
		row: {
			configId: 4293,
			levelName: "小猪不好吃",
			title: "大灰狼饿了！帮小猪证明自己不好吃",
			time: 120,
			tipType: "E",
			lists: "none",
		},
		card: { at: [20, 100], width: 740 },
		...itemScene(Level4293, {
			place: farm({ only: ["barn", "tree"], time: "dusk" }),
			things: (acts) => [
				banner("素食光荣", 0, 680, "#2f7fb0"),
				wearing(
					animal(
						"langwaipo",
						"wolf",
						{ size: 410, legs: "#7d8794", wears: bib },
						{
							idle: dines,
							wonders: think(),
							mourns: breathe({ face: "sad" }),
							sulks: sulk(),
							gapes: shock(),
							sickens: ail(),
							shudders: shiver(),
							adores: adore(),
							"4251_13": eat({ face: "crying", thing: icon("roasted-sweet-potato", 130) }),
							"4251_14": eat(),
						},
					),
					thing("drool", DROOL).at(62, 206).turned(26),
				)
					.at(-150, -250)
					.scaled(1.5),
				area("ping_guo", 325, 110, 110, 200),
				thing("lanzi", icon("basket", 120)).at(25, -222),
				animal(
					"girl",
					"pig-face",
					{ size: 310, legs: "#f7a8b8" },
					{ ...acts("girl"), idle: quakes, relieved: breathe({ face: "happy" }), "4251_13": dance() },
				)
					.at(232, -250)
					.scaled(1.1),
				group(
					"cellar",
					HEAP.map(([x, y, angle]) => thing("", icon("roasted-sweet-potato", 175)).at(x, y).turned(angle)),
				).hidden(),
			],
			tray: { columns: 6 },
			speaker: "girl",
			onto: ["girl", "langwaipo"],
			items: {
				calendar: {
					look: "calendar",
					plays: give,
					hint: "吃东西以前，先看日期",
					says: "你看日期！我上个月就过期了！",
				},
				bone: {
					look: "bone",
					plays: shakeHead,
					hint: "里面全是硬的",
					says: "我只有骨头，肉都是衣服撑的！",
				},
				shengcai: {
					look: "leafy-green",
					plays: give(),
					lands: { at: [15, 431], size: 100, on: "langwaipo" },
					hint: "劝他吃清淡点",
					says: "大夫说，您该多吃绿叶菜。",
				},
				money: {
					look: "money-with-wings",
					plays: give,
					hint: "吓吓他，这顿很贵",
					says: "吃我？一斤三千块，不打折！",
				},
				shoe: {
					look: "running-shoe",
					plays: give,
					hint: "吃完青菜该跑步了，让他闻闻",
					says: "先闻闻我的鞋。……还饿吗？",
				},
				book: {
					look: "open-book",
					plays: nod,
					hint: "书上怎么说？",
					says: "书上说，吃猪会变成猪。第三页。",
				},
				lanzi: { by: "tap" },
				hongjiu: {
					look: "wine-glass",
					plays: think,
					hint: "翻翻野餐篮，配什么酒很讲究的",
					says: "红酒配牛肉，没听说配猪的！",
				},
				soap: {
					look: "soap",
					plays: give,
					hint: "他洗手了吗？",
					says: "饭前要洗手！洗二十秒，慢慢洗！",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					plays: give(),
					lands: { at: [60, 147], size: 100, on: "langwaipo", part: "body" },
					hint: "野餐篮里有一样，又甜又香",
					says: "烤红薯！比我甜，还不会喊疼！",
				},
				chazi: {
					look: "fork-and-knife",
					plays: cheer(),
					lands: { at: [22, -214], size: 140, look: LAID },
					hint: "最后才把餐具给他",
					says: "来，刀叉给您！趁热吃——红薯！",
				},
				ping_guo: { by: "tap" },
				shitou: { look: "salt", plays: faint(), says: "撒点盐，他会嫌咸吧？……咦，更香了？" },
			},
			voices: { girl: "animal", langwaipo: "monster" },
			lines: {
				1: ["langwaipo", "小猪，我三天没吃饭了！"],
				12: ["langwaipo", "这红薯……好吃得我想哭！"],
				13: ["girl", "我家还有一地窖！您吃素，我放心。"],
				14: ["girl", "现在给他刀叉？我又不傻！"],
				20: ["langwaipo", "苹果？我是狼，不是兔子！"],
				16: ["girl", "等、等等！我……我不好吃的！"],
				18: ["girl", "我的野餐篮！里面还有两样！"],
				19: ["girl", "给我撒盐？！那不是更香了吗！"],
				17: ["langwaipo", "正好！我口味重！"],
			},
		}),
	};
});
