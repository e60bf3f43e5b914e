import { Level4232 } from "../../game/subLevelCode4/Level4232";
import { cheer, type HeadName, type Look, shock, sweat, walk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { sea } from "../kit/places";
import { oval, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { inTwoRows } from "../scene/queue";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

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

export default level(Level4232, () => ({
	row: {
		configId: 4232,
		levelName: "荒岛八个人",
		title: "小岛快被淹了！帮大家一个一个离开",
		time: 120,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4232, {
		place: sea({ only: [] }),
		things: (acts) => [
			thing(
				"",
				picture(
					"sand bank",
					760,
					280,
					() => oval(380, 140, 374, 132, "#f6dca0") + oval(380, 122, 340, 98, "#ffe9bd"),
				),
			).at(0, -205),
			thing("", icon("palm-tree", 360)).at(-270, 90),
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
				-72,
				105,
			),
		],
		tray: { columns: 5 },
		onto: STRANDED.map((_, i) => `${i + 1}`),
		speaker: "1",
		bubbles: [bubble("1", 200, 160)],
		items: {
			qiqiu: { look: "balloon", hint: "抓紧线，别松手", says: "飞啦！……生日剩的气球，没白留！" },
			haiou: { look: "bird", hint: "它们天天飞去对岸", says: "麻烦抓稳！我不是鱼，不是鱼！" },
			hongshu: {
				look: "roasted-sweet-potato",
				hint: "吃下去，就有动力了",
				says: "吃了三斤！后面的人，请让一让——噗！",
			},
			luoxuanjiang: { look: "helicopter", hint: "会转的，戴在头上", says: "转起来了！晕，晕，晕……" },
			siwa: { look: "socks", hint: "很有弹性的，拴在树上", says: "拉紧，再拉紧……奶奶走啦！嗖——！" },
			youyongquan: { look: "ring-buoy", hint: "小朋友游泳都带着它", says: "有鸭子的那种吗？没有？……好吧。" },
			chuanjiang: { look: "canoe", hint: "有力气的人，自己来", says: "早有船，你们飞什么？！" },
			paotui: {
				look: "motor-scooter",
				at: [265, -212],
				hint: "最后一位，一直在打电话",
				says: "喂，跑腿吗？取件：我。送到：家。",
			},
			qigan: { look: "pirate-flag", says: "插面旗求救！……来的怎么是海盗？！" },
			youyongquanLose: { look: "doughnut", says: "这游泳圈好甜……哎呀，咬掉一口，漏了！" },
		},
		voices: { "1": "woman" },
		lines: {
			1: ["1", "水又涨了！大家别慌，排好队！"],
			11: ["", "人都走了。小岛松了口气，浮起来了。"],
			12: effect("wind", "4232_gas"),
			13: effect("wind", "4232_turns"),
			14: effect("spring", "4232_shot"),
		},
	}),
}));
