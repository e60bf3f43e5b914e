/*
 * Defines a matching level in which theme tunes are paired with films and series, set in a studio
 * dressed as a cinema. The function draws the show in layers: a lit screen with a hole torn in it,
 * the dinosaur that came out, a monkey with its popcorn, and the backs of the next row. Small
 * helpers return pieces of markup, and picture wraps the joined pieces. Everything then goes to
 * lineMatch with songs, answers and a closing scene.
 */
import { Level7003 } from "../../game/subLevelCode7/lineLevels";
import { eat, hop, portrait, talk, watching } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { painting } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * An arm is one path drawn 27 wide and then 24 wide, so a dark edge of 1.5 is left on either side.
 * Its hand is drawn around (0, 0) and only then moved to x, y and turned; the caller picks a point
 * near the end of the path. In the tub one arm is painted before the popcorn and one after, which
 * puts the first behind it and the second in front. The seats repeat every 224, the last ending at
 * 1096 of 1100, and run down to 490, so their lower round corners lie below the picture's 430.
 */
export default level(Level7003, () => {
	/** All that can be seen of him: a hat, and a sword in the air. */
	const unseen = picture(
		"unseen hero",
		60,
		60,
		() => shape("M2 22L24 4L46 22Q24 30 2 22z", "#d9a441") + at(20, 20, markup(icon("dagger", 40))),
	);

	/** An arm in its fur, set off from the body behind it, with fingers that close. */
	const arm = (way: string, x: number, y: number, turn: number) =>
		line(way, "#5f3b2c", 27) +
		line(way, "#7a4c38", 24) +
		at(
			x,
			y,
			line("M-10 4V16M0 6V20M10 4V16", "#5d3828", 11) +
				disc(0, 0, 16, "#8f5e47") +
				line("M-10 4V15M0 6V19M10 4V15", "#a87158", 8) +
				line("M-15 -2L-21 6", "#a87158", 8),
			1,
			turn,
		);
	/** It has the whole tub to itself: one arm lies round it, and the other hand is in it already. */
	const tub = picture("tub of popcorn", 240, 240, () =>
		[
			arm("M172 96Q204 132 168 124L148 108", 138, 104, 62),
			hang(icon("popcorn", 160), 100, 140),
			arm("M48 98Q10 136 26 166L48 176", 56, 178, -84),
		].join(""),
	);

	/** Red plush, as in every cinema: whoever sits in front of us. */
	const nextRow = picture("next row of the cinema", 1100, 430, () =>
		times(
			5,
			(i) =>
				box(i * 224 - 12, 10, 212, 480, "#8a2430", 44) +
				box(i * 224 - 6, 14, 200, 480, "#c9414c", 40) +
				line(`M${i * 224 + 50} 40V430M${i * 224 + 138} 40V430`, "#a82c38", 6),
		),
	);

	/** It has smelled the popcorn, and comes out of the film for it. */
	const dinosaur = picture("dinosaur out of the film", 560, 470, () => {
		// The four colors are used by name all through the drawing. A tooth is a triangle on a
		// base from x - 12 to x + 13, and the sign of long gives its direction: from [300, 304]
		// with -34 the tip is at (302, 270), pointing up, while the upper teeth use 40 and point
		// down.
		const [skin, shade, shine, belly] = ["#4fa862", "#2f7a4a", "#7cc97f", "#cfe6a4"];
		const teeth = (list: readonly (readonly [x: number, y: number])[], long: number) =>
			list
				.map(([x, y]) => shape(`M${x - 12} ${y}L${x + 2} ${y + long}L${x + 13} ${y - 3}z`, "#fffdf0"))
				.join("");
		// The order is what makes the mouth work. The spikes come first, so the neck and head
		// cover their feet; then the inside of the mouth and the tongue, the lower jaw, both rows
		// of teeth, and only then the upper head, which hides the roots of the upper teeth. Eye,
		// nostril and spots lie on top. The inner lists are joined on their own, as the outer join
		// would otherwise put commas into the markup. The spikes turn by i * 12 - 30, from -30 to
		// 6.
		return [
			[
				[40, 110],
				[86, 62],
				[140, 32],
				[200, 16],
			]
				.map(([x, y], i) => at(x, y, shape("M-26 16L-6 -34L24 8z", "#f2a13c"), 1, i * 12 - 30))
				.join(""),
			// The mouth, and what lies in it.
			shape("M216 190L500 170L470 330L230 320z", "#7a1c2c"),
			shape("M250 300Q320 222 452 262Q474 276 452 292Q360 320 250 330z", "#f07a86"),
			// Neck and lower jaw in one.
			shape(
				"M0 470V130Q90 20 230 100L236 262Q330 318 452 286Q486 284 482 316Q470 372 350 376Q286 380 236 366Q220 420 226 470z",
				skin,
			),
			shape(
				"M236 366Q300 384 350 376Q470 372 482 316Q440 350 350 348Q270 350 214 300Q120 380 130 470H226Q220 420 236 366z",
				belly,
			),
			teeth(
				[
					[300, 304],
					[346, 306],
					[392, 302],
					[436, 294],
				],
				-34,
			),
			teeth(
				[
					[268, 196],
					[316, 194],
					[364, 192],
					[412, 188],
					[460, 182],
					[500, 172],
				],
				40,
			),
			shape(
				"M40 150Q110 10 250 20Q300 24 330 62Q440 62 512 106Q546 134 530 172Q510 192 440 194L262 206Q200 220 150 260Q60 250 40 150z",
				skin,
			),
			shape("M110 76Q170 26 250 30Q296 34 324 72Q440 72 506 112Q430 92 322 96Q240 60 110 76z", shine),
			oval(486, 122, 9, 6, shade),
			oval(262, 94, 34, 32, "#ffe27a") + oval(276, 100, 11, 17, "#2b1f2c") + disc(280, 93, 4, "#ffffff"),
			line("M222 66Q262 44 304 78", shade, 15),
			[
				[96, 180],
				[130, 220],
				[76, 250],
				[150, 160],
			]
				.map(([x, y]) => oval(x, y, 13, 10, shade))
				.join(""),
		].join("");
	});
	/** The film shows a quiet evening, and the hole through which somebody has left it. */
	const film = shining(
		picture("film on the screen", 700, 990, () =>
			[
				box(0, 0, 700, 990, "#2b1f3a", 14),
				fading(
					[
						[0, "#f7a070"],
						[0.5, "#ffd08a"],
						[1, "#ffe9b0"],
					],
					(fill) => box(14, 14, 672, 962, fill, 8),
				),
				disc(350, 330, 150, "#fff0b8"),
				shape("M14 700Q200 640 400 690T686 660V976H14z", "#e0a060"),
				shape(
					"M0 590L70 640L96 560L170 640L270 570L262 660L380 650L320 730L420 790L320 826L370 920L260 890L230 990H0z",
					"#fff8e6",
				),
				shape(
					"M0 616L76 664L108 600L168 668L244 610L240 684L340 674L294 734L380 790L294 812L330 890L240 866L206 990H0z",
					"#3a2440",
				),
			].join(""),
		),
		{ ...SCREEN, reach: 900 },
	);

	// The hole in the film is two shapes, a pale one and a dark one slightly inside it, which
	// leaves a torn rim. It opens at the left edge, and the dinosaur at x -108 is placed in front
	// of it. The film's reach of 900 stands after the spread of SCREEN and so replaces any value
	// from there. The seats come last among the onlookers to cover the others from below. Songs
	// and answers run in step: tiles and the mahjong piece are both fifth. In the closing scene
	// the portrait follows the painting at the same x, so it appears inside the frame.
	return {
		row: {
			configId: 7003,
			levelName: "经典主题曲",
			title: "听听主题曲，\n猜猜是哪部戏",
			time: 0,
			tipType: "D",
			state: 1,
		},
		...lineMatch(7003, studio(), {
			plate: "film",
			onlookers: [
				thing("", film).at(0, 110),
				thing("", dinosaur).at(-108, -300),
				animal(
					"watcher",
					"monkey",
					{ size: 430, wears: tub },
					{ idle: watching("left", eat({ thing: null, face: "alarmed" })), marvels: hop },
				).at(195, -640),
				thing("", nextRow).anchor(0.5, 1).at(0, -505),
			],
			who: [
				person(
					"",
					"man-bald",
					{ clothes: "robe", top: "orange", holds: icon("steaming-bowl", 110) },
					{ idle: eat },
				).at(215, -210),
				thing("", painting({ width: 230, height: 256, motif: "free" })).at(-70, 270),
				thing("", portrait("man-bald", 200)).at(-70, 274),
				thing("", icon("red-question-mark", 110)).at(100, 290),
				animal("monkey", "monkey", { size: 420 }, { idle: talk }).at(-140, -420),
				thing("", icon("clapper-board", 190)).at(105, -450),
			],
			lastWord: ["monkey", "师父又丢了！下集接着找！", "animal"],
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
				unseen,
				"fishing-pole",
				"man-zombie",
				"steaming-bowl",
			],
		}),
	};
});
