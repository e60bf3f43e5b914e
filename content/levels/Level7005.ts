/*
 * Sets up a puzzle about ten love songs and who sings them, on a beach at dusk. The callback first
 * draws the pictures that are special to this level, then returns a row of settings together with
 * whatever lineMatch makes of the scene. The scene has two casts. Among the onlookers a melting
 * snowman reads a love letter beneath a glowing sun; in the who cast another sun courts the
 * snowman, who gets the last word.
 */
import { Level7005 } from "../../game/subLevelCode7/lineLevels";
import { laugh, sweat, talk, watching, wholePerson } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, drawing, hang, line, markup, oval, picture } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { puddle } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Later markup covers earlier markup, so the order inside each picture matters. The suitor's arm
 * comes first: its inner end at 170,250 vanishes under the sun, and its outer end at 92,326 under
 * the bouquet. The glow likewise has to come before the listening sun.
 */
export default level(Level7005, () => {
	/** The sun has brought flowers, and holds them out. */
	const suitor = picture(
		{ name: "sun in love", shines: null, flies: true },
		440,
		440,
		() =>
			line("M170 250Q120 270 92 326", "#f59a2f", 20) +
			hang(icon("sun-with-face", 350), 262, 180) +
			hang(icon("bouquet", 150), 78, 350) +
			hang(icon("red-heart", 56), 66, 196) +
			hang(icon("red-heart", 38), 110, 140),
	);

	/** The one whom he sings to has come down to hear it better. */
	const beloved = drawing({ name: "sun that listens", shines: null, flies: true }, 640, 640, () =>
		[glow(320, 320, 320, 320, "#fff0b8", 0.95), hang(icon("sun-with-face", 430), 320, 320)].join(""),
	);
	/** Two twigs hold it by its corner. */
	const letter = drawing(
		"love letter between twigs",
		200,
		200,
		() =>
			at(122, 84, hang(icon("love-letter", 72), 0, 0), 1, -8) +
			line("M92 116L102 102L116 94M101 103L100 88", "#5c3b30", 5),
	);
	/** His feet have begun to melt. */
	const melting = unlit(
		drawing("melting feet", 340, 60, () =>
			[
				at(44, 16, markup(puddle({ width: 250, height: 40, color: "#86c3e8" }))),
				oval(300, 8, 20, 6, "#86c3e8"),
				oval(30, 22, 14, 5, "#86c3e8"),
			].join(""),
		),
	);

	// Songs and right run in parallel, ten entries each: the second song has the bark and the
	// second picture is the dog, the fifth has the splash and the fish. Move or remove an entry in
	// both lists together. The first word of lastWord has to match the name of somebody in who,
	// here the snowman.
	return {
		row: {
			configId: 7005,
			levelName: "我爱的歌",
			title: "十首情歌，\n都是谁唱给谁的？",
			time: 0,
			tipType: "D",
		},
		...lineMatch(7005, beach({ time: "dusk", only: [], ownSun: true }), {
			plate: "letter",
			onlookers: [
				thing("", beloved).at(168, -300),
				thing("", melting).at(-158, -575).scaled(1.7),
				animal(
					"watcher",
					"snowman-without-snow",
					{ size: 500, hand: [0.36, 0.04], shadow: false },
					{ idle: watching("right", talk({ thing: letter, face: "loving" })), marvels: laugh() },
				).at(-158, -580),
			],
			who: [
				thing("", suitor).at(122, 300),
				thing("", unlit(puddle({ color: "#86c3e8" }))).at(-125, -410),
				animal("snowman", "snowman-without-snow", { size: 420, shadow: false }, { idle: sweat }).at(
					-125,
					-415,
				),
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
				"fish",
				"moon-cake",
				wholePerson("man-student", 60),
				"watermelon",
				"soccer-ball",
				"sunflower",
			],
		}),
	};
});
