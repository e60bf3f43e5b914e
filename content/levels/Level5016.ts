import { Level5016 } from "../../game/subLevelCode5/clickFindLevels";
import { snowLand } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5016, () => ({
	row: {
		configId: 5016,
		levelName: "雪人失踪案",
		title: "一夜之间，雪地变了样！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5016, {
		place: snowLand({ width: 1200 }),
		ground: snowLand({ only: [] }),
		things: [
			put("dove", -254, 183, 70),
			differs("飞碟", "snowflake", "flying-saucer", -127, 169, 70),
			put("crescent-moon", 1, 173, 70),
			put("owl", 128, 177, 70),
			differs("雨伞", "cloud", "umbrella", 267, 166, 70),
			put("sled", -306, 52, 84),
			differs("圣诞树", "evergreen-tree", "christmas-tree", -110, 52, 84),
			put("house", -4, 52, 84),
			put("mountain", 113, 46, 84),
			differs("帐篷", "hut", "tent", 302, 37, 84),
			onlooker("left", "woman", { clothes: "tunic", top: "red" }).at(-200, -112).scaled(0.37),
			onlooker("right", "boy", { clothes: "tunic", top: "orange", build: "small" })
				.at(180, -112)
				.scaled(0.48),
			put("hatching-chick", -305, -43, 78),
			differs("融化了", "snowman", "droplet", -102, -43, 78),
			put("polar-bear", -3, -51, 78),
			put("ice", 119, -49, 78),
			differs("骆驼", "deer", "camel", 304, -56, 78),
			put("candle", -282, -107, 68, 14),
			differs("穿西装的", "penguin", "man-in-tuxedo", -188, -113, 68, 8),
			put("mountain", -97, -116, 68, 8),
			put("owl", -2, -125, 68, -8),
			differs("香蕉", "skis", "banana", 97, -112, 68),
			put("ice-skate", 192, -119, 68, 14),
			put("seal", 285, -111, 68),
			put("fish", -295, -178, 66),
			differs("袜子", "gloves", "socks", -215, -174, 66),
			put("scarf", -148, -180, 66, 14),
			differs("西瓜", "snowflake", "watermelon", -79, -180, 66),
			put("carrot", 5, -188, 66, -8),
			differs("草帽", null, "womans-hat", 66, -186, 66),
			put("hot-beverage", 151, -173, 66, -8),
			differs("冰镇汽水", "hot-beverage", "cup-with-straw", 213, -185, 66, 8),
			put("rabbit", 295, -184, 66, 8),
		],
	}),
}));
