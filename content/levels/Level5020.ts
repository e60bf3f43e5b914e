import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, shakeHead, sleep, sulk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { riverside } from "../kit/places";
import { crate, drone, fishingRod, selfieStick } from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5020, () => ({
	row: {
		configId: 5020,
		levelName: "怀旧钓鱼",
		title: "1980年的河边，鱼都笑了！找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5020, {
		lastWord: ["grandpa", "机器人钓了八条，我钓了只拖鞋！", "oldMan"],
		place: riverside(),
		things: [
			sought("无人机", drone(), -236, 470, 110, -6),
			put("dove", -60, 440, 60),
			put("kite", 120, 468, 80, 10),
			put("hut", -150, 282, 104),
			sought("高铁", "high-speed-train", 40, 276, 112),
			put("ox", 196, 256, 74),
			sought("游艇", boatOnly("motor-boat"), -284, 160, 110),
			put("swan", -160, 88, 62),
			onlooker("boatman", "man-beard", { clothes: "tunic", top: "brown" }).at(-40, 92).scaled(0.32),
			onlooker("son", "boy", { build: "small", top: "red" }, wave()).at(24, 98).scaled(0.38),
			put(boatOnly("canoe"), -6, 132, 150),
			sought("冲浪板", "man-surfing", 196, 150, 88),
			put("duck", 322, 84, 62),
			put("duck", 262, 62, 46),
			sought("摩托艇", boatOnly("speedboat"), 150, 50, 104),
			put("lotus", 220, -10, 60),
			beast("tropical-fish", 40, -44, 96, laugh()),
			beast("blowfish", -320, 22, 84, laugh()),
			under(
				put("fish", -120, -24, 104),
				sought("手机", "mobile-phone", -120, -28, 68),
				put("worm", -140, -312, 66),
			),
			inDepth(
				[
					onlooker(
						"grandpa",
						"old-man",
						{ clothes: "tunic", top: "green", pose: "sits", holds: icon("thong-sandal", 90) },
						sulk(),
						shakeHead(),
					)
						.at(-196, -238)
						.scaled(0.52),
					thing("grandpa's rod", fishingRod()).mirrored().at(-300, -96),
				],
				[
					put("bucket", -72, -250, 80),
					sought("机器人钓友", "robot", -72, -184, 92),
					thing("robot's rod", fishingRod()).at(18, -104),
				],
				[
					onlooker("father", "man", { clothes: "tshirt", top: "white", pose: "sits" }, sleep())
						.at(146, -232)
						.scaled(0.52),
					sought("耳机", "headphone", 146, -72, 122),
					thing("father's rod", fishingRod()).at(250, -90),
				],
				onlooker("girl", "girl", { clothes: "frock", top: "orange", build: "small" }, laugh())
					.at(304, -300)
					.scaled(0.56),
				[put("rock", -326, -352, 78), sought("鱼群直播", "movie-camera", -326, -296, 80)],
				[put("fish", -226, -286, 64, -70), put("bucket", -226, -332, 84)],
				laid(crate({ style: "wood", width: 96, height: 50 }), 36, -329, sought("电脑", "laptop", 0, 0, 80)),
				put("frog", -16, -350, 66),
				sought("自拍", selfieStick(), 34, -322, 56),
				sought("外卖", "takeout-box", 150, -300, 78),
				put("basket", 222, -348, 88),
				put("crab", 340, -350, 56),
			),
			nearest("rock", "basket", "herb"),
		],
	}),
}));
