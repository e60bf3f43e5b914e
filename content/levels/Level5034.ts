import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { park } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5034, () => ({
	row: {
		configId: 5034,
		levelName: "公园下棋",
		title: "爷爷只悔了一步棋！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5034, {
		place: park({ width: 1200 }),
		ground: park({ only: [] }),
		things: [
			put("bird", -254, 179, 70),
			differs("鱼", "kite", "fish", -125, 165, 70),
			put("dove", 6, 179, 70),
			put("butterfly", 127, 174, 70),
			differs("羊", "cloud", "ewe", 266, 168, 70),
			put("cat", -299, 40, 84),
			differs("冰淇淋", "deciduous-tree", "soft-ice-cream", -101, 36, 84),
			put("fountain", -2, 51, 84),
			put("sandwich", 116, 48, 84),
			differs("自行车", "ferris-wheel", "bicycle", 304, 49, 84),
			onlooker("left", "old-man", { clothes: "tunic", top: "grey" }).at(-180, -112).scaled(0.37),
			onlooker("right", "older-person", { clothes: "tunic", top: "brown" }).at(180, -112).scaled(0.37),
			put("basket", -303, -42, 78),
			differs("沙发", "seat", "couch-and-lamp", -115, -50, 78),
			put("tulip", -2, -52, 78),
			put("teapot", 110, -46, 78),
			differs("奖杯", "teapot", "trophy", 293, -50, 78),
			put("dog", -274, -124, 68, -8),
			differs("热狗", "dog", "hot-dog", -179, -119, 68, 8),
			put("beaver", -92, -107, 68, 8),
			put("chipmunk", -1, -125, 68),
			differs("松鼠搬家", "chipmunk", "luggage", 91, -108, 68),
			put("duck", 189, -121, 68, 8),
			put("frog", 284, -125, 68, -8),
			put("chess-pawn", -284, -176, 66, 8),
			differs("盐瓶", "chess-pawn", "salt", -219, -175, 66, 14),
			put("newspaper", -149, -171, 66),
			differs("爷爷的牙", null, "tooth", -70, -184, 66, 14),
			put("folding-hand-fan", -7, -177, 66),
			differs("香蕉", "folding-hand-fan", "banana", 78, -181, 66, -8),
			put("glasses", 143, -173, 66),
			differs("护目镜", "glasses", "goggles", 223, -183, 66, 8),
			put("peanuts", 289, -187, 66, 14),
		],
	}),
}));
