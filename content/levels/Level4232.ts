import { Level4232 } from "../../game/subLevelCode4/Level4232";
import { cheer, eat, type HeadName, type Look, pull, shock, sweat, swim, walk, wave } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { sea } from "../kit/places";
import { at, box, disc, line, markup, oval, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { inTwoRows } from "../scene/queue";
import { bubble } from "../scene/stage";
import { group, thing } from "../scene/thing";

const STRANDED: readonly (readonly [head: HeadName, look: Look])[] = [
	["woman-pilot", { clothes: "uniform", top: "navy" }],
	["man-bald", { clothes: "trunks", top: "red" }],
	["woman-curly-hair", { clothes: "frock", top: "yellow" }],
	["man-student", { clothes: "shirt", top: "green" }],
	["old-woman", { clothes: "robe", top: "purple" }],
	["boy", { clothes: "trunks", top: "blue" }],
	["man-beard", { clothes: "sporty", top: "orange" }],
	["woman-blonde-hair", { clothes: "suit", top: "pink" }],
];

/** Somebody sits in it, or on it: it covers his legs. */
const around = (what: IconName, size: number) =>
	picture(`${what} around the legs`, size, size + 160, () => at(0, 160, markup(icon(what, size))));

/** What the island really is. */
const whale = picture(
	"whale below the sand",
	760,
	330,
	() =>
		oval(380, 170, 376, 158, "#4d7fb8") +
		oval(380, 246, 280, 78, "#cfe4f5") +
		[236, 524].map((x) => disc(x, 176, 28, "#ffffff") + disc(x + 4, 182, 14, "#26354a")).join("") +
		line("M320 226Q380 262 440 226", "#26354a", 9),
);

const pocket = picture(
	"pocket with a telephone",
	76,
	92,
	() =>
		at(10, 0, markup(icon("mobile-phone", 56))) +
		box(4, 36, 68, 54, "#e8608c", 10) +
		box(4, 36, 68, 10, "#c94873", 5),
);

/** The screen of the telephone, with the one service that comes this far. */
const screen = picture(
	"telephone with an app",
	190,
	300,
	() =>
		box(0, 0, 190, 300, "#33415c", 26) +
		box(12, 16, 166, 262, "#eaf6ff", 12) +
		box(40, 70, 110, 110, "#ffcf4a", 26) +
		at(53, 82, markup(icon("motor-scooter", 84))) +
		at(53, 186, markup(icon("backhand-index-pointing-up", 70))),
);

export default level(Level4232, () => ({
	row: {
		configId: 4232,
		levelName: "荒岛八个人",
		title: "小岛快被淹了！帮大家一个一个离开",
		time: 120,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	card: { at: [0, 20], width: 620 },
	...itemScene(Level4232, {
		place: sea({ only: [] }),
		things: (acts) => [
			group(
				"dao",
				thing("jing_yu", whale).at(0, -390).hidden(),
				thing(
					"",
					picture(
						"sand bank",
						760,
						280,
						() => oval(380, 140, 374, 132, "#f6dca0") + oval(380, 122, 340, 98, "#ffe9bd"),
					),
				).at(0, -205),
				thing("", icon("palm-tree", 360)).at(-270, 38).scaled(1, 1.13),
				thing("beibao", icon("backpack", 120)).at(-312, -205),
			),
			thing("yun", icon("cloud", 230)).at(-245, 200),
			inTwoRows(
				STRANDED.map(([head, look], i) =>
					person(`${i + 1}`, head, look, {
						...acts(""),
						idle: i % 2 ? sweat() : wave(),
						leaves: cheer(),
						fears: shock(),
						walks: walk(),
					}).scaled(0.66),
				),
				[245, -235],
				-66,
				105,
			),
			thing("koudai", pocket).at(272, -118).hidden(),
			thing("shouji", icon("mobile-phone", 120)).at(150, -90).hidden(),
			thing("dravo", screen).at(20, 40).hidden(),
			thing("paotui", icon("motor-scooter", 150)).at(95, -190).hidden(),
		],
		tray: { columns: 5 },
		onto: STRANDED.map((_, i) => `${i + 1}`),
		speaker: "1",
		bubbles: [bubble("1", 200, 160)],
		items: {
			beibao: { by: "up" },
			yun: { by: "left" },
			koudai: { by: "up" },
			shouji: { by: "tap" },
			dravo: { by: "tap" },
			qiqiu: { look: "balloon", hint: "抓紧线，别松手", says: "飞啦！……生日剩的气球，没白留！" },
			haiou: { look: "dove", hint: "它们天天飞去对岸", says: "麻烦抓稳！我不是鱼，不是鱼！" },
			hongshu: {
				look: "roasted-sweet-potato",
				at: [-270, -130],
				plays: eat,
				hint: "背包里有吃的，吃下去就有动力了",
				says: "吃了三斤！后面的人，请让一让——噗！",
			},
			luoxuanjiang: {
				look: "helicopter",
				plays: cheer({ look: { hat: icon("helicopter", 160) } }),
				hint: "会转的，戴在头上",
				says: "转起来了！晕，晕，晕……",
			},
			siwa: {
				look: "socks",
				plays: pull,
				hint: "很有弹性的，拴在树上",
				says: "拉紧，再拉紧……奶奶走啦！嗖——！",
			},
			youyongquan: {
				look: "ring-buoy",
				at: [-245, 188],
				plays: swim({ look: { wears: icon("ring-buoy", 210) } }),
				hint: "哪朵云挂在树上？后面藏着东西",
				says: "有鸭子的那种吗？没有？……好吧。",
			},
			canoe: {
				look: "canoe",
				plays: cheer({ look: { wears: around("canoe", 300) } }),
				hint: "有力气的人，自己来",
				says: "早有船，你们飞什么？！",
			},
			paotui: {
				by: "tap",
				plays: cheer({ look: { wears: around("motor-scooter", 230) } }),
				hint: "最后一位，兜里鼓鼓的",
				says: "喂，跑腿吗？取件：我。送到：家。",
			},
			qigan: { look: "pirate-flag", says: "插面旗求救！……船怎么全吓跑了？！" },
			youyongquanLose: { look: "doughnut", says: "这游泳圈好甜……哎呀，咬掉一口，漏了！" },
		},
		voices: { "1": "woman" },
		cast: {
			"1": { 1: "woman", 2: "man", 3: "woman", 4: "man", 5: "oldWoman", 6: "boy", 7: "man", 8: "woman" },
		},
		lines: {
			1: ["1", "水又涨了！大家别慌，排好队！"],
			11: ["", "人都走了。小岛松了口气：总算能翻个身了！"],
			16: ["1", "就剩我了……咦，我兜里有什么？"],
			12: effect("wind", "4232_gas"),
			13: effect("wind", "4232_turns"),
			14: effect("spring", "4232_shot"),
		},
	}),
}));
