import { Level5027 } from "../../game/subLevelCode5/clickFindLevels";
import { shop } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5027, () => ({
	row: {
		configId: 5027,
		levelName: "超市理货员",
		title: "货架昨晚自己搬了家！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5027, {
		place: shop({ width: 1200, only: [] }),
		ground: shop({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("canned-food", -265, 174, 70),
			differs("足球", "melon", "soccer-ball", -132, 174, 70),
			put("jar", -3, 174, 70),
			put("honey-pot", 123, 174, 70),
			differs("郁金香", "wine-glass", "tulip", 261, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("bread", -305, 44, 84),
			differs("鞋子", "croissant", "flat-shoe", -109, 44, 84),
			put("cheese-wedge", 7, 44, 84),
			put("avocado", 116, 44, 84),
			differs("肥皂", "butter", "soap", 304, 44, 84),
			onlooker("left", "woman-curly-hair", { clothes: "apron", top: "green" }).at(-200, -112).scaled(0.37),
			onlooker("right", "old-man", { clothes: "tunic", top: "grey" }).at(190, -112).scaled(0.37),
			put("banana", -293, -44, 78),
			differs("电话", "tangerine", "telephone-receiver", -115, -53, 78),
			put("pineapple", -5, -48, 78),
			put("grapes", 117, -59, 78),
			differs("灯泡", "pear", "light-bulb", 303, -55, 78),
			put("chocolate-bar", -282, -124, 68, 14),
			differs("垒球", "egg", "softball", -187, -124, 68, 8),
			put("tomato", -87, -108, 68),
			put("popcorn", 5, -107, 68, 8),
			differs("蜡烛", "carrot", "candle", 94, -118, 68),
			put("lemon", 181, -121, 68, 8),
			put("potato", 282, -110, 68),
			put("salt", -278, -185, 66),
			differs("拖鞋", "fish", "thong-sandal", -204, -180, 66),
			put("lobster", -116, -180, 66),
			differs("小狗", "poultry-leg", "dog", -35, -181, 66),
			put("shopping-bags", 47, -182, 66, 14),
			differs("机器人", null, "robot", 124, -183, 66, 8),
			differs("拼图", "package", "puzzle-piece", 196, -171, 66, 8),
			put("basket", 284, -186, 66, -8),
		],
	}),
}));
