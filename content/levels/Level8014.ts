import { Level8014 } from "../../game/subLevelCode8/Level8014";
import { posing } from "../kit/figures";
import { glow } from "../kit/gradients";
import { stage as theatre } from "../kit/places";
import { line, type Markup, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { listening } from "../scene/listening";
import { thing } from "../scene/thing";

/** Whose shadow the light throws on the curtain behind them: their own head, with what they are about to be. */
const shadowWith = (name: string, ears: Markup) =>
	picture(
		`shadow with ${name}`,
		320,
		330,
		() =>
			glow(160, 165, 158, 162, "#ffe9b0", 0.95, 0.72) +
			ears +
			shape("M62 206Q58 118 160 116T258 206Q258 300 160 300T62 206z", "#5a3d63"),
	);
const rabbit = shadowWith(
	"a rabbit's ears",
	line("M122 150Q98 88 108 42M196 150Q222 92 212 42", "#5a3d63", 42),
);
const deer = shadowWith(
	"antlers",
	line(
		"M124 140Q118 96 84 66L76 30M104 84L122 44M88 68L54 62M196 140Q202 96 236 66L244 30M216 84L198 44M232 68L266 62",
		"#5a3d63",
		15,
	),
);

export default level(Level8014, () => ({
	row: {
		configId: 8014,
		levelName: "口技大赛",
		title: "口技大赛开始了！\n按下播放，听听他们在学谁",
		time: 0,
		tipType: "E",
	},
	card: { at: [0, 312], width: 750, without: ["errorPill", "play"] },
	...listening(
		Level8014,
		theatre(),
		[
			[
				"boy",
				{ clothes: "suit" },
				posing({ handL: [112, 170], handR: [70, 138], lean: -5, head: -6 }, { face: "stuffed" }),
			],
			[
				"girl",
				{ clothes: "gown", top: "yellow" },
				posing({ handL: [70, 138], handR: [112, 200], lean: 5, head: 6 }, { face: "alarmed" }),
			],
		],
		[
			["meow", "喵——", "铲屎官的主子", "谁在家里当老板，还不用上班？", "cat-face"],
			["bark", "汪！汪汪！", "看门的阿旺", "陌生人一来，他就开会", "dog-face"],
			["cow", "哞——", "牛奶姐姐", "你早上喝的那杯，是她送的", "cow-face"],
			["pig", "哼哼，哼哼", "五碗饭哥哥", "吃完就睡，睡醒又吃", "pig-face"],
			["duck", "嘎！嘎嘎！", "扁嘴天后", "她走路一摇一摆，嘴巴又扁又平", "duck"],
			["chicken", "咯咯哒！", "下蛋小能手", "每天早上，送你一个圆圆的早餐", "chicken"],
			["bee", "嗡嗡嗡……", "采蜜小分队", "天天逛花园，从来不买花", "honeybee"],
			["roar", "嗷——呜！", "森林大王", "他一开口，全森林都安静了", "tiger-face"],
			["baby", "哇——哇——", "半夜不睡宝宝", "全家都是他的闹钟受害者", "baby"],
			["snore", "呼……噜……", "一秒入睡爷爷", "话还没说完，他已经睡着了", "old-man"],
		],
		{ says: "……本人怎么都来了？！", blames: "我有那么差吗？！" },
		thing("", rabbit).at(-222, 300),
		thing("", deer).at(222, 300),
	),
}));
