import { Level5011 } from "../../game/subLevelCode5/clickFindLevels";
import { kitchen } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5011, () => ({
	row: {
		configId: 5011,
		levelName: "厨师学徒",
		title: "师父说他只离开了一分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("cook", { beside: "pot-of-food" }),
	...pairScene(Level5011, {
		place: kitchen({ width: 1200, only: [] }),
		ground: kitchen({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("mantelpiece-clock", -257, 168, 58),
			differs("鞋", "framed-picture", "running-shoe", -134, 168, 58),
			put("onion", 3, 168, 58),
			put("garlic", 131, 168, 58),
			differs("奖杯", "bell", "trophy", 255, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("teapot", -270, 44, 84),
			put("broccoli", -168, 44, 84),
			differs("帽子", "pot-of-food", "top-hat", -60, 44, 84),
			put("wine-glass", 54, 44, 84),
			put("potato", 167, 44, 84),
			differs("鱼缸里的鱼", "jar", "tropical-fish", 267, 44, 84),
			person("left", "man-cook", { clothes: "apron", top: "white" }).at(-230, -112).scaled(0.37),
			person("right", "boy", { clothes: "apron", top: "red", build: "small" }).at(150, -112).scaled(0.48),
			put("egg", -307, -56, 78),
			differs("袜子", "cooked-rice", "socks", -110, -65, 78),
			put("lemon", -4, -52, 78),
			put("bread", 119, -64, 78),
			differs("闹钟", "cheese-wedge", "alarm-clock", 302, -57, 78),
			put("carrot", -286, -139, 62, 14),
			differs("螺丝刀", "cucumber", "screwdriver", -193, -138, 62),
			put("tomato", -90, -124, 62, 8),
			differs("高跟鞋", "fish", "high-heeled-shoe", 7, -122, 62, 8),
			differs("网球", "tangerine", "tennis", 87, -122, 62, -8),
			put("hot-pepper", 192, -125, 62, -8),
			put("mushroom", 278, -139, 62, 8),
			put("spoon", -283, -190, 54, 14),
			differs("牙刷", "fork-and-knife", "toothbrush", -205, -197, 54),
			put("kitchen-knife", -123, -194, 54),
			put("shrimp", -41, -186, 54),
			differs("乌龟", "dumpling", "turtle", 35, -200, 54),
			put("fried-shrimp", 120, -200, 54),
			differs("老鼠", null, "rat", 197, -195, 54),
			put("bucket", 279, -190, 54, 8),
		],
	}),
}));
