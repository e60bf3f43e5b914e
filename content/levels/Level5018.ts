import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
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

/** Lies over the feet. */
const water = picture("water", 470, 72, () => faint(0.9, oval(235, 36, 235, 36, "#7fc8ea")));

/** Out it comes, with half of the water. */
const kick = picture("foot out of the water", 300, 330, () =>
	[
		[
			[60, 96, -40],
			[26, 170, -60],
			[96, 40, -20],
			[206, 40, 24],
			[256, 100, 44],
			[284, 176, 62],
		]
			.map(([x, y, turn]) =>
				at(x, y, shape("M0 -30Q20 4 14 18Q0 34 -14 18Q-20 4 0 -30z", "#8fd6f5"), 1, turn),
			)
			.join(""),
		shape("M20 300Q10 200 52 214Q70 150 104 226Q150 190 190 226Q222 150 246 214Q290 200 280 300z", "#bfe8fa"),
		// The sole, with its toes up.
		shape("M112 300Q118 230 104 170Q92 96 150 94Q208 96 196 170Q182 230 188 300z", "#ffd0ad"),
		oval(150, 150, 34, 24, "#f5b28e"),
		oval(150, 222, 22, 26, "#f5b28e"),
		disc(116, 84, 20, "#ffd0ad") + disc(116, 82, 11, "#f9bd9a"),
		[
			[144, 72, 14],
			[168, 76, 13],
			[188, 86, 12],
			[204, 102, 10],
		]
			.map(([x, y, size]) => disc(x, y, size, "#ffd0ad") + disc(x, y - 1, size / 2, "#f9bd9a"))
			.join(""),
		shape("M40 312Q60 262 96 288Q150 262 204 288Q240 262 260 312Q150 336 40 312z", "#e4f6ff"),
	].join(""),
);

/** Somebody has trodden on his foot, and she has the water in her face. */
const ouch = posing(
	{ handL: [66, 70], handR: [70, 190], lean: 6, head: 6 },
	{ face: "shocked", watches: "down right", carries: true },
);
const shrieks = posing(
	{ handL: [104, 196], handR: [90, 190], lean: -4, head: 4 },
	{ face: "shocked", watches: "left", carries: true },
);
const mother = folk(
	"woman",
	190,
	-250,
	{ clothes: "frock", top: "pink", shoes: "none", pose: "sits" },
	shrieks,
	shrieks,
).scaled(1.16);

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
		"M55 2Q106 2 106 46Q104 98 55 98Q6 98 4 46Q4 2 55 2zM9 36a20 18 0 1 0 40 0a20 18 0 1 0 -40 0zM61 36a20 18 0 1 0 40 0a20 18 0 1 0 -40 0zM35 76a20 17 0 1 0 40 0a20 17 0 1 0 -40 0z",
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
	card: { at: [0, 40], width: 750 },
	...clickScene(Level5018, {
		lastWord: ["grandpa", "谁踩着我的脚？……哦，是我自己。", "oldMan"],
		place: oldRoom({ without: ["table"], wall: "#a9cfc4" }),
		things: [
			thing("lamp", lamp({ style: "hanging" })).at(-20, 580),
			// The cat has caught something on the bed's roof.
			under(
				put(curledCat(), 120, 416, 134),
				sought("猫抓的鼠标", "computer-mouse", 182, 410, 66),
				put("yarn", -338, -338, 66),
			),
			sought("智能音箱", smartSpeaker(), 286, 430, 72),
			sought("无人机送巾", towelDrone, -230, 420, 150),
			sought("床里看电视", hungTv, 216, 306, 128),
			// All feet in one tub.
			put(bench({ width: 700, height: 170 }), 0, -170, 700),
			put(tub({ height: 200 }), 0, -316, 700),
			carrying(
				folk(
					"old-man",
					-190,
					-250,
					{ clothes: "sporty", top: "green", bottom: "navy", trim: "sky", shoes: "none", pose: "sits" },
					ouch,
					ouch,
				)
					.scaled(1.3)
					.called("grandpa"),
				{ left: sought("刷手机睡着", "mobile-phone", 0, 0, 96, 10) },
			),
			mother,
			{ ...sought("敷面膜", faceMask, 170, 106, 172), held: true, on: mother },
			put(water, 0, -270, 628),
			put(kick, 4, -126, 290),
			sought("鸭子的船", foamClog(), -136, -262, 110, -12),
			put("duck", -136, -222, 66),
			sought("测水温", thermometerGun(), 190, -256, 110),
			sought("筋膜枪", massager, 344, -128, 84),
			sought("平板追剧", tablet("clapper-board"), 20, -332, 110),
			// Around the tub.
			put("cat", -250, -288, 96),
			sought("猫的足浴盆", footBath, -250, -336, 130),
			sought("扫地机送茶", sweeper(), 290, -348, 130),
			put("teapot", 290, -300, 78),
			nearest("potted-plant", "basket", "thong-sandal", "tangerine"),
		],
	}),
}));
