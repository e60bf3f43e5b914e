import { Level4044 } from "../../game/subLevelCode4/Level4044";
import { cheer, eat, hop, laugh, nod, phone, rage, shiver, shock, sulk, talk, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, disc, dots, hang, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bathtub, board, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

/** Heats the water, or has been turned off. */
const heater = (shows: IconName) =>
	picture(
		`heater with ${shows}`,
		150,
		106,
		() =>
			box(0, 0, 150, 106, "#c9d3dc", 26) +
			box(0, 0, 150, 98, "#ffffff", 26) +
			disc(75, 50, 36, "#e3eef6") +
			hang(icon(shows, 56), 75, 49) +
			disc(128, 80, 7, "#8fa5b5"),
	);
const router = (isOn: boolean) =>
	picture(
		`router ${isOn}`,
		150,
		100,
		() =>
			line("M24 66V8M126 66V8", "#3d4452", 9) +
			box(0, 58, 150, 42, "#4b5568", 12) +
			dots(isOn ? "#7BF0A8" : "#F0464D", 6, [
				[28, 79],
				[54, 79],
				[80, 79],
			]),
	);
const tap = (isOpen: boolean) =>
	picture(
		`tap ${isOpen}`,
		130,
		160,
		() =>
			(isOpen ? line("M104 88V156", "#7cc8f2", 18) + line("M100 96V150", "#d5f1ff", 5) : "") +
			line("M6 52H76Q104 52 104 92", "#9fb0bd", 26) +
			line("M10 46H72", "#dfe8ee", 6) +
			box(46, 16, 12, 28, "#8195a3") +
			box(isOpen ? 22 : 42, 4, isOpen ? 60 : 20, 18, "#e0463f", 9),
	);
/** It hangs over the edge of the tub. */
const plug = picture(
	"plug on a chain",
	70,
	120,
	() =>
		line("M34 6V78", "#7d8b98", 5) +
		dots("#b9c5cf", 7, [
			[34, 10],
			[34, 26],
			[34, 42],
			[34, 58],
		]) +
		box(14, 74, 42, 20, "#2f3742", 7) +
		box(20, 90, 30, 22, "#4b5568", 6),
);

export default level(Level4044, () => ({
	row: {
		configId: 4044,
		levelName: "浴室歌神",
		title: "他在浴室唱了两小时！\n十个办法，请他出来",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4044, {
		place: bathroom({ only: [] }),
		things: (acts) => [
			twoLooks(
				"chuang",
				windowFrame({ width: 200, height: 190 }),
				windowFrame({ width: 200, height: 190, time: "night" }),
			).at(-230, 290),
			thing("ji", icon("rooster", 100)).at(-230, 250).hidden(),
			area("chuanghu", -230, 290, 200, 190),
			thing("reshuiqi", heater("fire")).at(25, 492),
			thing("xueren", heater("snowflake")).at(25, 492).hidden(),
			thing("", board({ width: 400 })).at(120, 428),
			twoLooks("wifi", router(true), router(false)).at(215, 482),
			twoLooks("pentou", tap(true), tap(false)).at(-305, -70),
			thing("huasa", icon("shower", 150)).at(-290, 112),
			person(
				"nanSpine",
				"man-curly-hair",
				{ clothes: "trunks", top: "sky" },
				{ ...acts("nanSpine"), idle: talk({ thing: icon("microphone") }), "4044_14": nod() },
			)
				.at(-120, -170)
				.scaled(1.05),
			twoLooks(
				"yugang",
				bathtub({ width: 430, height: 210 }),
				bathtub({ width: 430, height: 210, foam: false }),
			).at(-130, -190),
			thing("tielian", plug).at(40, -195),
			person(
				"nv1",
				"woman",
				{ clothes: "tshirt", top: "rosy" },
				{ ...acts("nv1"), idle: hop({ length: 0.5, face: "straining" }), "4044_15": rage() },
				{
					shuiyi: { clothes: "robe", top: "purple" },
					gun: { holds: icon("water-pistol", 140), holdsIn: "left" },
				},
			)
				.at(180, -290)
				.scaled(0.96),
		],
		tray: { columns: 5, cell: 104 },
		speaker: "nanSpine",
		items: {
			yashua: {
				look: "toothbrush",
				plays: eat,
				hint: "嘴里有东西，就唱不了吧？",
				says: "咕噜咕噜……刷牙版《大海》，更好听！",
			},
			zishuiqiang: {
				look: "water-pistol",
				plays: laugh({ thing: null }),
				hint: "有把枪，专门滋人",
				says: "哇！还有下雨的伴奏！",
			},
			reshuiqi: { by: "tap", plays: shiver(), hint: "把热的那个关掉", says: "冷冷冷！……咦，高音上去了！" },
			jianjiaoji: {
				look: "rooster",
				onto: "chuanghu",
				plays: cheer({ thing: null }),
				hint: "让窗外也热闹热闹",
				says: "窗外有人鼓掌！……哦，是在关窗。",
			},
			pentou: { by: "tap", plays: think(), hint: "浴缸边上，水还开着", says: "没水了？清唱！清唱才见功夫！" },
			tielian: {
				by: "tap",
				plays: shock(),
				hint: "先往窗口送只鸡，再拔浴缸的塞子",
				says: "我的大海！……流走了！",
			},
			huasa: { by: "tap", plays: laugh(), hint: "墙上的花洒会转", says: "哈哈哈！水从下面来了！痒！" },
			shuiyi: {
				look: "kimono",
				plays: sulk,
				hint: "让她也换身舒服的",
				says: [["nv1", "睡衣都换好了，天都黑了。"]],
			},
			shouji: {
				look: "telephone-receiver",
				plays: phone,
				hint: "换好睡衣，打个电话",
				says: [
					["nv1", "喂，楼下吗？你们也听见了？"],
					["nv1", "……他们说，想点一首歌。"],
				],
			},
			wifi: { by: "tap", plays: rage(), hint: "他的伴奏从哪儿来？", says: "伴奏呢？！谁动了我的网？！" },
		},
		voices: { nanSpine: "man", nv1: "woman" },
		lines: {
			1: ["nanSpine", "大海啊～～全是水～～～"],
			2: ["nv1", "两个小时了！我要上厕所！"],
			14: ["nanSpine", "好啦好啦，我出来了。"],
			15: ["nv1", "终于！！……你怎么又进去了？"],
			16: ["nv1", "衣服都湿了，先换一身。"],
			17: ["nanSpine", "别碰塞子！我盯着呢！"],
			18: effect("spray", "4044_shower"),
			19: ["nanSpine", "我忘了洗头。"],
		},
	}),
}));
