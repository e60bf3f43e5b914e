import { Level8014 } from "../../game/subLevelCode8/Level8014";
import { posing } from "../kit/figures";
import { glow } from "../kit/gradients";
import { stage as theatre } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { listening } from "../scene/listening";
import { thing } from "../scene/thing";

export default level(Level8014, () => {
	/** So well do they do it that the light throws somebody else's shadow. */
	const shadow = picture(
		"shadow of a cat",
		430,
		430,
		() =>
			glow(215, 215, 212, 212, "#ffe9b0", 0.98, 0.8) +
			shape(
				"M84 236Q70 176 86 66Q92 54 104 64L164 122Q215 108 266 122L326 64Q338 54 344 66Q360 176 346 236Q344 352 215 356T84 236z",
				"#4b3158",
			) +
			shape("M134 214Q160 188 186 218Q158 232 134 214zM244 218Q270 188 296 214Q272 232 244 218z", "#ffe9b0") +
			shape("M202 244H228L215 258z", "#ffe9b0") +
			shape("M178 276Q215 262 252 276Q254 326 215 330T178 276z", "#ffe9b0") +
			shape("M188 277l8 18l9 -21zM242 277l-8 18l-9 -21z", "#4b3158") +
			line("M102 250L30 234M102 270L32 282M328 250L400 234M328 270L398 282", "#4b3158", 6),
	);

	/** It stands at the edge of the stage and shines up at them. */
	const footlight = picture(
		"footlight",
		110,
		84,
		() =>
			glow(55, 30, 54, 30, "#fff0b0", 0.9, 0.4) +
			shape("M18 36Q55 14 92 36L84 76H26z", "#3d3350") +
			shape("M24 36Q55 20 86 36Q55 50 24 36z", "#ffe9a0"),
	);

	return {
		row: {
			configId: 8014,
			levelName: "口技大赛",
			title: "口技大赛开始了！\n按下播放，听听他们在学谁",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [0, 312], width: 750, without: ["errorPill", "play"] },
		...listening(
			Level8014,
			theatre(),
			[
				[
					"boy",
					{ clothes: "suit" },
					posing(
						{ handL: [112, 170], handR: [70, 138], lean: 5, head: 4 },
						{ face: "alarmed", watches: "right" },
					),
				],
				[
					"girl",
					{ clothes: "gown", top: "yellow" },
					posing(
						{ handL: [116, 168], handR: [70, 138], lean: 12, head: 10, crouch: 14 },
						{ face: "angry", watches: "left" },
					),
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
			thing("", footlight).at(-322, -74),
			thing("", footlight).at(322, -74),
			thing("", shadow).at(0, 246).scaled(0.8),
		),
	};
});
