import { Level5042 } from "../../game/subLevelCode5/clickFindLevels";
import { weddingHall } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5042, () => ({
	row: {
		configId: 5042,
		levelName: "婚礼彩排",
		title: "新郎说一切照旧！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5042, {
		place: weddingHall({ width: 1200, only: [] }),
		ground: weddingHall({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("kimono", -264, 174, 70),
			differs("灯泡", "bell", "light-bulb", -125, 174, 70),
			put("ribbon", 4, 174, 70),
			put("cupcake", 131, 174, 70),
			differs("地球仪", "balloon", "globe-showing-asia-australia", 253, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("musical-notes", -305, 44, 84),
			differs("砖头", "birthday-cake", "brick", -101, 44, 84),
			put("violin", 6, 44, 84),
			put("party-popper", 106, 44, 84),
			differs("西兰花", "bouquet", "broccoli", 307, 44, 84),
			onlooker("left", "woman-with-veil", { clothes: "gown", top: "white" }).at(-190, -112).scaled(0.37),
			onlooker("right", "man", { clothes: "suit", top: "black" }).at(190, -112).scaled(0.37),
			put("hibiscus", -300, -59, 78),
			differs("奖杯", "wine-glass", "trophy", -110, -51, 78),
			put("clinking-glasses", -2, -53, 78),
			put("gem-stone", 119, -56, 78),
			differs("棒棒糖", "candle", "lollipop", 305, -49, 78),
			put("ring", -283, -110, 68, 14),
			differs("硬币", "ring", "coin", -179, -107, 68, 14),
			put("rose", -86, -117, 68),
			put("dove", -4, -109, 68),
			differs("公鸡", "dove", "rooster", 98, -125, 68, 14),
			put("wrapped-gift", 192, -112, 68, 14),
			put("love-letter", 274, -120, 68, -8),
			put("high-heeled-shoe", -291, -179, 66),
			differs("靴子", "high-heeled-shoe", "womans-boot", -220, -173, 66, 8),
			put("camera", -145, -178, 66, 14),
			differs("布丁", "camera", "custard", -72, -186, 66),
			put("red-envelope", 7, -183, 66, 8),
			differs("老鼠", null, "mouse", 75, -181, 66, -8),
			put("top-hat", 142, -172, 66),
			differs("头盔", "top-hat", "rescue-workers-helmet", 221, -183, 66),
			put("sparkles", 286, -188, 66, -8),
		],
	}),
}));
