import { Level7006 } from "../../game/subLevelCode7/lineLevels";
import { cheer, posing, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { basin, bathtub, electricFan, fridge } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const top = picture(
	"spinning top",
	60,
	60,
	() =>
		box(27, 2, 6, 16, "#b5713f", 3) +
		shape("M6 22H54L34 54Q30 60 26 54z", "#f7b84f") +
		shape("M12 32H48L41 43H19z", "#e0434d") +
		oval(30, 22, 24, 7, "#ffd98a"),
);

/** Its bristles are up, where one sings into it. */
const microphone = picture("toothbrush as a microphone", 130, 130, () =>
	at(65, 65, hang(icon("toothbrush", 124), 0, 0), 1, 16),
);

/** In its own puddle. */
const lying = picture("soap in a puddle", 190, 90, () =>
	[
		faint(0.6, oval(95, 60, 92, 26, "#bfe6f6") + oval(70, 56, 40, 9, "#ffffff")),
		at(95, 44, hang(flat(icon("soap", 96)), 0, 0)),
	].join(""),
);

/** They have been developed three times. */
const photographs = picture(
	"photographs on a string",
	640,
	210,
	() =>
		line("M0 14Q320 62 640 14", "#8a7a6a", 5) +
		(
			[
				[130, 30, 5],
				[320, 38, -4],
				[510, 30, 6],
			] as const
		)
			.map(([x, y, turn]) =>
				at(
					x,
					y,
					box(-66, -3, 132, 158, "#c4b6a8", 8) +
						box(-62, 0, 124, 150, "#fffdf6", 6) +
						box(-50, 12, 100, 100, "#8d939e", 3) +
						hang(icon("panda", 88), 0, 64) +
						box(-7, -12, 14, 32, "#e2a45c", 4),
					1,
					turn,
				),
			)
			.join(""),
);

/** Tiles up to the height of a shoulder, and the skirting below them. */
const tiled =
	box(0, 0, 1000, 712, "#8fcfd0") +
	times(9, (i) => box(0, 70 + i * 80, 1000, 4, "#74b9bd")) +
	times(13, (i) => box(20 + i * 80, 0, 4, 700, "#74b9bd")) +
	box(0, 0, 1000, 26, "#fff4e2") +
	box(0, 26, 1000, 7, "#5fa5aa") +
	box(0, 690, 1000, 30, "#fff4e2") +
	box(0, 720, 1000, 8, "#3f7f88");

/** Where it washes: a basin with a duck on the wall, a mat, and a towel on its rail. */
const corner = picture("washing corner", 1000, 820, () =>
	[
		tiled,
		at(
			100,
			400,
			[
				oval(400, 396, 196, 24, "#e58fa6"),
				oval(400, 391, 196, 24, "#ffb3c7"),
				oval(400, 391, 160, 17, "#ffd3df"),
				hang(basin({ width: 200, height: 280 }), 150, 262),
				hang(toned(icon("duck", 84), "#ffd23c", 0.86), 122, 148),
				line("M598 70H730", "#b98352", 12),
				disc(598, 70, 10, "#8a5a38") + disc(730, 70, 10, "#8a5a38"),
				shape("M614 66H714V270Q664 280 614 270z", "#6cc4f5"),
				shape("M614 222H714V240Q664 248 614 240z", "#ffffff"),
				shape("M614 66H714V84H614z", "#9cd9fa"),
			].join(""),
		),
	].join(""),
);

export default level(Level7006, () => ({
	row: {
		configId: 7006,
		levelName: "是谁的歌",
		title: "歌词说的就是自己，\n猜猜是谁在唱",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7006, bathroom({ only: ["window"], plain: true }), {
		plate: "foam",
		seat: corner,
		watches: person(
			"",
			"man",
			{ clothes: "towel", animal: "panda", holds: microphone },
			{
				idle: posing({ handL: [140, 170], handR: [46, 140], lean: -5, head: 6 }, { face: "laughing" }),
				marvels: cheer(),
			},
		).holding(
			thing("", icon("bubbles", 96)).at(-176, 60),
			thing("", icon("bubbles", 70)).at(170, 214),
			thing("", lying).at(168, 14),
		),
		who: [
			animal(
				"panda",
				"panda",
				{ size: 330, shadow: false },
				{ idle: talk({ face: "sad", thing: icon("camera", 110) }) },
			).at(20, -215),
			thing("", bathtub({ width: 620, height: 300 })).at(20, -290),
			thing("", icon("soap", 96)).at(-190, -150),
			thing("", photographs).at(20, -300),
		],
		lastWord: ["panda", "洗了三遍，怎么还是黑白的？", "monster"],
		songs: [
			["waltz", "marimba", "bubble"],
			["farewell", "flute", "wind"],
			["sleigh", "box", "electric"],
			["jasmine", "flute", "eat"],
			["sweets", "pluck", "brush"],
			["tigers", "box", "cry"],
			["school", "box", "alarm", 1.2],
			["cancan", "pluck", "whoosh", 1.2],
			["creeping", "marimba", "cut"],
			["funeral", "reed", "slap"],
		],
		right: [
			"soap",
			electricFan(),
			fridge(),
			"panda",
			"hair-pick",
			"mirror",
			"alarm-clock",
			top,
			"crab",
			"thong-sandal",
		],
	}),
}));
