/*
 * Defines a matching level in which songs are paired with their singers, set on a stage. Most of
 * the function draws the singing octopus's surroundings: its microphones, its extra arms, the
 * podium, and a stave of notes that winds upwards. One wave function gives the path of both the
 * stave and the notes, so that they stay together. The result goes to lineMatch with the songs,
 * the right column and a closing scene in the rain.
 */
import { Level7002 } from "../../game/subLevelCode7/lineLevels";
import { cheer, dance, hop, portrait, shiver, talk, wholePerson } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import {
	at,
	disc,
	dots,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	recolored,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The extra arms are two pairs mirrored about the middle of a picture 740 wide: a microphone at x
 * 120 has its twin at 620, one at 58 has its twin at 682, and the turns change sign. Whoever moves
 * one arm has to mirror the change. For each arm the microphone is painted first and the arm over
 * it, once 44 wide and once 36, which leaves a dark edge of 4 on either side.
 */
export default level(Level7002, () => {
	/** As high as a bird's beak. */
	const standingMicrophone = picture(
		"standing microphone",
		120,
		260,
		() =>
			line("M60 90V240M26 252L60 236L94 252", "#5d6478", 9) + hang(icon("studio-microphone", 120), 60, 60),
	);

	/** An arm holds it up to the mouth. */
	const sungInto = picture(
		"microphone at the mouth",
		240,
		240,
		() =>
			// Thick where it comes out of the body; it passes behind the handle, and its tip comes back over it.
			shape(
				"M118 160Q112 204 72 204Q36 200 38 168Q42 150 60 152L66 166Q54 164 54 174Q56 186 74 184Q92 180 94 156z",
				"#d9463f",
			) +
			at(88, 148, hang(icon("microphone", 84), 0, 0), 1, 4) +
			line("M48 160Q62 150 76 164T88 184", "#c03c36", 15) +
			line("M48 159Q62 149 76 163T87 182", "#e4524a", 12) +
			dots("#ffc9b0", 2.8, [
				[57, 156],
				[70, 160],
				[79, 171],
			]),
	);

	/** Who has eight arms needs a microphone for each. */
	const choirOfArms = picture("arms with microphones", 740, 420, () =>
		(
			[
				["M300 330Q150 380 110 230Q96 170 128 120", 120, 104, 16],
				["M300 360Q60 420 44 300Q40 250 66 226", 58, 214, 22],
				["M440 330Q590 380 630 230Q644 170 612 120", 620, 104, -16],
				["M440 360Q680 420 696 300Q700 250 674 226", 682, 214, -22],
			] as const
		)
			.map(
				([way, x, y, turn]) =>
					at(x, y - 14, hang(icon("studio-microphone", 116), 0, 0), 1, turn) +
					line(way, "#c03c36", 44) +
					line(way, "#e4524a", 36),
			)
			.join(""),
	);

	/** So far to the side is its song at a height, and so large: it winds up between the cards and swells. */
	const song = (y: number) => 115 + (16 + (700 - y) * 0.05) * Math.sin((700 - y) / 82);
	/** What it sings is a stave that comes out of its mouth. */
	const melody = picture("song that winds up", 230, 720, () => {
		// One of five lines of the stave, the third (i = 2) running along the wave itself. It goes
		// from y 700 at step 0 to y 35 at step 35, and the gap between lines grows from 2 to 16.7
		// on the way. Step 0 gets no L because the M already stands before it.
		const strand = (i: number) =>
			`M${times(36, (step) => {
				const y = 700 - step * 19;
				return `${step ? "L" : ""}${(song(y) + (i - 2) * (2 + step * 0.42)).toFixed(1)} ${y + (i - 2) * 3}`;
			})}`;
		// The notes ask the same wave for their x, so they ride on the stave: at y 610 it gives
		// about 133. The inner shift by half the size brings a note's middle to the origin, so
		// that the outer one turns it about itself. Recoloring answers with one color for every
		// part, the same as the stave's.
		return (
			faint(
				0.5,
				times(5, (i) => line(strand(i), "#ffe7ad", 3)),
			) +
			(
				[
					["musical-note", 610, 44, 10],
					["musical-notes", 520, 62, -12],
					["musical-note", 418, 74, 14],
					["musical-notes", 300, 92, -8],
					["musical-note", 186, 96, 12],
					["musical-notes", 66, 118, -10],
				] as const
			)
				.map(([what, y, size, turn]) =>
					at(
						song(y),
						y,
						at(
							-size / 2,
							-size / 2,
							recolored(markup(icon(what, size)), () => "#ffe7ad"),
						),
						1,
						turn,
					),
				)
				.join("")
		);
	});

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

	// The podium's lamps follow its rim: the middle one is at y 584, the outermost at 584 - 25 *
	// 1.1 = 556.5. Among the onlookers the octopus comes after the arms, so its body hides where
	// they begin. In the closing scene cloud, hen and puddle stand almost in one column, at x 5,
	// 15 and 10. The ten songs run in step with the ten entries on the right: chicken is first, as
	// is the rooster, and howl is eighth, as is the wolf. Insert or reorder in both lists.
	return {
		row: {
			configId: 7002,
			levelName: "我们的歌",
			title: "歌名里藏着歌手！\n是谁唱的，连给谁",
			time: 0,
			tipType: "D",
		},
		...lineMatch(7002, stage(), {
			plate: "ticket",
			onlookers: [
				thing("", resized(podium, 0.95)).at(0, -330),
				thing("", melody).at(-8, 180),
				thing("", choirOfArms).at(0, -340).scaled(0.93),
				animal(
					"watcher",
					"octopus",
					{ size: 480, wears: sungInto },
					{ idle: talk({ face: "content" }), marvels: hop },
				).at(0, -575),
			],
			who: [
				animal("", "wolf", { size: 230, legs: "#4a4f66" }, { idle: dance }).at(-262, -165),
				person("", "man-bald", { clothes: "suit", top: "purple" }, { idle: dance }).at(205, -170),
				thing("", icon("drum", 210)).at(-262, -190),
				thing("", icon("cloud-with-rain", 330)).at(5, 340),
				thing("", puddle({ width: 400, height: 74 })).at(10, -388),
				animal("", "octopus", { size: 200 }, { idle: cheer }).at(255, -455),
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
	};
});
