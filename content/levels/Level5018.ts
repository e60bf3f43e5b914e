import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, posing, shakeHead } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, disc, faint, hang, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import {
	bench,
	curledCat,
	drone,
	foamClog,
	lamp,
	smartSpeaker,
	sweeper,
	tablet,
	thermometerGun,
	tub,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/** Lies over the feet, with a ring where somebody's legs go in. */
const water = picture(
	"water",
	470,
	72,
	() =>
		faint(0.9, oval(235, 36, 235, 36, "#7fc8ea")) +
		faint(0.7, line([55, 189, 307, 423].map((x) => `M${x - 42} 24a42 11 0 0 0 84 0`).join(""), "#e4f6ff", 4)),
);

/** She holds the massage gun to his shoulder. */
const kneads = posing({ handL: [96, 112], handR: [70, 40] }, { face: "happy", carries: true });

const mother = folk(
	"woman",
	-56,
	-226,
	{ clothes: "frock", top: "pink", shoes: "none", pose: "sits" },
	kneads,
	kneads,
).scaled(0.84);

/** She measures everybody, not only the water. */
const aims = posing({ handL: [108, 90], handR: [64, 30], lean: 4 }, { watches: "left", carries: true });

/** It warms the feet by itself, and says how warm. */
const footBath = picture("foot bath", 130, 92, () =>
	[
		shape("M6 22H124L112 90H18z", "#f4f7fa"),
		oval(65, 22, 59, 16, "#b9c5cf"),
		oval(65, 23, 51, 11, "#7fd3f2"),
		box(36, 48, 58, 28, "#232a36", 6),
		line("M46 54V62H54M54 54V70M63 54H73V62H63V70H73M82 54h3", "#ff6b4a", 3.5),
	].join(""),
);

/** Hammers tired shoulders. */
const massager = picture("massage gun", 100, 92, () =>
	mirrored(
		100,
		[
			box(34, 30, 22, 60, "#39424e", 9),
			box(20, 8, 66, 34, "#4b5563", 15),
			box(8, 18, 16, 14, "#b9c5cf", 3),
			disc(8, 25, 8, "#ff6b4a"),
			disc(72, 25, 8, "#53e0c0"),
		].join(""),
	),
);

/** A wet paper on a face, with holes for eyes and mouth. */
const faceMask = picture("face mask", 110, 100, () =>
	shape(
		"M55 2Q106 2 106 46Q104 98 55 98Q6 98 4 46Q4 2 55 2zM13 37a16 12 0 1 0 32 0a16 12 0 1 0 -32 0zM65 37a16 12 0 1 0 32 0a16 12 0 1 0 -32 0zM33 73a22 15 0 1 0 44 0a22 15 0 1 0 -44 0z",
		"#ffffff",
	).replace("<path", '<path fill-rule="evenodd" opacity=".9"'),
);

/** It comes in by the window when feet are wet. */
const towelDrone = picture("drone with a towel", 100, 118, () =>
	[
		line("M36 34L32 66M64 34L68 66", "#5b6573", 3),
		box(22, 64, 56, 50, "#ffffff", 5),
		box(22, 98, 56, 7, "#ff9db8"),
		markup(drone()),
	].join(""),
);

/** Hangs from the roof of the bed. */
const hungTv = picture("hung television", 150, 148, () =>
	[
		line("M34 0V50M116 0V50", "#5b4a42", 4),
		box(0, 46, 150, 100, "#39424e", 8),
		box(7, 53, 136, 86, "#bfe8ff", 4),
		hang(icon("performing-arts", 70), 75, 96),
	].join(""),
);

export default level(Level5018, () => ({
	row: {
		configId: 5018,
		levelName: "怀旧洗脚",
		title: "1983年，全家一起洗脚\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5018, {
		lastWord: ["grandpa", "谁踩着我的脚？……哦，是我自己。", "oldMan"],
		place: oldRoom({ without: ["table"] }),
		things: [
			thing("lamp", lamp({ style: "hanging" })).at(-20, 580),
			// The cat has caught something on the bed's roof.
			under(
				put(curledCat(), 120, 416, 134),
				sought("猫抓的鼠标", "computer-mouse", 182, 410, 66),
				put("yarn", 340, -246, 66),
			),
			put("musical-notes", 222, 446, 46),
			sought("智能音箱", smartSpeaker(), 286, 430, 72),
			sought("无人机送巾", towelDrone, -190, 300, 130),
			sought("床里看电视", hungTv, 215, 196, 150),
			// All feet in one tub.
			put(bench({ width: 700, height: 170 }), 0, -150, 700),
			put(tub({ height: 200 }), 0, -272, 640),
			carrying(
				folk(
					"old-man",
					-220,
					-244,
					{ clothes: "sporty", top: "white", bottom: "navy", trim: "sky", shoes: "none", pose: "sits" },
					carry({ face: "asleep" }),
					shakeHead({ face: "shocked" }),
				)
					.scaled(0.94)
					.called("grandpa"),
				{ left: sought("刷手机睡着", "mobile-phone", 8, -18, 78, 10) },
			),
			// Her hand lies on his shoulder.
			carrying(mother, { left: { ...sought("筋膜枪", massager, 2, 51, 88), before: true } }),
			{ ...sought("敷面膜", faceMask, -46, 36, 125), held: true, on: mother },
			carrying(
				folk(
					"boy",
					86,
					-214,
					{ clothes: "sporty", top: "green", build: "small", shoes: "none", pose: "sits" },
					posing({ handL: [76, 70], handR: [40, 60] }, { face: "happy", carries: true }),
				).scaled(0.92),
				{ left: sought("平板追剧", tablet("clapper-board"), 36, -20, 92) },
			),
			carrying(
				folk(
					"old-woman",
					262,
					-244,
					{ clothes: "tunic", top: "purple", shoes: "none", pose: "sits" },
					aims,
					aims,
				).scaled(0.84),
				{ left: sought("测水温", thermometerGun(), 4, 6, 92) },
			),
			put(water, 0, -232, 574),
			sought("鸭子的船", foamClog(), -52, -246, 96, -12),
			put("duck", -52, -212, 56),
			// Around the tub.
			put("cat", -300, -292, 96),
			sought("猫的足浴盆", footBath, -300, -344, 136),
			sought("扫地机送茶", sweeper(), 296, -368, 120),
			put("teapot", 296, -322, 78),
			nearest("potted-plant", "basket", "thong-sandal", "tangerine"),
		],
	}),
}));
