import { Level4016 } from "../../game/subLevelCode4/Level4016";
import {
	ail,
	dance,
	drink,
	eat,
	give,
	type HeadName,
	type Look,
	laugh,
	phone,
	run,
	shock,
	talk,
	walk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { effect } from "../kit/sounds";
import { board, curtain, door, table, television, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { queue } from "../scene/queue";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

const MEN: readonly (readonly [HeadName, Look])[] = [
	["man-bald", { clothes: "suit", top: "navy" }],
	["man-beard", { top: "green" }],
	["old-man", { clothes: "tunic", top: "grey" }],
	["man-curly-hair", { clothes: "suit", top: "purple" }],
	["man-white-hair", { top: "orange" }],
	["man-student", { top: "sky" }],
	["man-wearing-turban", { clothes: "robe", top: "teal" }],
	["man-construction-worker", { clothes: "overalls", top: "yellow" }],
	["man-red-hair", { clothes: "sporty", top: "red" }],
	["man", { clothes: "uniform", top: "white" }],
];
const paper = icon("page-with-curl", 92);
const wide = { width: 150, height: 170 };

export default level(Level4016, () => ({
	row: {
		configId: 4016,
		levelName: "拒绝劝酒",
		title: "十个人排队来敬酒！\n帮她一个个挡回去",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4016, {
		place: room({ wall: "#f9d3b8", floor: "#c98a62" }),
		things: () => [
			twoLooks(
				"tv",
				television({ width: 220, height: 160 }),
				television({ width: 220, height: 160, on: true }),
			).at(-250, 400),
			area("tvRect", -250, 400, 220, 160),
			twoLooks(
				"window",
				windowFrame(wide),
				curtain({ width: 190, height: 200, color: "#9bd4e8", open: true }),
			).at(-20, 390),
			twoLooks("door", door({ width: 170, height: 330 }), door({ width: 170, height: 330, open: true })).at(
				-275,
				40,
			),
			area("doorRect", -300, 120, 130, 150),
			thing("yinXiangRect", icon("radio", 130)).at(290, 410),
			thing("", board({ width: 210, height: 24 })).at(290, 345),
			queue(
				"man",
				MEN.map(([head, look]) => [head, { ...look, holds: icon("beer-mug", 110) }] as const),
				{
					at: [10, -235],
					step: [37, 18],
					size: 0.72,
					motions: { "4016_2": shock, "4016_7": laugh, dances: dance, goes: run, walks: walk },
				},
			),
			area("man", 10, 60, 20, 20),
			person(
				"girl",
				"woman-curly-hair",
				{ clothes: "gown", top: "red", hair: "brown" },
				{
					phones: phone,
					drinks: drink,
					ails: ail,
					breathes: talk,
					shows: give({ thing: paper }),
					eats: eat({ thing: icon("chopsticks", 90) }),
					shock,
				},
			)
				.at(-180, -262)
				.scaled(0.85),
			person(
				"laoban",
				"man-cook",
				{ clothes: "apron", top: "white", holds: icon("receipt", 120) },
				{ idle: wave },
			)
				.at(150, -262)
				.scaled(0.85)
				.hidden(),
			thing("smell", icon("dashing-away", 110)).at(-110, -250).hidden(),
			thing("", table({ width: 560, height: 170, cloth: "#e8505b" })).at(-60, -440),
			thing("phone", icon("mobile-phone", 84)).at(-290, -350),
			thing("siwa", icon("socks", 84)).at(250, -400),
			twoLooks("bao", icon("handbag", 110), icon("shopping-bags", 110)).at(325, -490),
		],
		onto: "girl",
		speaker: "girl",
		items: {
			phone: { by: "tap", hint: "桌上的手机响了", says: "妈打来视频了，谁跟她解释？" },
			tvRect: {
				by: "tap",
				hint: "看看电视里在说什么",
				says: [
					["", "新闻：劝人喝酒，出事全桌赔钱！"],
					["man", "我……我突然想喝茶。"],
				],
			},
			doorRect: {
				by: "tap",
				hint: "门外是谁在等？",
				says: [
					["girl", "代驾到了，只剩一个座位！"],
					["man", "我的！我先走！"],
				],
			},
			shui: {
				look: "glass-of-milk",
				at: [-190, -350],
				hint: "白的也分好几种",
				says: "你要喝白的？我这杯也是白的！",
			},
			ya: { look: "tooth", at: [-90, -350], hint: "嘴里少了一样东西", says: "刚拔的牙，热乎的，你看看？" },
			window: { by: "right", hint: "屋里太闷，把窗帘往右拉", says: [["man", "好大的风……我的假发！"]] },
			suan: {
				look: "garlic",
				at: [10, -350],
				hint: "吃完它，没人敢靠近",
				says: [
					["girl", "我刚吃了十瓣蒜。来，干——杯——"],
					["man", "呕……你随意，我告辞！"],
				],
			},
			siwa: { by: "right", hint: "鞋里闷了一天的，往右一甩", says: [["man", "什么味？！……酒都醒了！"]] },
			yinXiangRect: { by: "tap", hint: "架子上的收音机", says: [["", "现在开始做第八套广播体操！"]] },
			zhi: { look: paper, at: [325, -480], hint: "往上打开她的包", says: "酒精过敏证明，一式十份！" },
			bao: { by: "up" },
		},
		voices: { girl: "woman", man: "man", laoban: "man" },
		lines: {
			1: ["man", "感情深，一口闷！后面还有九位！"],
			2: ["girl", "我只是来吃红烧肉的……"],
			17: ["girl", "都走啦！一整桌菜，全是我的！"],
			18: ["laoban", "他们说，这顿您买单。"],
			20: effect("wind", "4016_14"),
			21: effect("whistle", "4016_11"),
		},
	}),
}));
