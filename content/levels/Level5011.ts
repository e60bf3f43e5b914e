import { Level5011 } from "../../game/subLevelCode5/clickFindLevels";
import { kitchen } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5011, () => ({
	row: {
		configId: 5011,
		levelName: "厨师学徒",
		title: "师父说他只离开了一分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5011, {
		place: kitchen({ width: 1200, only: [] }),
		ground: kitchen({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("mantelpiece-clock", -257, 174, 70),
			differs("鞋", "framed-picture", "running-shoe", -134, 174, 70),
			put("onion", 3, 174, 70),
			put("garlic", 131, 174, 70),
			differs("奖杯", "bell", "trophy", 255, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("teapot", -270, 44, 84),
			put("broccoli", -168, 44, 84),
			differs("帽子", "pot-of-food", "top-hat", -60, 44, 84),
			put("wine-glass", 54, 44, 84),
			put("potato", 167, 44, 84),
			differs("鱼缸里的鱼", "jar", "tropical-fish", 267, 44, 84),
			onlooker("left", "man-cook", { clothes: "apron", top: "white" }).at(-230, -112).scaled(0.37),
			onlooker("right", "boy", { clothes: "apron", top: "red", build: "small" }).at(150, -112).scaled(0.48),
			put("egg", -307, -48, 78),
			differs("袜子", "cooked-rice", "socks", -110, -57, 78),
			put("lemon", -4, -44, 78),
			put("bread", 119, -56, 78),
			differs("闹钟", "cheese-wedge", "alarm-clock", 302, -49, 78),
			put("carrot", -286, -125, 68, 14),
			differs("螺丝刀", "cucumber", "screwdriver", -193, -124, 68),
			put("tomato", -90, -110, 68, 8),
			differs("高跟鞋", "fish", "high-heeled-shoe", 7, -108, 68, 8),
			differs("网球", "tangerine", "tennis", 87, -108, 68, -8),
			put("hot-pepper", 192, -111, 68, -8),
			put("mushroom", 278, -125, 68, 8),
			put("spoon", -283, -176, 66, 14),
			differs("牙刷", "fork-and-knife", "toothbrush", -205, -183, 66),
			put("kitchen-knife", -123, -180, 66),
			put("shrimp", -41, -172, 66),
			differs("乌龟", "dumpling", "turtle", 35, -186, 66),
			put("fried-shrimp", 120, -186, 66),
			differs("老鼠", null, "rat", 197, -181, 66),
			put("bucket", 279, -176, 66, 8),
		],
	}),
}));
