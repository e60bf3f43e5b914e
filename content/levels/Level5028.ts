import { Level5028 } from "../../game/subLevelCode5/clickFindLevels";
import { bathroom } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5028, () => ({
	row: {
		configId: 5028,
		levelName: "浴室谁来过",
		title: "我才洗了个澡！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("bathtub", { beside: "soap" }),
	...pairScene(Level5028, {
		place: bathroom({ width: 1200, only: [] }),
		ground: bathroom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("framed-picture", -253, 168, 58),
			differs("鸟", "mirror", "parrot", -136, 168, 58),
			put("window", -2, 168, 58),
			put("sparkles", 126, 168, 58),
			differs("蜘蛛", "droplet", "spider", 254, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("candle", -293, 44, 84),
			differs("大象鼻子", "shower", "elephant", -113, 44, 84),
			put("potted-plant", -3, 44, 84),
			put("bubbles", 113, 44, 84),
			differs("小船", "bathtub", "canoe", 305, 44, 84),
			person("left", "man", { clothes: "towel", top: "sky" }).at(-200, -112).scaled(0.37),
			person("right", "girl", { clothes: "robe", top: "pink", build: "small" }).at(180, -112).scaled(0.48),
			put("spoon", -299, -55, 78),
			differs("粽子", "roll-of-paper", "rice-ball", -109, -66, 78),
			put("basket", 1, -58, 78),
			put("wastebasket", 112, -62, 78),
			differs("冰箱", "toilet", "seat", 295, -50, 78),
			put("bucket", -276, -137, 62, 14),
			differs("画笔", "toothbrush", "paintbrush", -189, -123, 62),
			put("lotion-bottle", -90, -133, 62),
			put("razor", 5, -137, 62, 8),
			differs("麦克风", "hair-pick", "microphone", 90, -129, 62, 8),
			put("razor", 185, -132, 62),
			put("sponge", 276, -139, 62, 14),
			put("duck", -287, -194, 54, 8),
			differs("真鸭子", "duck", "front-facing-baby-chick", -198, -202, 54),
			put("thong-sandal", -119, -203, 54, 14),
			differs("溜冰鞋", "thong-sandal", "ice-skate", -38, -193, 54, 14),
			put("bucket", 48, -188, 54, 8),
			differs("鲨鱼", null, "shark", 118, -198, 54),
			differs("饼干", "soap", "cookie", 200, -185, 54),
			put("bubbles", 285, -193, 54),
		],
	}),
}));
