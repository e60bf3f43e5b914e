/*
 * Sets up a puzzle about what everybody fears most, in a graveyard at night. Among the onlookers a
 * ghost shivers before an old woman with a slipper in her raised hand; in the who cast a vampire
 * shivers behind a gravestone while she offers him a dumpling and has the last word. The moon is
 * drawn once and hung in both casts, at the same height but further left in the second. The old
 * woman keeps her apron and colour throughout, so that she is known again.
 */
import { Level7008 } from "../../game/subLevelCode7/lineLevels";
import { posing, shiver, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { graveyard } from "../kit/places";
import { at, disc, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight, unlit } from "../kit/shining";
import { gravestone } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The ghost is one outline painted twice, a lilac one and a slightly smaller pale one on top, so
 * that a lilac border stays visible; a change of its shape has to be made in both paths. Its
 * pupils sit 16 to the right of the middle of each eye, at 164 and 278, which turns its gaze
 * towards the old woman on that side. In the lantern's options reach and strength come after the
 * spread of LAMPLIGHT, and so they win over any values it has for them.
 */
export default level(Level7008, () => {
	/** It is full tonight, and somebody is out already. */
	const moon = unlit(
		picture({ name: "moon and bats", shines: null, flies: true }, 250, 420, () =>
			[
				faint(0.14, disc(125, 110, 108, "#fff3c0")),
				faint(0.2, disc(125, 110, 94, "#fff3c0")),
				disc(125, 110, 80, "#ffeeb0"),
				disc(98, 84, 15, "#f0d68a") + disc(150, 130, 21, "#f0d68a") + disc(104, 146, 10, "#f0d68a"),
				at(150, 104, hang(icon("bat", 96), 0, 0), 1, -12),
				at(66, 262, hang(icon("bat", 62), 0, 0), 1, 16),
				at(176, 330, hang(icon("bat", 46), 0, 0), 1, -8),
			].join(""),
		),
	);
	/** She has found him without it, too. */
	const lantern = shining(icon("red-paper-lantern", 170), { ...LAMPLIGHT, reach: 900, strength: 1 });

	/** Who frightens everybody else has never looked like this. */
	const frightened = picture({ name: "frightened ghost", shines: null, flies: true }, 420, 440, () =>
		[
			shape(
				"M60 420Q84 300 76 200Q84 24 216 24Q344 24 350 200Q346 300 372 420Q336 396 306 426Q270 394 232 428Q196 396 160 428Q112 396 60 420z",
				"#b9b4e6",
			),
			shape(
				"M76 408Q98 300 90 200Q98 40 212 40Q318 40 324 200Q322 300 344 404Q318 386 300 410Q266 380 230 412Q194 380 160 412Q118 386 76 408z",
				"#f1f0ff",
			),
			[148, 262]
				.map(
					(x) =>
						oval(x, 168, 44, 52, "#4a3f86") +
						oval(x, 168, 37, 45, "#ffffff") +
						disc(x + 16, 164, 11, "#2b2445"),
				)
				.join(""),
			line("M104 104Q130 78 166 92M310 104Q284 78 248 92", "#6a5fa8", 11),
			faint(0.6, oval(102, 232, 24, 14, "#f5a3c4") + oval(308, 232, 24, 14, "#f5a3c4")),
			line("M160 262q15 -24 30 0t30 0t30 0", "#4a3f86", 11),
			// It bites its nails.
			[
				[134, 300, -16],
				[276, 300, 16],
			]
				.map(([x, y, turn]) =>
					at(x, y, oval(0, 0, 36, 28, "#b9b4e6") + oval(0, -3, 31, 23, "#ffffff"), 1, turn),
				)
				.join(""),
			shape("M352 62q-20 34 0 42q22 -8 0 -42z", "#7ccbf5"),
		].join(""),
	);

	/** Behind it one is safe from everybody but her. */
	const graves = picture("graves in the grass", 1100, 490, () =>
		[
			shape("M0 70Q280 10 550 40T1100 60V490H0z", "#5d8f78"),
			shape("M0 100Q280 40 550 70T1100 90V490H0z", "#4c7d6a"),
		].join(""),
	);

	// Light comes first among the onlookers and the graves last, so that the hill covers the feet
	// of the ghost and of the old woman. In who the gravestone follows the vampire and stands at
	// the same x, -170, which is what hides him; listed before him, it would be behind his back.
	// Both poses of the watcher keep handR at 136,208, so the slipper stays up while her face and
	// her left hand change. The garlic is one of the ten pictures on the right and also lies
	// between the two in who. The name granny has to be the same in who and in lastWord.
	return {
		row: {
			configId: 7008,
			levelName: "最怕什么",
			title: "天不怕地不怕，\n就怕遇见它！",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7008, graveyard({ without: ["pumpkin"], ownSun: true }), {
			plate: "fright",
			onlookers: [
				thing("", softLight("light of the wake", 1000, 900, "#ffb878", 0.7)).at(0, -330),
				thing("", moon).at(0, 330),
				animal("", frightened, { shadow: false, marks: false }, { idle: shiver }).at(-190, -520),
				// There is nothing that her slipper hasn't sent to bed yet.
				person(
					"watcher",
					"old-woman",
					{ clothes: "apron", top: "purple", holds: icon("thong-sandal", 126), holdsIn: "right" },
					{
						idle: posing(
							{ handL: [112, 110], handR: [136, 208], lean: 5, head: 6 },
							{ face: "angry", watches: "left" },
						),
						marvels: posing(
							{ handL: [40, 60], handR: [136, 208], lean: 4 },
							{ face: "happy", watches: "left" },
						),
					},
				)
					.at(105, -760)
					.scaled(1.5),
				thing("", lantern).at(284, -508),
				thing("", graves).anchor(0.5, 1).at(0, -475),
			],
			who: [
				thing("", moon).at(-190, 330),
				animal("", wholePerson("man-vampire", 380), { size: 380 }, { idle: shiver }).at(-170, -345),
				thing("", gravestone({ width: 330, height: 190 })).at(-170, -330),
				thing("", icon("garlic", 90)).at(20, -430),
				thing("", icon("jack-o-lantern", 130)).at(275, -425),
				person(
					"granny",
					"old-woman",
					{ clothes: "apron", top: "purple", holds: icon("dumpling", 130), holdsIn: "left" },
					{ idle: talk },
				)
					.at(170, -290)
					.scaled(1.15),
			],
			lastWord: ["granny", "瞧你这脸白的！多吃点蒜！", "oldWoman"],
			right: [
				"tulip",
				"cactus",
				"wind-face",
				"clapping-hands-light",
				"garlic",
				"low-battery",
				"broom",
				"dog-face",
				"pot-of-food",
				"speaker-high-volume",
			],
		}),
	};
});
