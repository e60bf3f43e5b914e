import { Level7003 } from "../../game/subLevelCode7/lineLevels";
import { wholePerson } from "../kit/figures";
import { studio } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7003, () => ({
	row: {
		configId: 7003,
		levelName: "经典主题曲",
		title: "听听主题曲，\n猜猜是哪部戏",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7003, studio(), {
		songs: [
			["fate", "strings", "bubble"],
			["farewell", "zheng", "gong"],
			["bride", "pluck", "spring"],
			["waltz", "flute", "phone"],
			["jasmine", "zheng", "tiles"],
			["sweets", "box", "eat"],
			["gallop", "pluck", "sword"],
			["creeping", "marimba", "keyboard"],
			["funeral", "reed", "knock"],
			["space", "reed", "drink"],
		],
		right: [
			"tropical-fish",
			"monkey-face",
			"rabbit-face",
			"desert-island",
			"mahjong-red-dragon",
			"candy",
			wholePerson("ninja", 60),
			"fishing-pole",
			"man-zombie",
			"steaming-bowl",
		],
	}),
}));
