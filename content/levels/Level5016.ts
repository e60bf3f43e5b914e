import { Level5016 } from "../../game/subLevelCode5/clickFindLevels";
import { snowLand } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5016, () => ({
	row: {
		configId: 5016,
		levelName: "雪人失踪案",
		title: "一夜之间，雪地变了样！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("snowman", { beside: "snowflake" }),
	...pairScene(Level5016, {
		place: snowLand({ width: 1200 }),
		ground: snowLand({ only: [] }),
		things: [
			put("wood", -254, 177, 58),
			differs("飞碟", "snowflake", "flying-saucer", -127, 163, 58),
			put("crescent-moon", 1, 167, 58),
			put("owl", 128, 171, 58),
			differs("雨伞", "cloud", "umbrella", 267, 160, 58),
			put("sled", -306, 52, 84),
			differs("圣诞树", "evergreen-tree", "christmas-tree", -110, 52, 84),
			put("house", -4, 52, 84),
			put("mountain", 113, 46, 84),
			differs("帐篷", "hut", "tent", 302, 37, 84),
			person("left", "woman", { clothes: "tunic", top: "red" }).at(-200, -112).scaled(0.37),
			person("right", "boy", { clothes: "tunic", top: "orange", build: "small" }).at(180, -112).scaled(0.48),
			put("hatching-chick", -305, -51, 78),
			differs("融化了", "snowman", "droplet", -102, -51, 78),
			put("polar-bear", -3, -59, 78),
			put("ice", 119, -57, 78),
			differs("骆驼", "deer", "camel", 304, -64, 78),
			put("candle", -282, -121, 62, 14),
			differs("穿西装的", "penguin", "man-in-tuxedo", -188, -127, 62, 8),
			put("mountain", -97, -130, 62, 8),
			put("owl", -2, -139, 62, -8),
			differs("香蕉", "skis", "banana", 97, -126, 62),
			put("ice-skate", 192, -133, 62, 14),
			put("seal", 285, -125, 62),
			put("fish", -295, -192, 54),
			differs("袜子", "gloves", "socks", -215, -188, 54),
			put("scarf", -148, -194, 54, 14),
			differs("西瓜", "snowflake", "watermelon", -79, -194, 54),
			put("carrot", 5, -202, 54, -8),
			differs("草帽", null, "womans-hat", 66, -200, 54),
			put("hot-beverage", 151, -187, 54, -8),
			differs("冰镇汽水", "hot-beverage", "cup-with-straw", 213, -199, 54, 8),
			put("rabbit", 295, -198, 54, 8),
		],
	}),
}));
