import { Level5037 } from "../../game/subLevelCode5/clickFindLevels";
import { forest } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5037, () => ({
	row: {
		configId: 5037,
		levelName: "森林运动会",
		title: "裁判打了个盹！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("deer", { beside: "stopwatch" }),
	...pairScene(Level5037, {
		place: forest({ width: 1200 }),
		ground: forest({ only: [] }),
		things: [
			put("badger", -256, 164, 58),
			differs("闹钟", "owl", "alarm-clock", -124, 172, 58),
			put("bat", -4, 177, 58),
			put("skunk", 135, 174, 58),
			differs("飞天猪", "eagle", "pig", 262, 172, 58),
			put("moose", -300, 50, 84),
			differs("大蘑菇", "deciduous-tree", "brown-mushroom", -114, 41, 84),
			put("bear", -4, 51, 84),
			put("maple-leaf", 110, 46, 84),
			differs("摇摇马", "deer", "carousel-horse", 303, 36, 84),
			person("left", "man-elf", { clothes: "tunic", top: "green" }).at(-200, -112).scaled(0.37),
			person("right", "girl", { clothes: "overalls", top: "red", build: "small" }).at(190, -112).scaled(0.48),
			put("herb", -295, -60, 78),
			differs("消防员", "fox", "firefighter", -113, -60, 78),
			put("wolf", -3, -63, 78),
			put("worm", 114, -54, 78),
			differs("存钱罐", "boar", "money-bag", 303, -49, 78),
			put("wood", -279, -133, 62, 8),
			differs("兔子灯", "rabbit", "red-paper-lantern", -182, -128, 62, -8),
			put("hedgehog", -86, -123, 62),
			put("honey-pot", -4, -137, 62),
			differs("海狸的牙刷", "beaver", "toothbrush", 90, -137, 62, -8),
			put("chipmunk", 184, -129, 62, 8),
			put("raccoon", 277, -131, 62, 14),
			put("mushroom", -290, -192, 54),
			differs("雨伞", "mushroom", "umbrella", -223, -197, 54, -8),
			put("snail", -143, -199, 54),
			differs("秒表", "snail", "stopwatch", -70, -199, 54),
			put("chestnut", 5, -190, 54, 8),
			differs("跑鞋", null, "running-shoe", 73, -198, 54, 14),
			put("turtle", 151, -195, 54),
			differs("赛车", "turtle", "racing-car", 214, -188, 54),
			put("frog", 291, -201, 54, 8),
		],
	}),
}));
