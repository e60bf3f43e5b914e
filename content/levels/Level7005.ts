import { Level7005 } from "../../game/subLevelCode7/lineLevels";
import { wholePerson } from "../kit/figures";
import { park } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7005, () => ({
	row: {
		configId: 7005,
		levelName: "我爱的歌",
		title: "十首情歌，\n都是谁唱给谁的？",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7005, park(), {
		songs: [
			["sleigh", "box", "pour"],
			["cancan", "marimba", "bark", 1.2],
			["creeping", "pluck", "zip"],
			["waltz", "box", "phone"],
			["farewell", "flute", "splash"],
			["jasmine", "zheng", "magic"],
			["lullaby", "box", "snore"],
			["happy", "marimba", "knock"],
			["bullfighter", "reed", "whistle", 1.2],
			["funeral", "pluck", "eat"],
		],
		right: [
			"snowman",
			"dog-face",
			"jeans",
			"mobile-phone",
			"fishing-pole",
			"moon-cake",
			wholePerson("man-student", 60),
			"watermelon",
			"soccer-ball",
			"sunflower",
		],
	}),
}));
