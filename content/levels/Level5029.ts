import { Level5029 } from "../../game/subLevelCode5/clickFindLevels";
import { space } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5029, () => ({
	row: {
		configId: 5029,
		levelName: "太空快递",
		title: "飞船停了三分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5029, {
		place: space({ width: 1200 }),
		ground: space({ only: [] }),
		things: [
			put("dizzy", -265, 180, 70),
			differs("甜甜圈", "ringed-planet", "doughnut", -130, 174, 70),
			put("comet", 0, 172, 70),
			put("satellite", 137, 170, 70),
			differs("红灯笼", "sun-with-face", "red-paper-lantern", 266, 183, 70),
			put("radio", -293, 44, 84),
			differs("草帽", "flying-saucer", "womans-hat", -101, 51, 84),
			put("magnet", 7, 49, 84),
			put("milky-way", 112, 36, 84),
			differs("胡萝卜", "rocket", "carrot", 302, 35, 84),
			onlooker("left", "man-astronaut", { clothes: "overalls", top: "white" }).at(-200, -112).scaled(0.37),
			onlooker("right", "woman-astronaut", { clothes: "overalls", top: "orange" }).at(190, -112).scaled(0.37),
			put("compass", -296, -50, 78),
			differs("章鱼", "alien", "octopus", -114, -51, 78),
			put("bone", -1, -46, 78),
			put("telescope", 112, -50, 78),
			differs("汤锅", "satellite-antenna", "pot-of-food", 307, -46, 78),
			put("alembic", -273, -109, 68),
			differs("蘑菇", "alien-monster", "mushroom", -182, -114, 68),
			put("robot", -87, -117, 68),
			put("dna", 6, -115, 68),
			differs("煎蛋", "glowing-star", "cooking", 88, -122, 68),
			put("battery", 182, -108, 68),
			put("star", 286, -112, 68, 14),
			put("battery", -284, -176, 66, -8),
			differs("生日蛋糕", "package", "birthday-cake", -217, -175, 66),
			put("wrench", -145, -172, 66, -8),
			differs("小猫", null, "cat", -74, -178, 66, 14),
			put("full-moon", 2, -186, 66, 8),
			differs("月饼", "full-moon", "moon-cake", 66, -174, 66, -8),
			put("rock", 147, -182, 66, 14),
			differs("奶牛", "rock", "cow", 217, -183, 66, -8),
			put("key", 292, -183, 66, 8),
		],
	}),
}));
