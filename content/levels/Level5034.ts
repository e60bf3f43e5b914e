import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { park } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5034, () => ({
	row: {
		configId: 5034,
		levelName: "公园下棋",
		title: "爷爷只悔了一步棋！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("chess-pawn", { beside: "dove" }),
	...pairScene(Level5034, {
		place: park({ width: 1200 }),
		ground: park({ only: [] }),
		things: [
			put("swan", -254, 173, 58),
			differs("鱼", "kite", "fish", -125, 159, 58),
			put("dove", 6, 173, 58),
			put("butterfly", 127, 168, 58),
			differs("羊", "cloud", "ewe", 266, 162, 58),
			put("cat", -299, 40, 84),
			differs("冰淇淋", "deciduous-tree", "soft-ice-cream", -101, 36, 84),
			put("fountain", -2, 51, 84),
			put("sandwich", 116, 48, 84),
			differs("自行车", "ferris-wheel", "bicycle", 304, 49, 84),
			person("left", "old-man", { clothes: "tunic", top: "grey" }).at(-180, -112).scaled(0.37),
			person("right", "older-person", { clothes: "tunic", top: "brown" }).at(180, -112).scaled(0.37),
			put("basket", -303, -50, 78),
			differs("沙发", "seat", "couch-and-lamp", -115, -58, 78),
			put("tulip", -2, -60, 78),
			put("teapot", 110, -54, 78),
			differs("奖杯", "teapot", "trophy", 293, -58, 78),
			put("dog", -274, -138, 62, -8),
			differs("热狗", "dog", "hot-dog", -179, -133, 62, 8),
			put("beaver", -92, -121, 62, 8),
			put("chipmunk", -1, -139, 62),
			differs("松鼠搬家", "chipmunk", "luggage", 91, -122, 62),
			put("duck", 189, -135, 62, 8),
			put("frog", 284, -139, 62, -8),
			put("chess-pawn", -284, -190, 54, 8),
			differs("胡椒瓶", "chess-pawn", "salt", -219, -189, 54, 14),
			put("newspaper", -149, -185, 54),
			differs("假牙", null, "tooth", -70, -198, 54, 14),
			put("folding-hand-fan", -7, -191, 54),
			differs("香蕉", "folding-hand-fan", "banana", 78, -195, 54, -8),
			put("glasses", 143, -187, 54),
			differs("老花镜", "glasses", "goggles", 223, -197, 54, 8),
			put("peanuts", 289, -201, 54, 14),
		],
	}),
}));
