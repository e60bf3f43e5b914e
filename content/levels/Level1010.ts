/*
 * Builds a snowy scene with a mother penguin to find and nine young ones to count. She is number 1
 * and has a picture of her own, while 2 to 10 are the plain penguin icon at much smaller sizes.
 * The egg in the nest is no find, but it links the two halves: acted on, it shows a dinosaur, and
 * afterwards the grown dinosaur speaks under the name egg. Much of the scene consists of small
 * groups whose places and angles fit each other, and which have to be moved as one.
 */
import { Level1010 } from "../../game/subLevelCode1/findSpotLevels";
import { change, laugh, nod, posing, shake, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { disc, faint, hang, line, picture, shape } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, wearer } from "../scene/crowd";
import { findScene, hid, later, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * These pictures work by layers. The mother is the ordinary icon with two slanted strokes over her
 * eyes for brows, so she differs from her young by more than size. The nest gets its heap of snow
 * after the icon, first the bluish shape and then a smaller white one, which leaves a shaded edge
 * and buries the lower part. In the trail, each row of numbers is x, y and radius of one flake,
 * and the flakes come last to stay at full strength over the fainter streak.
 */
export default level(Level1010, () => {
	/** The deer pulls the sled by them. */
	const reins = picture("reins", 70, 24, () => line("M3 3Q36 24 67 12", "#a8432f", 5));

	/** Her child is in a stranger's arms. */
	const mother = picture("cross mother penguin", 400, 400, () =>
		[hang(icon("penguin", 400), 200, 200), line("M140 62L186 82M262 62L216 82", "#1f1830", 13)].join(""),
	);

	/** Somebody has set it down in a heap of snow. */
	const nest = picture(
		"nest in the snow",
		190,
		140,
		() =>
			hang(icon("empty-nest", 130), 95, 70) +
			shape(
				"M4 134Q14 100 44 98Q58 82 84 98Q104 108 122 94Q150 86 160 106Q182 112 186 134Q96 146 4 134z",
				"#c3d6ea",
			) +
			shape(
				"M12 124Q22 102 46 100Q60 86 84 101Q104 112 124 97Q148 90 158 108Q174 112 178 124Q96 136 12 124z",
				"#f6fbff",
			),
	);

	/** They fly, and leave glittering snow behind. */
	const trail = picture("trail of snow", 300, 150, () =>
		[
			faint(0.75, shape("M4 30Q120 54 292 140Q130 96 4 66z", "#ffffff")),
			...[
				[60, 22, 6],
				[112, 40, 9],
				[150, 104, 7],
				[196, 70, 8],
				[236, 124, 5],
				[260, 96, 6],
			].map(([x, y, r]) => disc(x, y, r, "#ffffff")),
		].join(""),
	);

	// Nine appears three times and has to agree: in the title, in the flock shown afterwards, and
	// in the finds 2 to 10. The deer, the reins, the sled and penguin 2 are all tilted by 12, so a
	// change of slope concerns all four; the penguin is listed before the sled, which covers its
	// lower part. Penguin 7 has scene coordinates, with the same x of -268 as the man in the bear
	// suit, whereas penguin 6 is placed from the man who carries it. The egg shares the nest's x
	// of -44 and follows it in the list.
	return {
		row: {
			configId: 1010,
			levelName: "企鹅妈妈数娃娃",
			title: "先找到企鹅妈妈\n再数齐9只小企鹅",
			time: 120,
			tipType: "D",
			lists: "none",
		},
		card: { at: [60, -80], width: 740 },
		scene: findScene({
			place: snowLand({ only: ["trees", "hut"] }),
			// Nine, and one that hatched among them.
			afterwards: {
				who: [
					animal("mother", "penguin", { size: 420 }, { idle: shock }).at(-170, -290),
					animal("egg", "t-rex", { size: 440 }, { idle: nod() }).at(170, -330),
					...flock("penguin", 9),
				],
				lastWord: ["egg", "妈妈！还有我！", "baby"],
			},
			things: [
				thing("trail", trail).at(180, 392),
				put("deer", -98, 440, 170, 12),
				thing("reins", reins).at(-16, 412).turned(12),
				hid(2, "penguin", 54, 456, 68, 12),
				put("sled", 42, 402, 130, 12),
				inDepth(
					[hid(3, "penguin", -306, 214, 72), put("evergreen-tree", -306, 76, 380)],
					[hid(1, mother, 176, -50, 460, 14), put("blossom", 160, 166, 84)],
					later(hid(4, "penguin", 66, -330, 80)),
					later(hid(5, "penguin", 272, -330, 80)),
					put("snowman-without-snow", 316, -452, 140),
					// Somebody in black and white is taken for one of the family, and can't help it.
					carrying(
						folk(
							"man",
							-92,
							-350,
							{ clothes: "suit", top: "black", hair: "black" },
							posing(
								{ handL: [34, 76], handR: [46, 84], lean: 7, head: 5 },
								{ face: "scared", watches: "up right", carries: true },
							),
						).scaled(1.16),
						{ right: hid(6, "penguin", -112, 74, 130) },
					),
					wearer(
						folk(
							"man",
							-268,
							-262,
							{ animal: "bear", build: "fat" },
							posing(
								{ handL: [70, 236], handR: [70, 236], lean: -4, head: 6 },
								{ face: "scared", watches: "up" },
							),
						).scaled(0.94),
						hid(7, "penguin", -268, 130, 78),
					),
					[hid(8, "penguin", -176, -418, 76), put("bucket", -176, -468, 120)],
					[
						hid(9, "penguin", 72, -392, 74),
						beast("seal", 66, -516, 150, laugh()),
						put("soccer-ball", 146, -496, 70),
						// It looks out of its hole in the ice.
						put(puddle({ width: 150, height: 44, color: "#6fb8e6" }), -6, -616, 150),
						put("fish", -6, -592, 74, -14),
					],
					[
						put(nest, -44, -424, 190),
						beast("egg", -44, -414, 84, shake(), undefined, change({ shows: icon("t-rex", 220) })),
					],
					// It holds on to his trouser leg.
					hid(10, "penguin", -186, -322, 88, -10),
				),
				foreground("sled", "gloves"),
			],
		}),
	};
});
