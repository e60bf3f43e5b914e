import { Level5037 } from "../../game/subLevelCode5/clickFindLevels";
import { forest } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5037, () => ({
	row: {
		configId: 5037,
		levelName: "森林运动会",
		title: "裁判打了个盹！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5037, {
		place: forest({ width: 1200 }),
		ground: forest({ only: [] }),
		things: [
			put("bird", -256, 170, 70),
			differs("闹钟", "owl", "alarm-clock", -124, 178, 70),
			put("bat", -4, 183, 70),
			put("parrot", 135, 180, 70),
			differs("飞天猪", "eagle", "pig", 262, 178, 70),
			put("moose", -300, 50, 84),
			differs("大蘑菇", "deciduous-tree", "brown-mushroom", -114, 41, 84),
			put("bear", -4, 51, 84),
			put("maple-leaf", 110, 46, 84),
			differs("摇摇马", "deer", "carousel-horse", 303, 36, 84),
			onlooker("left", "man-elf", { clothes: "tunic", top: "green" }).at(-200, -112).scaled(0.37),
			onlooker("right", "girl", { clothes: "overalls", top: "red", build: "small" })
				.at(190, -112)
				.scaled(0.48),
			put("herb", -295, -52, 78),
			differs("消防员", "fox", "firefighter", -113, -52, 78),
			put("wolf", -3, -55, 78),
			put("worm", 114, -46, 78),
			differs("钱袋", "boar", "money-bag", 303, -41, 78),
			put("wood", -279, -119, 68, 8),
			differs("兔子灯", "rabbit", "red-paper-lantern", -182, -114, 68, -8),
			put("hedgehog", -86, -109, 68),
			put("honey-pot", -4, -123, 68),
			differs("海狸的牙刷", "beaver", "toothbrush", 90, -123, 68, -8),
			put("chipmunk", 184, -115, 68, 8),
			put("raccoon", 277, -117, 68, 14),
			put("mushroom", -290, -178, 66),
			differs("雨伞", "mushroom", "umbrella", -223, -183, 66, -8),
			put("snail", -143, -185, 66),
			differs("秒表", "snail", "stopwatch", -70, -185, 66),
			put("chestnut", 5, -176, 66, 8),
			differs("跑鞋", null, "running-shoe", 73, -184, 66, 14),
			put("turtle", 151, -181, 66),
			differs("赛车", "turtle", "racing-car", 214, -174, 66),
			put("frog", 291, -187, 66, 8),
		],
	}),
}));
