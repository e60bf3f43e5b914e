import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, shakeHead, sleep, wave, work } from "../kit/figures";
import { meadow } from "../kit/places";
import { selfieStick, tree } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

export default level(Level5023, () => ({
	row: {
		configId: 5023,
		levelName: "怀旧放牛",
		title: "1979年，牛也赶时髦？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5023, {
		lastWord: ["grandpa", "我就打了个盹，牛都变样了！", "oldMan"],
		place: meadow({ only: [] }),
		things: [
			put("dove", 60, 476, 64),
			sought("滑翔伞", "parachute", -80, 430, 96),
			put("kite", 140, 400, 76),
			hillside("#9ccf7a", [220, 30, -190]),
			put("hut", -290, 282, 150),
			sought("卫星天线", "satellite-antenna", -288, 373, 86),
			put("evergreen-tree", -176, 276, 100),
			sought("快递车", "delivery-truck", -50, 258, 100),
			inDepth(
				[beast("cow", -190, 78, 140, breathe()).mirrored(), sought("自拍", selfieStick(), -108, 122, 62)],
				[beast("ox", 80, 70, 170, breathe()), sought("牛的金牌", "sports-medal", 42, 144, 70)],
				thing("tree", tree({ width: 300, height: 420 })).at(300, 270),
				folk(
					"old-man",
					300,
					26,
					{ clothes: "tunic", top: "brown", pose: "sits" },
					sleep(),
					shakeHead({ face: "shocked" }),
				).called("grandpa"),
				[put("rock", 206, 40, 90), sought("汉堡", "hamburger", 204, 86, 72)],
				under(put("ox", -274, -10, 190), sought("电池", "battery", -263, -2, 66), put("herb", 140, -338, 84)),
				[
					beast("cow", 50, -180, 240, breathe()),
					sought("牛的蓝牙", "headphone", 2, 2, 96),
					sought("盒装奶", "beverage-box", 92, -160, 74),
				],
				folk(
					"girl",
					210,
					-174,
					{ clothes: "frock", top: "pink", build: "small", pose: "kneels" },
					work(),
				).mirrored(),
				[
					folk("boy", -160, -244, { clothes: "tunic", top: "sky", build: "small" }),
					put("flute", -124, -117, 84, -34),
					beast("ox", -180, -372, 276, breathe()),
					sought("牛的墨镜", "sunglasses", -262, -194, 86),
				],
				[beast("goat", 40, -310, 130, breathe()), sought("滑板", "skateboard", 40, -318, 92, -45)],
				[
					folk("man-farmer", 262, -356, { top: "green" }, wave()).scaled(0.52),
					sought("电动车", "motor-scooter", 250, -314, 146),
				],
				put("sunflower", -340, -150, 70),
				put("rabbit", -50, -180, 62),
				put("hibiscus", 344, -170, 54),
				put("basket", 336, -4, 66),
				put("frog", -344, -340, 56),
			),
			nearest("sunflower", "rock", "hibiscus"),
		],
	}),
}));
