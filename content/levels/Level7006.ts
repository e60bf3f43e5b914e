/*
 * Sets up a second song puzzle, in a bathroom, where the words of each song describe whoever sings
 * it. Small pictures are drawn first and then worn, held or hung by the figures: the foam and the
 * duck are hats, the toothbrush is a microphone. The onlookers are two bathers behind one overfull
 * tub. The who cast is a panda with a camera, whose photographs hang on a string and who speaks
 * the last word.
 */
import { Level7006 } from "../../game/subLevelCode7/lineLevels";
import { cheer, posing, talk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { bathtub, electricFan, fridge } from "../kit/things";
import { toned } from "../kit/toned";
import { turned } from "../kit/turned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Foam is shaded in two ways. On the head each bubble brings its own blue edge, so edges show
 * between neighbours; in heaps all the blue discs come first and the white ones after, so they
 * melt into one mass. A heap of size 38 at 330,70 gets a white disc of radius 34.2 at about
 * 327,67, which leaves the blue showing mostly at the lower right. The tub's first heaps are
 * painted before its wall and rim, which hide their feet, and the second ones after, so that they
 * spill over.
 */
export default level(Level7006, () => {
	// Drawn 60 by 60, the size that other drawn answers in these levels have too. The oval comes
	// last because it covers both the foot of the handle, which ends at y 18, and the straight
	// upper edge of the body at y 22.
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
	const microphone = turned(icon("toothbrush", 124), 16, 130, 130);

	// The plain duck icon is tinted yellow here, and the boy in the tub wears the result as his
	// hat.
	const rubberDuck = toned(icon("duck", 150), "#ffd23c", 0.86);

	/** Half of a bottle of shampoo. */
	const foam = picture("foam on the head", 130, 100, () =>
		[
			[34, 70, 24],
			[96, 70, 24],
			[48, 50, 26],
			[82, 48, 27],
			[66, 26, 20],
			[66, 74, 26],
		]
			.map(([x, y, r]) => disc(x, y + 4, r, "#cfe6f4") + disc(x, y, r - 2, "#ffffff"))
			.join(""),
	);

	/** Heaps of foam, each lit from the upper left: where, and how large. */
	const heaps = (all: readonly (readonly [x: number, y: number, size: number])[]) =>
		all.map(([x, y, size]) => disc(x, y, size, "#c3e0f0")).join("") +
		all.map(([x, y, size]) => disc(x - size * 0.07, y - size * 0.09, size * 0.9, "#ffffff")).join("") +
		all.map(([x, y, size]) => disc(x + size * 0.2, y + size * 0.3, size * 0.44, "#e6f3fa")).join("");
	/** There is hardly room for the water: foam stands above its rim, and runs down. */
	const fullTub = picture(
		"tub for two",
		800,
		560,
		() =>
			heaps([
				[330, 70, 38],
				[250, 84, 30],
				[410, 60, 46],
				[480, 84, 34],
				[62, 56, 54],
				[140, 84, 34],
				[740, 61, 56],
				[660, 82, 38],
				[580, 92, 28],
			]) +
			lit("#f7a8b8", (fill) => shape("M14 96Q400 170 786 96V560H14z", fill)) +
			shape("M14 104Q400 178 786 104V140Q400 214 14 140z", "#d9788f") +
			line("M8 94Q400 168 792 94", "#e9dccf", 40) +
			line("M8 88Q400 162 792 88", "#fffaf2", 28) +
			line("M70 220Q64 330 96 420", "#ffd3dc", 18) +
			heaps([
				[196, 128, 34],
				[240, 140, 26],
				[216, 172, 24],
				[220, 208, 13],
				[600, 132, 30],
				[640, 124, 38],
				[636, 168, 22],
			]),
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

	// Songs and right again pair up by position: the seventh song has the alarm and the seventh
	// picture is the alarm clock, the eighth goes with the drawn top. The tub is listed after both
	// bathers so that it covers their legs, and the panda's bathtub follows the panda for the same
	// reason. The pegs of the photographs lie on the curve of their string, which sags to y 38 at
	// x 320 and passes about y 30 at x 130; if the string changes, they have to move too.
	return {
		row: {
			configId: 7006,
			levelName: "是谁的歌",
			title: "歌词说的就是自己，\n猜猜是谁在唱",
			time: 0,
			tipType: "D",
		},
		...lineMatch(7006, bathroom({ only: ["window"], plain: true, freeCorners: true }), {
			plate: "foam",
			onlookers: [
				person(
					"watcher",
					"man",
					{ clothes: "towel", animal: "panda", holds: microphone, hat: foam },
					{
						idle: posing(
							{ handL: [64, 100], handR: [40, 146], lean: 4, head: 8 },
							{ face: "laughing", watches: "left" },
						),
						marvels: cheer(),
					},
				)
					.at(128, -750)
					.scaled(1.54),
				// Whoever shares the bath has to listen.
				person(
					"",
					"boy",
					{ clothes: "trunks", build: "small", hat: rubberDuck },
					{
						idle: posing(
							{ handL: [66, 236], handR: [66, 236], lean: 7, head: 6 },
							{ face: "straining", watches: "right" },
						),
					},
				)
					.at(-182, -720)
					.scaled(1.5),
				thing("", fullTub).anchor(0.5, 1).at(0, -420),
			],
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
			lastWord: ["panda", "洗了三遍，黑眼圈怎么还在？", "monster"],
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
	};
});
