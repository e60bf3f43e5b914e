import { Level5017 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, eat, sleep, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import {
	bench,
	bladelessFan,
	earbuds,
	handFan,
	hoverboard,
	mosquitoBat,
	table,
	television,
	tub,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, inDepth, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5017, () => ({
	row: {
		configId: 5017,
		levelName: "怀旧乘凉",
		title: "1985年的夏夜，谁穿越了？找出12样后来才有的东西",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [190, -222], width: 310 },
	...clickScene(Level5017, {
		lastWord: ["grandma", "还是我的扇子好，不用充电！", "oldWoman"],
		place: courtyard({ time: "night", without: ["jar", "rocks"] }),
		things: [
			put("glowing-star", -150, 500, 34),
			put("glowing-star", 30, 470, 30),
			put("black-cat", -70, 412, 84),
			// It rushes along the top of the wall.
			sought("高铁", "high-speed-train", 300, 432, 128),
			sought("电蚊拍", mosquitoBat(), 232, 200, 66, 14),
			sought("二维码", qrCode(), 310, 158, 74),
			put("red-paper-lantern", -168, 300, 70),
			sought("无叶风扇", bladelessFan("#f4f7fa"), -326, -20, 96),
			inDepth(
				laid(
					table({ width: 330, height: 100 }),
					20,
					-150,
					put("television", -108, 0, 104),
					sought("液晶电视", television({ on: true }), 56, 0, 190),
				),
				[
					onlooker("father", "man", { clothes: "sporty", top: "white", trim: "sky" })
						.at(286, -190)
						.scaled(0.64),
					sought("VR眼镜", vrGoggles(), 286, 34, 116),
				],
				// Grandpa has fallen asleep over his work, on the bamboo bed.
				[
					thing("bed", table({ width: 320, height: 80, color: "#d9b26a" })).at(-206, -236),
					person(
						"grandpa",
						"old-man",
						{ clothes: "sporty", top: "white", bottom: "navy", pose: "lies", shadow: false },
						{ idle: sleep() },
					)
						.at(-206, -218)
						.scaled(0.66),
					sought("笔记本", "laptop", -180, -106, 84),
				],
				carrying(
					onlooker("boy", "boy", { build: "small", top: "green", pose: "sits" }, breathe({ back: true }))
						.at(-4, -286)
						.scaled(0.7),
					{ right: sought("无线手柄", "video-game", -6, 8, 74, -10) },
				),
				[
					thing("bench", bench({ width: 190, height: 90 })).at(274, -290),
					onlooker(
						"grandma",
						"old-woman",
						{
							clothes: "frock",
							top: "purple",
							pose: "sits",
							holds: icon("folding-hand-fan", 120),
							holdsIn: "left",
						},
						wave({ side: "left" }),
					)
						.at(310, -340)
						.scaled(0.6),
				],
				carrying(
					onlooker(
						"girl",
						"girl",
						{ build: "small", top: "orange", holds: icon("watermelon", 120), holdsIn: "left" },
						eat({ side: "left" }),
					)
						.at(122, -350)
						.scaled(0.7),
					{ right: sought("小风扇", handFan(), 0, 20, 50, 12) },
				),
				[
					put(tub({ height: 200 }), -30, -346, 160),
					put("watermelon", -62, -318, 64),
					sought("奶茶", "bubble-tea", 0, -310, 70),
				],
				sought("平衡车", hoverboard(), -312, -262, 104),
				under(put("basket", -296, -328, 108), sought("蓝牙耳机", earbuds(), -296, -306, 66)),
				put("thong-sandal", -210, -300, 44, 14),
				put("thong-sandal", -168, -296, 44, 24),
				beast("frog", -146, -374, 56, breathe()),
			),
			nearest("potted-plant", "dog", "peanuts", "teapot"),
		],
	}),
}));
