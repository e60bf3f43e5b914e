import { Level8017 } from "../../game/subLevelCode8/Level8017";
import { breathe, dance, laugh, nod, shock, sleep, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, carpet } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { thing } from "../scene/thing";

/** Covers his legs. */
const quilt = picture(
	"quilt",
	300,
	120,
	() =>
		box(0, 6, 300, 114, "#7d9fe0", 22) +
		box(0, 0, 300, 40, "#cfe0ff", 18) +
		times(4, (i) => disc(50 + i * 68, 78, 13, "#ffd98a")),
);

export default level(Level8017, () => ({
	row: {
		configId: 8017,
		levelName: "睡前十问",
		title: "孩子不肯睡！\n回答得越无聊越好",
		time: 0,
		tipType: "E",
	},
	thumb: cover("sleeping-face", { beside: "open-book" }),
	...replyScene(Level8017, {
		place: bedroom({ time: "night", only: ["window", "curtain", "picture"] }),
		things: [
			thing("", carpet({ width: 760, height: 150, color: "#8f7fc0" })).at(0, -190),
			thing("", bed({ width: 470, height: 290, blanket: "#8fb0ea" })).at(150, -85),
			person(
				"hai",
				"boy",
				{ clothes: "tshirt", top: "mint", pattern: "dots", build: "small", pose: "sits" },
				{
					idle: breathe,
					say: talk,
					nods: nod({ length: 1 }),
					idle2: laugh,
					"8017_31": sleep,
					"8017_32": dance({ speed: 1.6 }),
				},
				{ tired: { face: "tired" }, sleepy: { face: "calm" }, awake: { face: "sly" } },
			)
				.at(190, -140)
				.scaled(1.2),
			thing("", quilt).at(205, -85),
			person(
				"nan",
				"man-beard",
				{ clothes: "shirt", top: "purple", pattern: "stripes", pose: "sits", holds: icon("open-book", 110) },
				{
					idle: breathe,
					say: talk({ thing: icon("open-book", 110) }),
					nods: nod({ length: 1 }),
					"8017_31": sleep,
					shocked: shock,
				},
				{ tired: { face: "tired" }, sleepy: { face: "calm" } },
			)
				.at(-205, -215)
				.scaled(1.1),
		],
		voices: { nan: "man", hai: "boy" },
		asks: "hai",
		replies: "nan",
		rounds: [
			{
				ask: "爸爸，月亮为什么老跟着我？",
				replies: [
					["你欠它钱", "你是不是欠它钱？快跑！"],
					["它也要回家睡觉", "它也要回家睡觉呀，顺路。"],
					["走，我们去追它", "它跟你？走！我们去追它！"],
				],
				hint: "哪一句里有“睡觉”？",
			},
			{
				ask: "恐龙真的都没有了吗？",
				replies: [
					["它们睡着了", "它们睡着了，睡得特别特别久……"],
					["床底下还有一只", "没有了……除了床底下那只。"],
					["我学一个！嗷呜", "我学一个给你看！嗷呜——！"],
				],
				hint: "别让他兴奋起来",
			},
			{
				ask: "小羊为什么要跳栏杆？",
				replies: [
					["后面有大灰狼", "因为后面有大灰狼！快跳啊！"],
					["它要拿金牌", "要拿金牌！加油！加油！"],
					["你来数数看", "你来数数看。一只……两只……"],
				],
				hint: "睡不着的人，都在数什么？",
			},
			{
				ask: "那……大海有多深？",
				replies: [
					["一米，又一米……", "一米……又一米……又一米……"],
					["能藏一百只海怪", "深得能藏一百只海怪！"],
					["现在就去量", "走！穿鞋！现在就去量！"],
				],
				hint: "说得慢一点，长一点",
			},
			{
				ask: "我想喝水。",
				replies: [
					["就一小口", "就一小口。水也要睡觉了。"],
					["喝汽水吧", "来瓶汽水！咕嘟咕嘟，还冒泡！"],
					["比赛谁喝得多", "比赛！看谁先跑厕所！"],
				],
				hint: "喝多了，半夜还得起来",
			},
			{
				ask: "外面有什么声音？",
				replies: [
					["是冰淇淋车", "是冰淇淋车！……糟了，我说出来了。"],
					["是外星人停车", "是外星人，他们找不到车位！"],
					["是钟，滴答滴答", "是钟。滴答……滴答……滴……"],
				],
				hint: "最没意思的声音是哪个？",
			},
			{
				ask: "爸爸小时候……也睡不着吗？",
				replies: [
					["我半夜去偷西瓜", "我半夜去偷西瓜，狗追了三里地！"],
					["奶奶给我念说明书", "睡不着，奶奶就给我念说明书。"],
					["我从来不睡觉", "我从来不睡，你看我的黑眼圈！"],
				],
				hint: "世界上最催眠的书",
			},
			{
				ask: "说明书……怎么念……",
				replies: [
					["第一条，本产品……", "第一条，本产品……是一台……洗衣机……"],
					["唱着念！动次打次", "动次打次！洗衣机！动次打次！"],
					["我演给你看", "我演给你看！轰隆隆——转起来！"],
				],
				hint: "老老实实，从第一条念起",
			},
			{
				ask: "第二条……呢……",
				replies: [
					["跟第一条……一样", "第二条……跟第一条……一样……"],
					["枕头大战！", "第二条！枕头大战，现在开始！"],
					["机器会爆炸", "第二条，小心！会爆炸！砰！"],
				],
				hint: "他快睡着了，别来新鲜的",
			},
			{
				ask: "爸爸……你爱……我……吗……",
				replies: [
					["爱……睡吧……", "爱……最爱……闭着眼睛的你……"],
					["爱！举高高！", "爱！来，举高高！飞喽——！"],
					["让我想一想", "等我列个表，给你讲一个钟头。"],
				],
				hint: "轻轻地说一个字就够了",
			},
		],
		lines: {
			41: ["hai", "嘘……爸爸终于睡着了。开始玩！"],
			42: ["hai", "我不困啦！再讲一百个！"],
			1001: effect("snore", "8017_snore"),
		},
	}),
}));
