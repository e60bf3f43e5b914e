import { Level1010 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, change, hop, laugh, posing, pulledDown, shake, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { at, box, disc, faint, line, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, later, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/** The deer pulls the sled by them. */
const reins = picture("reins", 70, 24, () => line("M3 3Q36 24 67 12", "#a8432f", 5));

/** He aims at the mother, beside us. */
const camera = picture("camera from the side", 154, 92, () =>
	at(
		0,
		0,
		box(104, 16, 40, 20, "#8f95a1", 6) +
			box(150, 24, 18, 12, "#f8312f", 4) +
			lit("#5d3d72", (fill) => box(74, 32, 104, 76, fill, 12)) +
			box(74, 32, 104, 18, "#eceef3", 8) +
			lit("#aeb3be", (fill) => shape("M92 50L22 36V112L92 100z", fill)) +
			line("M78 48V103M64 45V106M40 40V109", "#6d727d", 4) +
			oval(22, 74, 16, 38, "#e6e8ee") +
			oval(19, 74, 12, 31, "#23182f") +
			oval(16, 66, 5, 13, "#8fc3f0"),
		0.7,
	),
);

/** It sits in the snow and squints at what sits on its head. */
const bear = picture(
	"sitting polar bear",
	300,
	360,
	() =>
		// Feet with their soles towards us.
		oval(150, 250, 118, 104, "#a9c3de") +
		oval(150, 252, 108, 98, "#d5e4f4") +
		oval(150, 272, 66, 66, "#ecf4fc") +
		[-1, 1]
			.map(
				(side) =>
					oval(150 + side * 92, 318, 46, 40, "#a2bcd8") +
					oval(150 + side * 92, 316, 42, 36, "#d0e0f1") +
					oval(150 + side * 92, 324, 19, 14, "#8d9aab") +
					[-20, 0, 20].map((x) => disc(150 + side * 92 + x, 298 - (x ? 0 : 5), 7, "#8d9aab")).join(""),
			)
			.join("") +
		line("M62 204Q44 262 96 276M238 204Q256 262 204 276", "#9bb7d4", 46) +
		line("M62 202Q46 258 96 272M238 202Q254 258 204 272", "#d5e4f4", 38) +
		disc(82, 46, 28, "#a9c3de") +
		disc(218, 46, 28, "#a9c3de") +
		disc(82, 48, 15, "#b9c6d4") +
		disc(218, 48, 15, "#b9c6d4") +
		oval(150, 108, 96, 88, "#a9c3de") +
		oval(150, 105, 92, 84, "#e9f2fb") +
		oval(150, 132, 44, 34, "#f7fbff") +
		oval(150, 114, 19, 13, "#2f2a38") +
		line("M150 126V140M132 144Q150 156 168 144", "#2f2a38", 5) +
		[112, 188].map((x) => disc(x, 84, 17, "#ffffff") + disc(x + (150 - x) * 0.1, 75, 9, "#2f2a38")).join("") +
		line("M92 60Q110 46 126 58M174 58Q190 46 208 60", "#8d9aab", 6),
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

export default level(Level1010, () => ({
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
				animal("egg", "t-rex", { size: 440 }, { idle: hop({ speed: 0.6 }) }).at(170, -330),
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
				[hid(1, "penguin", 92, -206, 262), put("blossom", 134, -92, 62)],
				put("snowman-without-snow", 246, -74, 170),
				later(hid(4, "penguin", 90, -330, 74)),
				later(hid(5, "penguin", 190, -300, 74)),
				folk(
					"man-red-hair",
					-236,
					-200,
					{ clothes: "jacket", top: "red", bottom: "navy" },
					posing(
						{ handL: [72, 42], handR: [158, 96], lean: -8, head: -6 },
						{ watches: "down right", face: "shocked" },
					),
				).scaled(0.8),
				[
					hid(6, "penguin", -72, -290, 72),
					// Somebody takes him for one of the family.
					folk(
						"man",
						-70,
						-330,
						{ clothes: "suit", top: "black", hair: "black" },
						posing(
							{ handL: [72, 42], handR: [150, 118], lean: -6, head: -9, legL: -14, legR: 14 },
							{ watches: "down right", mouth: "smile" },
						),
					).scaled(1.04),
				],
				[beast(bear, -276, -392, 290, breathe()), hid(7, "penguin", -262, -42, 72)],
				[hid(8, "penguin", -176, -418, 76), put("bucket", -176, -468, 120)],
				[
					hid(9, "penguin", 72, -392, 74),
					beast("seal", 66, -516, 150, laugh()),
					put("soccer-ball", 146, -496, 70),
				],
				folk(
					"man-beard",
					292,
					-466,
					{ top: "orange", hair: "brown", hat: pulledDown(camera, 92) },
					posing(
						{
							handL: [74, 214],
							handR: [48, 214],
							lean: 0,
							head: 0,
						},
						{ looks: "left", mouth: "grin", carries: true },
					),
				),
				[
					put("empty-nest", -44, -424, 130),
					beast("egg", -44, -414, 84, shake(), undefined, change({ shows: icon("t-rex", 220) })),
				],
				[hid(10, "penguin", -258, -486, 72), put("backpack", -310, -494, 120)],
			),
			foreground("sled", "gloves"),
		],
	}),
}));
