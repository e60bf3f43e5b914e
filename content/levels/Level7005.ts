import { Level7005 } from "../../game/subLevelCode7/lineLevels";
import { hop, sweat, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { hang, line, picture } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/** The sun has brought flowers, and holds them out. */
const suitor = picture(
	"sun in love",
	440,
	440,
	() =>
		line("M170 250Q120 270 92 326", "#f59a2f", 20) +
		hang(icon("sun-with-face", 350), 262, 180) +
		hang(icon("bouquet", 150), 78, 350) +
		hang(icon("red-heart", 56), 66, 196) +
		hang(icon("red-heart", 38), 110, 140),
);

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
		watches: animal(
			"",
			"snowman-without-snow",
			{ hand: [0.36, 0.04] },
			{ idle: talk({ thing: icon("love-letter", 66) }), marvels: hop },
		),
		who: [
			thing("", suitor).at(122, 300),
			thing("", puddle()).at(-125, -410),
			animal("snowman", "snowman-without-snow", { size: 420, shadow: false }, { idle: sweat }).at(-125, -415),
			thing("", icon("sweat-droplets", 90)).at(25, -125),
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
