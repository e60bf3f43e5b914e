import { Level5029 } from "../../game/subLevelCode5/clickFindLevels";
import { space } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5029, () => ({
	row: {
		configId: 5029,
		levelName: "太空快递",
		title: "飞船停了三分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("astronaut", { beside: "package" }),
	...pairScene(Level5029, {
		place: space({ width: 1200 }),
		ground: space({ only: [] }),
		things: [
			put("dizzy", -265, 174, 58),
			differs("甜甜圈", "ringed-planet", "doughnut", -130, 168, 58),
			put("comet", 0, 166, 58),
			put("satellite", 137, 164, 58),
			differs("红灯笼", "sun-with-face", "red-paper-lantern", 266, 177, 58),
			put("radio", -293, 44, 84),
			differs("草帽", "flying-saucer", "womans-hat", -101, 51, 84),
			put("magnet", 7, 49, 84),
			put("milky-way", 112, 36, 84),
			differs("胡萝卜", "rocket", "carrot", 302, 35, 84),
			person("left", "man-astronaut", { clothes: "overalls", top: "white" }).at(-200, -112).scaled(0.37),
			person("right", "woman-astronaut", { clothes: "overalls", top: "orange" }).at(190, -112).scaled(0.37),
			put("compass", -296, -58, 78),
			differs("章鱼", "alien", "octopus", -114, -59, 78),
			put("bone", -1, -54, 78),
			put("telescope", 112, -58, 78),
			differs("汤锅", "satellite-antenna", "pot-of-food", 307, -54, 78),
			put("alembic", -273, -123, 62),
			differs("蘑菇", "alien-monster", "mushroom", -182, -128, 62),
			put("robot", -87, -131, 62),
			put("dna", 6, -129, 62),
			differs("煎蛋", "glowing-star", "cooking", 88, -136, 62),
			put("battery", 182, -122, 62),
			put("star", 286, -126, 62, 14),
			put("battery", -284, -190, 54, -8),
			differs("生日蛋糕", "package", "birthday-cake", -217, -189, 54),
			put("wrench", -145, -186, 54, -8),
			differs("小猫", null, "cat", -74, -192, 54, 14),
			put("full-moon", 2, -200, 54, 8),
			differs("月饼", "full-moon", "moon-cake", 66, -188, 54, -8),
			put("rock", 147, -196, 54, 14),
			differs("奶牛", "rock", "cow", 217, -197, 54, -8),
			put("key", 292, -197, 54, 8),
		],
	}),
}));
