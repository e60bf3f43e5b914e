import { Level5033 } from "../../game/subLevelCode5/clickFindLevels";
import { market } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5033, () => ({
	row: {
		configId: 5033,
		levelName: "早市收摊",
		title: "摊主刚数完钱！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5033, {
		place: market({ width: 1200 }),
		ground: market({ only: [] }),
		things: [
			put("bird", -259, 175, 70),
			differs("气球", "red-paper-lantern", "balloon", -126, 174, 70),
			put("bell", 2, 183, 70),
			put("dove", 135, 182, 70),
			differs("降落伞", "umbrella", "parachute", 255, 174, 70),
			put("peanuts", -299, 52, 84),
			differs("足球", "watermelon", "soccer-ball", -115, 40, 84),
			put("jack-o-lantern", 8, 41, 84),
			put("cherries", 118, 50, 84),
			differs("刺猬", "pineapple", "hedgehog", 294, 35, 84),
			onlooker("left", "woman-wearing-turban", { clothes: "apron", top: "orange" })
				.at(-200, -112)
				.scaled(0.37),
			onlooker("right", "man", { clothes: "shirt", top: "blue" }).at(190, -112).scaled(0.37),
			put("broccoli", -306, -44, 78),
			differs("恐龙", "chicken", "t-rex", -108, -42, 78),
			put("yarn", -4, -41, 78),
			put("basket", 107, -52, 78),
			differs("海龟", "fish", "turtle", 295, -48, 78),
			put("tomato", -284, -116, 68),
			differs("苹果", "tomato", "red-apple", -185, -123, 68),
			put("cucumber", -92, -116, 68, 8),
			put("eggplant", -5, -122, 68),
			differs("保龄球", "eggplant", "bowling", 97, -109, 68, 8),
			put("garlic", 192, -113, 68, 8),
			put("potato", 286, -111, 68, -8),
			put("egg", -296, -184, 66),
			differs("网球", "egg", "tennis", -213, -186, 66),
			put("abacus", -145, -188, 66, -8),
			differs("计算机", "abacus", "laptop", -77, -183, 66, 14),
			put("coin", 2, -182, 66),
			differs("金鱼", null, "tropical-fish", 74, -189, 66, -8),
			put("shrimp", 145, -173, 66, 8),
			differs("口红", "hot-pepper", "lipstick", 221, -171, 66, 14),
			put("cat", 296, -185, 66),
		],
	}),
}));
