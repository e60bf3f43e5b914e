import { Level5031 } from "../../game/subLevelCode5/clickFindLevels";
import { garden } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5031, () => ({
	row: {
		configId: 5031,
		levelName: "奶奶的花园",
		title: "奶奶说花又开错了！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("sunflower", { beside: "butterfly" }),
	...pairScene(Level5031, {
		place: garden({ width: 1200 }),
		ground: garden({ only: [] }),
		things: [
			put("ladder", -256, 171, 58),
			differs("领结", "butterfly", "ribbon", -137, 170, 58),
			put("bird", 0, 170, 58),
			put("honeybee", 126, 161, 58),
			differs("直升机", "lady-beetle", "helicopter", 262, 170, 58),
			put("hut", -306, 39, 84),
			differs("棉花糖", "deciduous-tree", "broccoli", -109, 36, 84),
			put("house-with-garden", 8, 43, 84),
			put("fountain", 112, 41, 84),
			differs("仙人掌", "evergreen-tree", "cactus", 302, 41, 84),
			person("left", "old-woman", { clothes: "apron", top: "purple" }).at(-200, -112).scaled(0.37),
			person("right", "man-beard", { clothes: "overalls", top: "green" }).at(190, -112).scaled(0.37),
			put("worm", -297, -55, 78),
			differs("煎饼", "sunflower", "pancakes", -112, -61, 78),
			put("rose", 5, -52, 78),
			put("basket", 114, -56, 78),
			differs("棒棒糖", "tulip", "lollipop", 301, -52, 78),
			put("herb", -281, -132, 62, -8),
			differs("风车", "hibiscus", "wheel", -190, -127, 62, 8),
			put("blossom", -87, -138, 62),
			put("cherries", -2, -126, 62, -8),
			differs("花椰菜", "hyacinth", "broccoli", 88, -128, 62, 8),
			put("seedling", 186, -138, 62),
			put("mushroom", 285, -134, 62),
			put("four-leaf-clover", -294, -191, 54),
			differs("榴莲", "hedgehog", "pineapple", -218, -199, 54),
			put("maple-leaf", -146, -199, 54, 14),
			differs("小汽车", "snail", "automobile", -68, -185, 54),
			put("bucket", -7, -192, 54, -8),
			differs("耳机", null, "headphone", 68, -197, 54, 8),
			put("gloves", 140, -194, 54),
			differs("青蛙王子", "frog", "prince", 215, -194, 54),
			put("worm", 288, -185, 54, 14),
		],
	}),
}));
