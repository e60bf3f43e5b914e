import { Level5031 } from "../../game/subLevelCode5/clickFindLevels";
import { garden } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5031, () => ({
	row: {
		configId: 5031,
		levelName: "奶奶的花园",
		title: "奶奶说花又开错了！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5031, {
		place: garden({ width: 1200 }),
		ground: garden({ only: [] }),
		things: [
			put("ladder", -256, 177, 70),
			differs("蝴蝶结", "butterfly", "ribbon", -137, 176, 70),
			put("dove", 0, 176, 70),
			put("honeybee", 126, 167, 70),
			differs("直升机", "lady-beetle", "helicopter", 262, 176, 70),
			put("hut", -306, 39, 84),
			differs("西兰花树", "deciduous-tree", "broccoli", -109, 36, 84),
			put("house-with-garden", 8, 43, 84),
			put("fountain", 112, 41, 84),
			differs("仙人掌", "evergreen-tree", "cactus", 302, 41, 84),
			onlooker("left", "old-woman", { clothes: "apron", top: "purple" }).at(-200, -112).scaled(0.37),
			onlooker("right", "man-beard", { clothes: "overalls", top: "green" }).at(190, -112).scaled(0.37),
			put("worm", -297, -47, 78),
			differs("煎饼", "sunflower", "pancakes", -112, -53, 78),
			put("rose", 5, -44, 78),
			put("basket", 114, -48, 78),
			differs("棒棒糖", "tulip", "lollipop", 301, -44, 78),
			put("herb", -281, -118, 68, -8),
			differs("车轮", "hibiscus", "wheel", -190, -113, 68, 8),
			put("blossom", -87, -124, 68),
			put("cherries", -2, -112, 68, -8),
			differs("西兰花", "hyacinth", "broccoli", 88, -114, 68, 8),
			put("seedling", 186, -124, 68),
			put("mushroom", 285, -120, 68),
			put("four-leaf-clover", -294, -177, 66),
			differs("菠萝", "hedgehog", "pineapple", -218, -185, 66),
			put("maple-leaf", -146, -185, 66, 14),
			differs("小汽车", "snail", "automobile", -68, -171, 66),
			put("bucket", -7, -178, 66, -8),
			differs("耳机", null, "headphone", 68, -183, 66, 8),
			put("gloves", 140, -180, 66),
			differs("青蛙王子", "frog", "prince", 215, -180, 66),
			put("worm", 288, -171, 66, 14),
		],
	}),
}));
