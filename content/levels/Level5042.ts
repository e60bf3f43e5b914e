import { Level5042 } from "../../game/subLevelCode5/clickFindLevels";
import { weddingHall } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5042, () => ({
	row: {
		configId: 5042,
		levelName: "婚礼彩排",
		title: "新郎说一切照旧！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("wedding", { beside: "ring" }),
	...pairScene(Level5042, {
		place: weddingHall({ width: 1200, only: [] }),
		ground: weddingHall({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("kimono", -264, 168, 58),
			differs("灯泡", "bell", "light-bulb", -125, 168, 58),
			put("ribbon", 4, 168, 58),
			put("cupcake", 131, 168, 58),
			differs("地球仪", "balloon", "globe-showing-asia-australia", 253, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("musical-notes", -305, 44, 84),
			differs("砖头", "birthday-cake", "brick", -101, 44, 84),
			put("violin", 6, 44, 84),
			put("party-popper", 106, 44, 84),
			differs("西兰花", "bouquet", "broccoli", 307, 44, 84),
			person("left", "woman-with-veil", { clothes: "gown", top: "white" }).at(-190, -112).scaled(0.37),
			person("right", "man", { clothes: "suit", top: "black" }).at(190, -112).scaled(0.37),
			put("hibiscus", -300, -67, 78),
			differs("足球奖杯", "wine-glass", "trophy", -110, -59, 78),
			put("clinking-glasses", -2, -61, 78),
			put("gem-stone", 119, -64, 78),
			differs("棍子糖", "candle", "lollipop", 305, -57, 78),
			put("ring", -283, -124, 62, 14),
			differs("硬币", "ring", "coin", -179, -121, 62, 14),
			put("rose", -86, -131, 62),
			put("dove", -4, -123, 62),
			differs("公鸡", "dove", "rooster", 98, -139, 62, 14),
			put("wrapped-gift", 192, -126, 62, 14),
			put("love-letter", 274, -134, 62, -8),
			put("high-heeled-shoe", -291, -193, 54),
			differs("雨靴", "high-heeled-shoe", "womans-boot", -220, -187, 54, 8),
			put("camera", -145, -192, 54, 14),
			differs("蛋挞", "camera", "custard", -72, -200, 54),
			put("red-envelope", 7, -197, 54, 8),
			differs("老鼠", null, "mouse", 75, -195, 54, -8),
			put("top-hat", 142, -186, 54),
			differs("头盔", "top-hat", "rescue-workers-helmet", 221, -197, 54),
			put("sparkles", 286, -202, 54, -8),
		],
	}),
}));
