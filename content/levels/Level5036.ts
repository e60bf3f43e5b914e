import { Level5036 } from "../../game/subLevelCode5/clickFindLevels";
import { underwater } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5036, () => ({
	row: {
		configId: 5036,
		levelName: "海底大扫除",
		title: "章鱼说它只动了八下！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5036, {
		place: underwater({ width: 1200 }),
		ground: underwater({ only: [] }),
		things: [
			put("seal", -257, 166, 70),
			differs("飞机", "dolphin", "airplane", -135, 168, 70),
			put("whale", -4, 165, 70),
			put("whale", 131, 174, 70),
			differs("灯泡", "jellyfish", "light-bulb", 262, 170, 70),
			put("key", -296, 43, 84),
			differs("轮船", "shark", "ship", -105, 41, 84),
			put("coral", 6, 48, 84),
			put("spouting-whale", 116, 39, 84),
			differs("拐杖", "anchor", "white-cane", 306, 35, 84),
			onlooker("left", "woman-red-hair", { clothes: "swimsuit", top: "teal" }).at(-200, -112).scaled(0.37),
			onlooker("right", "man-astronaut", { clothes: "overalls", top: "orange" }).at(190, -112).scaled(0.37),
			put("trident-emblem", -307, -45, 78),
			differs("丸子串", "octopus", "dango", -109, -57, 78),
			put("squid", -5, -48, 78),
			put("turtle", 108, -46, 78),
			differs("汉堡", "turtle", "hamburger", 297, -48, 78),
			put("tropical-fish", -279, -113, 68, -8),
			differs("风筝", "tropical-fish", "kite", -187, -116, 68),
			put("blowfish", -86, -119, 68, 14),
			put("lobster", -1, -108, 68),
			differs("辣椒", "lobster", "hot-pepper", 94, -116, 68),
			put("crab", 192, -119, 68, 8),
			put("shrimp", 278, -117, 68, 14),
			put("spiral-shell", -285, -177, 66, 14),
			differs("冰淇淋", "spiral-shell", "ice-cream", -212, -177, 66, 14),
			put("oyster", -139, -171, 66),
			differs("电话", "oyster", "telephone", -73, -181, 66),
			put("coin", -6, -180, 66, -8),
			differs("美人鱼的鞋", null, "high-heeled-shoe", 65, -175, 66, -8),
			put("gem-stone", 146, -186, 66, -8),
			differs("硬糖", "gem-stone", "candy", 224, -185, 66),
			put("rock", 291, -176, 66, -8),
		],
	}),
}));
