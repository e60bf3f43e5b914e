import { Level5033 } from "../../game/subLevelCode5/clickFindLevels";
import { market } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5033, () => ({
	row: {
		configId: 5033,
		levelName: "早市收摊",
		title: "摊主刚数完钱！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("shopping-bags", { beside: "money-bag" }),
	...pairScene(Level5033, {
		place: market({ width: 1200 }),
		ground: market({ only: [] }),
		things: [
			put("shrimp", -259, 169, 58),
			differs("气球", "red-paper-lantern", "balloon", -126, 168, 58),
			put("bell", 2, 177, 58),
			put("mushroom", 135, 176, 58),
			differs("降落伞", "umbrella", "parachute", 255, 168, 58),
			put("peanuts", -299, 52, 84),
			differs("足球", "watermelon", "soccer-ball", -115, 40, 84),
			put("jack-o-lantern", 8, 41, 84),
			put("cherries", 118, 50, 84),
			differs("刺猬", "pineapple", "hedgehog", 294, 35, 84),
			person("left", "woman-wearing-turban", { clothes: "apron", top: "orange" }).at(-200, -112).scaled(0.37),
			person("right", "man", { clothes: "shirt", top: "blue" }).at(190, -112).scaled(0.37),
			put("broccoli", -306, -52, 78),
			differs("恐龙", "chicken", "t-rex", -108, -50, 78),
			put("yarn", -4, -49, 78),
			put("basket", 107, -60, 78),
			differs("海龟", "fish", "turtle", 295, -56, 78),
			put("tomato", -284, -130, 62),
			differs("苹果", "tomato", "red-apple", -185, -137, 62),
			put("cucumber", -92, -130, 62, 8),
			put("eggplant", -5, -136, 62),
			differs("保龄球", "eggplant", "bowling", 97, -123, 62, 8),
			put("garlic", 192, -127, 62, 8),
			put("potato", 286, -125, 62, -8),
			put("egg", -296, -198, 54),
			differs("网球", "egg", "tennis", -213, -200, 54),
			put("abacus", -145, -202, 54, -8),
			differs("计算机", "abacus", "laptop", -77, -197, 54, 14),
			put("coin", 2, -196, 54),
			differs("金鱼", null, "tropical-fish", 74, -203, 54, -8),
			put("shrimp", 145, -187, 54, 8),
			differs("口红", "hot-pepper", "lipstick", 221, -185, 54, 14),
			put("cat", 296, -199, 54),
		],
	}),
}));
