/*
 * Builds a song-guessing level: two singers on a theatre stage, ten songs to name, and lights
 * drawn for this stage. The drawings come first because the returned object uses them. That object
 * joins a table row and a card layout with what listening makes of the place, the singers, the
 * songs and the loose scenery.
 */
import { Level8014 } from "../../game/subLevelCode8/Level8014";
import { posing } from "../kit/figures";
import { glow } from "../kit/gradients";
import { floorOf, stage as theatre } from "../kit/places";
import { picture, shape } from "../kit/shapes";
import { level } from "../level";
import { listening } from "../scene/listening";
import { thing } from "../scene/thing";

/**
 * The glow of the spot reaches 212 from its middle at 215, so it ends 3 short of the border and is
 * not cut off square.
 */
export default level(Level8014, () => {
	/** So well do they sing that the light throws somebody else's shadow into it. */
	const spot = picture("spot of light", 430, 430, () => glow(215, 215, 212, 212, "#ffe9b0", 0.98, 0.8));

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

	// Each song gives three sound names, a name, a caption and an icon; only their order tells
	// them apart. The result of listening is spread last, so a row or card in it would replace the
	// one written here. One footlight picture serves both sides, at -322 and 322.
	return {
		row: {
			configId: 8014,
			levelName: "听歌识人",
			title: "模仿歌王大赛！\n按下播放，听听是谁的歌",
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
				[["star", "strings", "meow"], "屋顶歌后", "屋顶免费听", "cat-face"],
				[["happy", "reed", "bark"], "看门歌王", "生人勿近", "dog-face"],
				[["farmer", "reed", "cow"], "牛奶姐姐", "记得喝牛奶", "cow-face"],
				[["donkey", "marimba", "pig"], "五碗饭哥哥", "再来五碗", "pig-face"],
				[["waltz", "reed", "duck"], "扁嘴天后", "一摇一摆", "duck"],
				[["cancan", "box", "chicken"], "下蛋女高音", "唱完有早餐", "chicken"],
				[["gallop", "strings", "bee"], "采蜜合唱团", "歌声甜甜的", "honeybee"],
				[["fate", "strings", "roar"], "森林摇滚王", "没人敢走", "tiger-face"],
				[["lullaby", "box", "baby"], "不睡觉小天王", "全家陪着听", "baby"],
				[["farewell", "flute", "snore"], "一秒入睡爷爷", "呼……呼……", "old-man"],
			],
			{ says: "……本人怎么都来了？！", blames: "我有那么差吗？！" },
			// The boards reach up to those who sing.
			thing("", floorOf(theatre())).at(0, -485).scaled(1, 1.16),
			thing("", footlight).at(-322, -74),
			thing("", footlight).at(322, -74),
			thing("", spot).at(0, 246).scaled(0.8),
		),
	};
});
