import { Sprite } from "../../engine";
import { Level4001 } from "../../game/subLevelCode4/Level4001";
import { adore, cheer, dance, shake, sulk, vanish, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { at, markup, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door } from "../kit/things";
import { cover } from "../kit/thumbs";
import { panel } from "../kit/ui";
import { level } from "../level";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { items } from "../scene/stage";
import { tell } from "../scene/steps";
import { Thing, thing } from "../scene/thing";
import { accepts, item } from "../scene/toolkit";

const taken = [tell(Level4001, "TriggerCall")];
const slices = picture("cucumber slices", 150, 150, () =>
	times(2, (i) => at(12 + i * 66, 80, markup(icon("green-circle", 60)))),
);
/** What is left of the carrot: its leaves. */
const leaves = icon("herb", 140);

export default level(Level4001, () => ({
	row: {
		configId: 4001,
		levelName: "千年萝卜精",
		title: "萝卜修炼三千年，今天相亲！把他变帅",
		time: 180,
		tipType: "E",
		lists: ["变身改造"],
	},
	thumb: cover("carrot", { beside: "sunglasses" }),
	...selectScene(Level4001, {
		place: temple(),
		things: () => [
			person(
				"nv",
				"princess",
				{ clothes: "gown", top: "pink" },
				{ idle4001_20: sulk({ face: "shocked" }), idle4001_21: adore() },
			)
				.at(215, -130)
				.scaled(0.9),
			thing("door", door({ width: 260, height: 460 })).at(215, 60),
			accepts(
				moving("zhubaobao", icon("carrot", 280), {
					idle: shake({ length: 2 }),
					hatches: vanish({ length: 1 }),
				}).at(-130, -250),
				"wuyun",
				taken,
			),
			accepts(
				accepts(
					person(
						"nan",
						"man-bald",
						{ clothes: "tunic", top: "orange", skin: "yellow", hat: leaves },
						{
							idle2: wave(),
							turns: cheer({ length: 1.2 }),
							idle3: dance({ look: { clothes: "suit", top: "black" } }),
						},
						{
							"4fa": { head: "man-curly-hair", hat: undefined },
							"5fa": { hat: icon("cactus", 150) },
							"6fa": { hat: undefined },
							"7tou": { face: "crying" },
							"8tou": { face: "shy" },
							"9tou": { face: "winking" },
							"10guangze": { trim: "gold", top: "yellow" },
							"11body": { clothes: "shirt" },
							"12hongdian": { pattern: "dots", top: "red" },
							"13daoshang": { wears: icon("adhesive-bandage", 90) },
							"14huanggua": { trim: "green" },
							"15xueban": { face: "tearful" },
							"17shengzi": { clothes: "robe" },
							"17body": { wears: icon("safety-vest", 120) },
							"18body": { wears: icon("flexed-biceps", 100), face: "happy" },
						},
					)
						.at(-130, -250)
						.scaled(0.7)
						.hidden(),
					"xiuwei",
					taken,
				),
				"yifu",
				taken,
			),
			items([
				item("wuyun", "cloud-with-rain"),
				item("xiuwei", "scroll").hidden(),
				item("yifu", "necktie").hidden(),
			]),
			thing("chosen", panel(300, 300))
				.at(0, 200)
				.above(17)
				.holding(new Thing("img").size(200, 200).with(Sprite, { fixedSize: true }))
				.hidden(),
		],
		speaker: "nan",
		hints: [
			"萝卜渴了三千年，给它一场雨",
			"三千年的功力，都写在卷轴里",
			"头上长的是叶子，叶子要浇水",
			"男子汉的脸，要有棱有角",
			"还在长身体，每天一杯",
			"亲戚也能帮忙美容，切成片",
			"胆子小，就缺一口酒",
			"相亲要穿正式一点",
		],
		questions: [
			{
				choices: [
					{ look: "potable-water", says: [["nan", "浇浇水……头发长出来了！还是卷的！"]] },
					{ look: "cactus", says: [["nan", "怎么长出仙人掌了？扎手！"]] },
					{ look: "razor", says: [["nan", "光了……三千年的叶子啊！"]] },
				],
			},
			{
				choices: [
					{ look: "droplet", says: [["nan", "滴多了！我停不下来了！呜——"]] },
					{ look: "cloud", says: [["nan", "白了！……像萝卜发了霉。"]] },
					{ look: "boxing-glove", says: [["nan", "咚！……咦，打出双眼皮了？"]] },
				],
			},
			{
				choices: [
					{ look: "lotion-bottle", says: [["nan", "亮得反光，她会看不清我。"]] },
					{ look: "glass-of-milk", says: [["nan", "哎？天花板怎么低了？"]] },
					{ look: "soap", says: [["nan", "漂红了！我成了糖葫芦！"]] },
				],
			},
			{
				choices: [
					{ look: "kitchen-knife", says: [["nan", "拿走！萝卜最怕这个！"]] },
					{ look: slices, says: [["nan", "黄瓜表哥，对不起了……真水灵！"]] },
					{ look: "scissors", says: [["nan", "哎哟！那是我的根！"]] },
				],
			},
			{
				choices: [
					{ look: "knot", says: [["nan", "勒出腰了……也勒出萝卜汁了。"]] },
					{ look: "safety-vest", says: [["nan", "这件会发光，是修马路的。"]] },
					{ look: "sake", says: [["nan", "嗝！胆子大了，胸也挺了！"]] },
				],
			},
		],
		voices: { nv: "woman", nan: "man" },
		lines: {
			1: ["", "地里有根萝卜，修炼了三千年，就差一场雨。"],
			2: ["", "今天它要相亲！对象在门后等着。"],
			3: ["nan", "我成精啦！……怎么这么矮？"],
			4: ["nan", "三千年的功力，长！"],
			5: ["nan", "好，现在把我打扮帅一点！"],
			6: ["nan", "头发有了！吹口气，还会飘。"],
			7: ["nan", "这张脸，谁还认得出是萝卜！"],
			8: ["nan", "一米八！土里的不算。"],
			9: ["nan", "皮肤能掐出水。别真掐。"],
			10: ["nan", "我准备好了！衣服呢？"],
			11: ["nv", "你……头上怎么有泥？"],
			12: ["nan", "早知道，就不出土了……"],
			13: ["nan", "其实……我是一根萝卜。"],
			14: ["nv", "太好了！我是兔子精。"],
			15: ["nan", "穿上西装！开门吧！"],
			16: ["nv", "哇！好……好香的小伙子！"],
			101: effect("thunder", "4001_rain"),
		},
	}),
}));
