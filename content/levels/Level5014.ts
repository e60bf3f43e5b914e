import { Level5014 } from "../../game/subLevelCode5/clickFindLevels";
import { classroom } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5014, () => ({
	row: {
		configId: 5014,
		levelName: "值日生",
		title: "老师一转身，教室就变了！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5014, {
		place: classroom({ width: 1200, only: [] }),
		ground: classroom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("world-map", -265, 174, 70),
			differs("披萨", "mantelpiece-clock", "pizza", -134, 174, 70),
			put("abacus", -1, 174, 70),
			put("globe-showing-asia-australia", 134, 174, 70),
			differs("蝙蝠", "triangular-flag", "bat", 257, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("books", -294, 44, 84),
			differs("汉堡", "backpack", "hamburger", -107, 44, 84),
			put("trophy", 3, 44, 84),
			put("pushpin", 108, 44, 84),
			differs("仙人掌", "potted-plant", "cactus", 300, 44, 84),
			onlooker("left", "girl", { clothes: "uniform", top: "sky" }).at(-200, -112).scaled(0.37),
			onlooker("right", "boy", { clothes: "uniform", top: "green" }).at(180, -112).scaled(0.37),
			put("microscope", -298, -50, 78),
			differs("望远镜变茶壶", "telescope", "teapot", -114, -58, 78),
			put("notebook", 1, -45, 78),
			put("guitar", 118, -50, 78),
			differs("扫把", "violin", "broom", 303, -55, 78),
			put("pencil", -276, -107, 68),
			differs("胡萝卜", "crayon", "carrot", -192, -111, 68, 14),
			put("triangular-ruler", -97, -111, 68, 8),
			put("scissors", -5, -122, 68, -8),
			differs("梳子", "straight-ruler", "hair-pick", 94, -110, 68, 14),
			put("paperclip", 192, -113, 68),
			put("memo", 276, -114, 68, 8),
			put("soccer-ball", -283, -175, 66, 14),
			differs("毛线团", "basketball", "yarn", -199, -179, 66, -8),
			put("glass-of-milk", -124, -176, 66),
			differs("香蕉", "pen", "banana", -47, -181, 66),
			put("calendar", 35, -179, 66, 8),
			differs("青蛙", null, "frog", 124, -178, 66),
			differs("牙刷", "soap", "toothbrush", 204, -173, 66),
			put("candy", 283, -174, 66),
		],
	}),
}));
