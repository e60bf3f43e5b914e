import { Level7005 } from "../../game/subLevelCode7/lineLevels";
import { hop, sweat, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { puddle } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7005, () => ({
	row: {
		configId: 7005,
		levelName: "我爱的歌",
		title: "十首情歌，\n都是谁唱给谁的？",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7005, beach({ time: "dusk", only: ["palm"], ownSun: true }), {
		plate: "letter",
		watches: animal("", "snowman-without-snow", {}, { marvels: hop }),
		who: [
			thing("", icon("sun-with-face", 340)).at(200, 330),
			thing("", puddle()).at(-90, -345),
			animal("snowman", "snowman-without-snow", { size: 420, shadow: false }, { idle: sweat }).at(-90, -350),
			thing("", icon("bouquet", 150)).at(205, 130),
			thing("", icon("sweat-droplets", 90)).at(60, -60),
		],
		lastWord: ["snowman", "花放下，你别过来！", "boy"],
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
