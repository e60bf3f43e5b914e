import { Level5014 } from "../../game/subLevelCode5/clickFindLevels";
import { classroom } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5014, () => ({
	row: {
		configId: 5014,
		levelName: "值日生",
		title: "老师一转身，教室就变了！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("school", { beside: "broom" }),
	...pairScene(Level5014, {
		place: classroom({ width: 1200, only: [] }),
		ground: classroom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("world-map", -265, 168, 58),
			differs("披萨", "mantelpiece-clock", "pizza", -134, 168, 58),
			put("abacus", -1, 168, 58),
			put("globe-showing-asia-australia", 134, 168, 58),
			differs("蝙蝠", "triangular-flag", "bat", 257, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("books", -294, 44, 84),
			differs("汉堡", "backpack", "hamburger", -107, 44, 84),
			put("trophy", 3, 44, 84),
			put("pushpin", 108, 44, 84),
			differs("仙人掌", "potted-plant", "cactus", 300, 44, 84),
			person("left", "girl", { clothes: "uniform", top: "sky" }).at(-200, -112).scaled(0.37),
			person("right", "boy", { clothes: "uniform", top: "green" }).at(180, -112).scaled(0.37),
			put("microscope", -298, -58, 78),
			differs("显微镜变茶壶", "telescope", "teapot", -114, -66, 78),
			put("notebook", 1, -53, 78),
			put("guitar", 118, -58, 78),
			differs("拖把", "violin", "broom", 303, -63, 78),
			put("pencil", -276, -121, 62),
			differs("胡萝卜", "crayon", "carrot", -192, -125, 62, 14),
			put("triangular-ruler", -97, -125, 62, 8),
			put("scissors", -5, -136, 62, -8),
			differs("梳子", "straight-ruler", "hair-pick", 94, -124, 62, 14),
			put("paperclip", 192, -127, 62),
			put("memo", 276, -128, 62, 8),
			put("soccer-ball", -283, -189, 54, 14),
			differs("毛线团", "basketball", "yarn", -199, -193, 54, -8),
			put("glass-of-milk", -124, -190, 54),
			differs("香蕉", "pen", "banana", -47, -195, 54),
			put("calendar", 35, -193, 54, 8),
			differs("青蛙", null, "frog", 124, -192, 54),
			differs("牙膏", "soap", "toothbrush", 204, -187, 54),
			put("candy", 283, -188, 54),
		],
	}),
}));
