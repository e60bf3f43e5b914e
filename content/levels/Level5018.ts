import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, laugh, nod, shakeHead } from "../kit/figures";
import { oldRoom } from "../kit/places";
import { box, disc, faint, line, oval, picture, shape } from "../kit/shapes";
import {
	bench,
	cupboard,
	curledCat,
	foamClog,
	lamp,
	ringLight,
	smartSpeaker,
	smartWatch,
	tablet,
	thermometerGun,
	towel,
	tub,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/** Lies over the feet. */
const water = picture("water", 470, 72, () => faint(0.55, oval(235, 36, 235, 36, "#7fc8ea")));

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

/** Hammers tired legs. */
const massager = picture("massage gun", 100, 92, () =>
	[
		box(34, 30, 22, 60, "#39424e", 9),
		box(20, 8, 66, 34, "#4b5563", 15),
		box(8, 18, 16, 14, "#b9c5cf", 3),
		disc(8, 25, 8, "#ff6b4a"),
		disc(72, 25, 8, "#53e0c0"),
	].join(""),
);

/** A wet paper on a face, with holes for eyes and mouth. */
const faceMask = picture("face mask", 110, 100, () =>
	shape(
		"M55 2Q106 2 106 46Q104 98 55 98Q6 98 4 46Q4 2 55 2zM13 37a16 12 0 1 0 32 0a16 12 0 1 0 -32 0zM65 37a16 12 0 1 0 32 0a16 12 0 1 0 -32 0zM33 73a22 15 0 1 0 44 0a22 15 0 1 0 -44 0z",
		"#ffffff",
	).replace("<path", '<path fill-rule="evenodd" opacity=".9"'),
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
			// On the bed's roof, in the bed, on the wall.
			row(
				36,
				368,
				388,
				84,
				"basket",
				sought("智能音箱", smartSpeaker()),
				"scroll",
				sought("智能手表", smartWatch()),
			),
			sought("筋膜枪", massager, 284, 28, 84),
			thing("lamp", lamp({ style: "hanging" })).at(-20, 580),
			put("butterfly", -270, 380, 54, 16),
			thing("cupboard", cupboard({ width: 270, height: 250, drawers: true, color: "#b0603f" })).at(-225, -39),
			row(-362, -94, 84, 86, sought("平板追剧", tablet("clapper-board")), "radio", "teapot"),
			// The family on its bench, all feet in one tub.
			put(bench({ width: 700, height: 170 }), 0, -178, 700),
			put(towel("#fff3d6"), 316, -122, 66),
			sought("洗脚直播", ringLight(), -326, -100, 84),
			put(tub({ height: 200 }), 0, -272, 520),
			carrying(
				folk(
					"old-man",
					-194,
					-240,
					{ clothes: "sporty", top: "white", bottom: "navy", trim: "sky", shoes: "none", pose: "sits" },
					breathe({ face: "asleep" }),
					shakeHead({ face: "shocked" }),
				)
					.scaled(0.74)
					.called("grandpa"),
				{},
			),
			folk(
				"woman",
				66,
				-250,
				{ clothes: "frock", top: "pink", shoes: "none", pose: "sits" },
				breathe({ face: "happy" }),
				breathe({ face: "happy" }),
			).scaled(0.74),
			carrying(
				folk(
					"old-woman",
					-82,
					-252,
					{ clothes: "tunic", top: "purple", shoes: "none", pose: "sits" },
					nod(),
				).scaled(0.7),
				{ right: sought("刷手机", "mobile-phone", 0, 0, 70) },
			),
			carrying(
				folk(
					"boy",
					190,
					-242,
					{ clothes: "sporty", top: "green", build: "small", shoes: "none", pose: "sits" },
					laugh(),
				).scaled(0.88),
				{ right: sought("测水温", thermometerGun(), -4, -16, 78) },
			),
			sought("敷面膜", faceMask, 68, -54, 112),
			sought("奶茶", "bubble-tea", 132, -158, 68),
			put("duck", 4, -232, 54),
			put(water, 0, -236, 466),
			// Around the tub.
			sought("足浴盆", footBath, -316, -242, 112),
			under(
				put(curledCat(), -304, -334, 134),
				sought("无线鼠标", "computer-mouse", -244, -344, 66),
				put("yarn", 334, -238, 66),
			),
			put("soap", 268, -262, 44),
			sought("洞洞鞋", foamClog(), 306, -352, 92),
			nearest("potted-plant", "basket", "thong-sandal", "tangerine"),
		],
	}),
}));
