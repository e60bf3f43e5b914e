import { Level7002 } from "../../game/subLevelCode7/lineLevels";
import { cheer, dance, hop, portrait, shiver, talk, wholePerson } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import { at, disc, dots, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** As high as a bird's beak. */
const standingMicrophone = picture(
	"standing microphone",
	120,
	260,
	() => line("M60 90V240M26 252L60 236L94 252", "#5d6478", 9) + hang(icon("studio-microphone", 120), 60, 60),
);

/** An arm holds it up to the mouth. */
const sungInto = picture(
	"microphone at the mouth",
	240,
	240,
	() =>
		at(88, 160, hang(icon("microphone", 78), 0, 0), 1, 4) +
		// Thick where it comes out of the body, and thin round the handle.
		shape(
			"M120 176Q108 222 58 218Q14 212 14 180Q18 150 52 152Q74 156 78 178Q76 190 66 186Q62 170 48 170Q34 172 34 184Q38 198 62 196Q88 192 92 166z",
			"#e4524a",
		) +
		dots("#ffc9b0", 3.4, [
			[30, 200],
			[25, 186],
			[33, 170],
			[50, 163],
		]),
);

/** The singer's place, in the middle of the light. */
const podium = picture("podium in the light", 560, 620, () =>
	[
		fading(
			[
				[0, "#fff3c4", 0.05],
				[1, "#fff3c4", 0.5],
			],
			(fill) => shape("M210 0H350L540 560H20z", fill),
		),
		oval(280, 566, 268, 50, "#7a3428"),
		oval(280, 552, 268, 50, "#b4553c"),
		oval(280, 546, 240, 42, "#ffe2a0"),
		times(11, (i) => disc(38 + i * 48.4, 584 - Math.abs(i - 5) ** 2 * 1.1, 7, "#ffd45e")),
	].join(""),
);

export default level(Level7002, () => ({
	row: {
		configId: 7002,
		levelName: "我们的歌",
		title: "歌名里藏着歌手！\n是谁唱的，连给谁",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7002, stage(), {
		plate: "ticket",
		watches: animal("", "octopus", { wears: sungInto }, { idle: talk, marvels: hop }),
		fills: 0.86,
		seat: resized(podium, 0.6),
		card: { at: [0, 0], width: 740 },
		who: [
			animal("", "wolf", { size: 230, legs: "#4a4f66" }, { idle: dance }).at(-262, -165),
			person("", "man-bald", { clothes: "suit", top: "purple" }, { idle: dance }).at(205, -170),
			animal("", "octopus", { size: 200 }, { idle: cheer }).at(255, -455),
			thing("", icon("drum", 210)).at(-262, -190),
			thing("", icon("cloud-with-rain", 330)).at(5, 275),
			thing("", puddle({ width: 400, height: 74 })).at(10, -388),
			animal("hen", "rooster", { size: 400 }, { idle: shiver }).at(15, -390),
			thing("", standingMicrophone).at(-205, -335),
		],
		lastWord: ["hen", "再唱一首？行！\n先借把伞！", "animal"],
		songs: [
			["farmer", "pluck", "chicken"],
			["lullaby", "box", "snore", 0.9],
			["happy", "marimba", "burp"],
			["bullfighter", "reed", "ding", 0.9],
			["cancan", "box", "steps", 1.3],
			["farewell", "flute", "sigh", 0.6],
			["star", "box", "owl"],
			["organ", "strings", "howl"],
			["waltz", "pluck", "bubble"],
			["newYear", "zheng", "firecrackers"],
		],
		right: [
			"rooster",
			wholePerson("person-in-bed", 60),
			"face-with-hand-over-mouth",
			portrait("man-bald", 60),
			"ant",
			"snail",
			"owl",
			"wolf",
			"octopus",
			"dumpling",
		],
	}),
}));
