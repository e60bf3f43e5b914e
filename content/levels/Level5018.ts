import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, laugh, nod, shakeHead, talk } from "../kit/figures";
import { oldRoom } from "../kit/places";
import { faint, oval, picture } from "../kit/shapes";
import { bench, cupboard, curledCat, lamp, towel, tub } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/** Lies over the feet. */
const water = picture("water", 470, 72, () => faint(0.55, oval(235, 36, 235, 36, "#7fc8ea")));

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
				sought("摄像机", "video-camera"),
				"scroll",
				sought("智能手表", "watch"),
			),
			sought("迪斯科球", "mirror-ball", 225, 268, 92),
			put("folding-hand-fan", 170, 140, 76, 20),
			sought("游戏机", "joystick", 284, 28, 76),
			thing("lamp", lamp({ style: "hanging" })).at(-20, 580),
			put("butterfly", -270, 380, 54, 16),
			thing("cupboard", cupboard({ width: 270, height: 250, drawers: true, color: "#b0603f" })).at(-225, -39),
			row(-362, -94, 84, 86, sought("笔记本电脑", "laptop"), "radio", "teapot"),
			// The family on its bench, all feet in one tub.
			put(bench({ width: 700, height: 170 }), 0, -178, 700),
			put(towel("#fff3d6"), 316, -122, 66),
			sought("机器人", "robot", -322, -132, 84),
			put(tub({ height: 200 }), 0, -272, 520),
			carrying(
				folk(
					"old-man",
					-180,
					-240,
					{ clothes: "sporty", top: "white", bottom: "navy", trim: "sky", shoes: "none" },
					breathe({ face: "asleep" }),
					shakeHead({ face: "shocked" }),
				)
					.scaled(0.74)
					.called("grandpa"),
				{ head: sought("耳麦", "headphone", 0, -90, 160) },
			),
			folk(
				"woman",
				66,
				-250,
				{ clothes: "frock", top: "pink", shoes: "none" },
				talk({ side: "left" }),
			).scaled(0.74),
			carrying(
				folk("old-woman", -60, -252, { clothes: "tunic", top: "purple", shoes: "none" }, nod()).scaled(0.7),
				{ right: sought("手机", "mobile-phone", 0, 0, 70) },
			),
			carrying(
				folk(
					"boy",
					190,
					-242,
					{ clothes: "sporty", top: "green", build: "small", shoes: "none" },
					laugh(),
				).scaled(0.88),
				{ right: sought("电动水枪", "water-pistol", -4, -16, 84) },
			),
			sought("奶茶", "bubble-tea", 132, -158, 68),
			put("duck", 4, -232, 54),
			put(water, 0, -236, 466),
			// Around the tub.
			put("bucket", -324, -240, 76),
			under(
				put(curledCat(), -304, -334, 134),
				sought("无线鼠标", "computer-mouse", -296, -342, 66),
				put("yarn", 334, -238, 66),
			),
			put("soap", 268, -262, 44),
			sought("滑板", "skateboard", 306, -350, 110, -38),
			put("thong-sandal", 284, -318, 46, 30),
			put("thong-sandal", 326, -318, 46, 30),
			nearest("potted-plant", "basket", "thong-sandal", "tangerine"),
		],
	}),
}));
