import { Level5039 } from "../../game/subLevelCode5/clickFindLevels";
import { hospital } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5039, () => ({
	row: {
		configId: 5039,
		levelName: "打针之前",
		title: "他说他一点也不紧张！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5039, {
		place: hospital({ width: 1200, only: [] }),
		ground: hospital({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("lungs", -266, 174, 70),
			differs("披萨", "mantelpiece-clock", "pizza", -123, 174, 70),
			put("x-ray", 5, 174, 70),
			put("brain", 123, 174, 70),
			differs("红心", "medical-symbol", "red-heart", 254, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("x-ray", -302, 44, 84),
			differs("小船", "bed", "canoe", -111, 44, 84),
			put("manual-wheelchair", -3, 44, 84),
			put("pill", 114, 44, 84),
			differs("花束", "potted-plant", "bouquet", 293, 44, 84),
			onlooker("left", "woman-scientist", { clothes: "suit", top: "white" }).at(-200, -112).scaled(0.37),
			onlooker("right", "man-bald", { clothes: "shirt", top: "sky" }).at(190, -112).scaled(0.37),
			put("lab-coat", -299, -43, 78),
			differs("茶壶", "microscope", "teapot", -112, -46, 78),
			put("stethoscope", 8, -56, 78),
			put("clipboard", 111, -51, 78),
			differs("麻花", "dna", "pretzel", 294, -56, 78),
			put("syringe", -275, -111, 68),
			differs("铅笔", "syringe", "pencil", -187, -122, 68, -8),
			put("pill", -97, -112, 68),
			put("thermometer", -4, -113, 68, 14),
			differs("胡萝卜", "thermometer", "carrot", 100, -112, 68, 8),
			put("test-tube", 182, -121, 68, 8),
			put("adhesive-bandage", 274, -111, 68),
			put("tooth", -290, -183, 66),
			differs("爆米花", "tooth", "popcorn", -212, -182, 66),
			put("crutch", -146, -189, 66),
			differs("曲棍球", "crutch", "field-hockey", -65, -177, 66),
			put("lollipop", 4, -182, 66, -8),
			differs("青蛙", null, "frog", 75, -179, 66, 8),
			put("teddy-bear", 149, -179, 66, -8),
			differs("真熊", "teddy-bear", "bear", 224, -176, 66, 14),
			put("bone", 284, -179, 66, -8),
		],
	}),
}));
