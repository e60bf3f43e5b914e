import { Level8049 } from "../../game/subLevelCode8/Level8049";
import { breathe, cheer, dance, rage, run, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, markup, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fridge } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";

/** Two or more things that make one picture. */
const together = (...what: readonly IconName[]) => {
	const [big, ...small] = what;
	const side = small.length > 1 ? 200 / small.length : 116;
	return picture(
		what.join(" and "),
		200,
		200,
		() =>
			at(small.length > 1 ? 40 : 0, 0, markup(icon(big, small.length > 1 ? 120 : 140))) +
			small
				.map((one, i) =>
					at(small.length > 1 ? i * side : 84, small.length > 1 ? 104 : 84, markup(icon(one, side))),
				)
				.join(""),
	);
};
/** The sayings that they have found light up above the screen. */
const shown = [
	together("cow", "violin"),
	together("snake", "running-shoe"),
	together("fox", "tiger-face"),
	together("deciduous-tree", "rabbit"),
	together("rooster", "dog"),
	together("hear-no-evil-monkey", "bell"),
	together("tiger-face", "snake"),
	together("bow-and-arrow", "eagle", "eagle"),
];
const lamps = picture("lamps", 730, 92, () => times(8, (i) => box(i * 88 + 14, 4, 84, 84, "#7f86e0", 14)));
const host = (text: string) => [["nv", text]] as const;

export default level(Level8049, () => ({
	row: {
		configId: 8049,
		levelName: "看图找成语",
		title: "老两口上电视！\n哪张图，画的是这个成语？",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, 70], width: 700, appears: ["prize"] },
	...selectScene(Level8049, {
		place: studio({ only: ["screen"] }),
		things: (acts) => [
			thing("", lamps).at(0, 500),
			shown.map((look, i) =>
				thing(`got${i + 1}`, look)
					.scaled(0.4)
					.at(i * 88 - 308, 500)
					.hidden(),
			),
			thing("prize", fridge({ width: 190, height: 400 }))
				.at(0, 50)
				.hidden(),
			animal(
				"runaway",
				fridge({ width: 190, height: 400 }),
				{ legs: "#e0323c", marks: false },
				{ idle: run, talk: run },
			)
				.at(0, -175)
				.scaled(0.9)
				.hidden(),
			person("nan", "old-man", { clothes: "suit", top: "brown" }, { ...acts("nan"), idle3: cheer })
				.at(-190, -160)
				.scaled(0.98),
			person(
				"nv",
				"old-woman",
				{ clothes: "tunic", top: "purple", pattern: "flowers" },
				{ idle: breathe, say: talk, ...listening, idle3: dance, idle1: rage },
			)
				.at(190, -160)
				.scaled(0.98),
		],
		questions: [
			{
				asks: host("对牛弹琴！老头子，是哪张？"),
				choices: [
					{ look: together("cow", "soccer-ball"), says: "对牛……射门！" },
					{ look: together("cow", "bubble-tea"), says: "请牛喝奶茶！" },
					{ look: together("cow", "violin"), says: "对牛弹琴！牛听哭了。" },
					{ look: together("cow", "razor"), says: "给牛刮胡子！" },
				],
			},
			{
				asks: host("画蛇添足！蛇多了什么？"),
				choices: [
					{ look: together("snake", "top-hat"), says: "画蛇……添帽！" },
					{ look: together("snake", "running-shoe"), says: "添足！还差一百只鞋。" },
					{ look: together("snake", "glasses"), says: "它又不近视！" },
					{ look: together("snake", "scarf"), says: "蛇戴围巾，全身都得戴！" },
				],
			},
			{
				asks: host("狐假虎威！狐狸带着谁？"),
				choices: [
					{ look: together("fox", "poultry-leg"), says: "这叫狐狸吃饭！" },
					{ look: together("fox", "tiger-face"), says: "狐假虎威！就像我带着你。" },
					{ look: together("fox", "rabbit-face"), says: "兔子带着它，谁怕呀？" },
					{ look: together("fox", "grapes"), says: "葡萄是酸的，那是另一个！" },
				],
			},
			{
				asks: host("守株待兔！树下等谁呢？"),
				choices: [
					{ look: together("deciduous-tree", "rabbit"), says: "兔子！咚！又撞上一只！" },
					{ look: together("deciduous-tree", "turtle"), says: "等乌龟？等到明年！" },
					{ look: together("deciduous-tree", "pizza"), says: "守株待……外卖！" },
					{ look: together("deciduous-tree", "bear"), says: "等到熊了！快上树！" },
				],
			},
			{
				asks: host("鸡飞狗跳！哪张最热闹？"),
				choices: [
					{ look: together("rooster", "dog"), says: "鸡飞狗跳！咱家每天都这样。" },
					{ look: together("rooster", "egg"), says: "公鸡：不是我下的！" },
					{ look: together("fish", "dog"), says: "鱼飞狗跳？谁扔的鱼？" },
					{ look: together("rooster", "worm"), says: "早起的鸡儿有虫吃！狗还没起呢。" },
				],
			},
			{
				asks: host("掩耳盗铃！捂着哪儿呢？"),
				choices: [
					{ look: together("see-no-evil-monkey", "bell"), says: "捂眼睛，那叫捉迷藏！" },
					{ look: together("hear-no-evil-monkey", "bell"), says: "捂耳朵！啊？你说什么？" },
					{ look: together("speak-no-evil-monkey", "bell"), says: "捂嘴，是怕笑出声！" },
					{ look: together("monkey-face", "alarm-clock"), says: "偷闹钟？白送都没人要！" },
				],
			},
			{
				asks: host("虎头蛇尾！谁的头，谁的尾？"),
				choices: [
					{ look: together("cat-face", "snake"), says: "猫头蛇尾？差一点！" },
					{ look: together("tiger-face", "rabbit"), says: "虎头兔尾，还挺可爱！" },
					{ look: together("snake", "tiger-face"), says: "蛇头虎尾，反了！" },
					{ look: together("tiger-face", "snake"), says: "虎头蛇尾！像你减肥。" },
				],
			},
			{
				asks: host("最后一题！一箭双雕！数清楚！"),
				choices: [
					{ look: together("bow-and-arrow", "eagle"), says: "一箭一只，那叫打鸟！" },
					{ look: together("bow-and-arrow", "eagle", "eagle"), says: "两只！跟咱俩一样，一对！" },
					{ look: together("bow-and-arrow", "duck", "duck"), says: "那是一箭双鸭！" },
					{ look: together("bow-and-arrow", "eagle", "eagle", "eagle"), says: "三只？箭都不够长！" },
				],
			},
		],
		voices: { nan: "oldMan", nv: "oldWoman" },
		lines: {
			9: ["nv", "答对八题，电冰箱抱回家！"],
			10: ["nv", "全对！老头子，你抱得动吗？"],
			43: effect("no", "8049_wrong"),
			44: ["nv", "错了！冰箱长腿跑了！"],
		},
	}),
}));
