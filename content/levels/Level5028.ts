import { Level5028 } from "../../game/subLevelCode5/clickFindLevels";
import { bathroom } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5028, () => ({
	row: {
		configId: 5028,
		levelName: "浴室谁来过",
		title: "我才洗了个澡！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5028, {
		place: bathroom({ width: 1200, only: [] }),
		ground: bathroom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("framed-picture", -253, 174, 70),
			differs("鹦鹉", "mirror", "parrot", -136, 174, 70),
			put("window", -2, 174, 70),
			put("sparkles", 126, 174, 70),
			differs("蜘蛛", "droplet", "spider", 254, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("candle", -293, 44, 84),
			differs("大象", "shower", "elephant", -113, 44, 84),
			put("potted-plant", -3, 44, 84),
			put("bubbles", 113, 44, 84),
			differs("小船", "bathtub", "canoe", 305, 44, 84),
			onlooker("left", "man", { clothes: "towel", top: "sky" }).at(-200, -112).scaled(0.37),
			onlooker("right", "girl", { clothes: "robe", top: "pink", build: "small" }).at(180, -112).scaled(0.48),
			put("spoon", -299, -47, 78),
			differs("饭团", "roll-of-paper", "rice-ball", -109, -58, 78),
			put("basket", 1, -50, 78),
			put("wastebasket", 112, -54, 78),
			differs("座椅", "toilet", "seat", 295, -42, 78),
			put("bucket", -276, -123, 68, 14),
			differs("画笔", "toothbrush", "paintbrush", -189, -109, 68),
			put("lotion-bottle", -90, -119, 68),
			put("razor", 5, -123, 68, 8),
			differs("麦克风", "hair-pick", "microphone", 90, -115, 68, 8),
			put("razor", 185, -118, 68),
			put("sponge", 276, -125, 68, 14),
			put("duck", -287, -180, 66, 8),
			differs("小鸡", "duck", "front-facing-baby-chick", -198, -188, 66),
			put("thong-sandal", -119, -189, 66, 14),
			differs("溜冰鞋", "thong-sandal", "ice-skate", -38, -179, 66, 14),
			put("bucket", 48, -174, 66, 8),
			differs("鲨鱼", null, "shark", 118, -184, 66),
			differs("饼干", "soap", "cookie", 200, -171, 66),
			put("bubbles", 285, -179, 66),
		],
	}),
}));
