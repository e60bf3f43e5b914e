import { Level1015 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, dance, laugh, posing, sleep, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { boatOnly } from "../kit/things/boats";
import { level } from "../level";
import { carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1015, () => {
	/** He stands on one leg, and stretches the other one out towards us, with all its toes apart. */
	const hopping = picture("legs of somebody who hops", 470, 500, () => {
		const skin = "#fad0b4";
		const shade = "#d8946f";
		return at(
			0,
			100,
			oval(96, 372, 100, 13, "#b98040") +
				// The leg that he stands on.
				shape("M58 230H132L122 350H74z", skin) +
				shape("M106 230H132L122 350H106z", shade) +
				shape("M122 336Q124 372 116 376H46Q28 372 40 356Q62 342 76 336z", skin) +
				line("M52 362V374M66 360V374M80 362V374", shade, 4) +
				// The one that hurts.
				shape("M250 130Q310 112 352 116V190Q300 204 262 212z", skin) +
				shape("M260 186Q306 176 352 168V190Q300 204 262 212z", shade) +
				shape(
					"M38 106Q110 124 184 100Q236 90 268 112Q288 156 272 206Q206 222 142 214L140 262Q92 276 42 262Q32 180 38 106z",
					"#f5831f",
				) +
				shape(
					"M41 242Q92 256 141 242L142 194Q210 202 279 184L272 206Q206 222 142 214L140 262Q92 276 42 262z",
					"#d8661b",
				) +
				at(
					376,
					62,
					shape(
						"M-40 -40Q-56 -6 -40 24Q-34 50 -30 74Q-20 100 6 98Q34 94 34 66Q34 44 46 18Q58 -16 44 -46Q0 -72 -40 -40z",
						shade,
					) +
						oval(2, -14, 44, 34, skin) +
						oval(2, 66, 28, 26, skin) +
						oval(-36, -70, 19, 26, "#f7897f") +
						[
							[-7, -80, 12, 18],
							[15, -77, 11, 16],
							[34, -67, 10, 14],
							[49, -52, 9, 13],
						]
							.map(([x = 0, y = 0, wide = 0, high = 0]) => oval(x, y, wide, high, skin))
							.join(""),
					1.36,
					12,
				),
		);
	});

	/** What swims lies in the water, not on it. */
	const surf = picture(
		"surf",
		150,
		30,
		() =>
			shape("M0 14Q18 0 36 10Q56 -2 76 10Q96 0 114 10Q134 2 150 14Q132 30 76 28Q18 30 0 14z", "#6fd0e6") +
			line("M4 13Q18 2 36 11Q56 0 76 11Q96 2 114 11Q134 4 146 13", "#ffffff", 5),
	);

	/** The children have buried him up to his beard, all but his toes. */
	const mound = picture(
		"mound of sand",
		230,
		190,
		() =>
			[90, 128]
				.map((x) => oval(x, 42, 17, 25, "#b8603e") + times(4, (i) => disc(x - 13 + i * 9, 21, 6, "#cf7f5a")))
				.join("") +
			at(
				0,
				30,
				shape(
					"M4 146Q8 98 28 68Q40 26 84 12Q130 0 176 18Q216 44 228 146Q224 160 190 157Q112 162 44 158Q6 162 4 146z",
					"#eec58a",
				) +
					shape("M58 32Q110 4 160 19Q178 26 190 40Q120 20 58 32z", "#fbe0ae") +
					line("M56 84q10 -8 20 0M112 62q10 -8 20 0M150 90q10 -8 20 0M92 96q8 -7 16 0", "#cf9f62", 4),
			),
	);

	return {
		row: {
			configId: 1015,
			levelName: "暑假沙滩",
			title: "小心脚趾！\n找出10只螃蟹",
			time: 120,
			tipType: "D",
			lists: ["主编推荐"],
		},
		card: { at: [0, -80], width: 600 },
		scene: findScene({
			place: beach({ without: ["umbrella", "boat", "star"], seed: 1 }),
			// All ten toes, and all ten crabs.
			afterwards: {
				who: [
					person("", "woman-blonde-hair", { clothes: "swimsuit", top: "pink" }, { idle: cheer() }).at(
						-230,
						-200,
					),
					person("", "old-woman", { clothes: "swimsuit", top: "purple" }, { idle: laugh() }).at(264, -200),
					person(
						"boy",
						"boy",
						{ build: "small", clothes: "trunks", bottom: "orange", hair: "brown" },
						{ idle: cheer() },
					)
						.at(0, -340)
						.scaled(1.5),
					// His feet can be counted, too.
					...flock("crab", 10, { y: -520, depth: 130 }),
				],
				lastWord: ["boy", "我数过了！\n十个脚趾都还在！", "boy"],
			},
			things: [
				put("parachute", 60, 420, 150),
				hid(1, "crab", 84, 356, 60, -24),
				put("monkey", -276, 250, 84),
				hid(2, "crab", -250, 200, 62, -30),
				put("coconut", -276, 184, 64),
				put("whale", 302, 62, 116),
				thing("", surf).at(306, 8),
				put(boatOnly("speedboat"), 196, 132, 62),
				thing("", surf).at(196, 109).scaled(0.56),
				inDepth(
					carrying(
						folk(
							"man-bald",
							-336,
							-150,
							{ clothes: "trunks", bottom: "red" },
							wave({ face: "shocked" }),
						).scaled(0.46),
						{
							head: hid(3, "crab", 0, -6, 70),
						},
					),
					folk(
						"man-astronaut",
						216,
						-140,
						{ clothes: "trunks", bottom: "yellow", wears: icon("ring-buoy", 190) },
						cheer(),
					).scaled(0.46),
					folk("old-woman", 300, -180, { clothes: "swimsuit", top: "purple" }, dance()).scaled(0.5),
					[
						put("beach-with-umbrella", 330, -196, 180),
						hid(4, "crab", 336, -108, 72),
						put("sunglasses", 336, -100, 46),
					],
					[hid(5, "crab", -262, -270, 66), thing("castle", icon("castle", 170)).at(-300, -330)],
					[
						// He hops on one leg; on the toes of the other one hangs the largest of them.
						folk(
							"boy",
							-64,
							-436,
							{
								build: "small",
								clothes: "trunks",
								bottom: "orange",
								hair: "brown",
								legs: false,
								shadow: false,
							},
							posing(
								{ handL: [150, 196], handR: [140, 190], lean: 12, head: 6, legR: 20, legL: 6 },
								{ face: "crying", watches: "down right", carries: true },
							),
							posing({ handL: [140, 200], handR: [140, 196] }, { face: "happy" }),
						).scaled(1.5),
						thing("legs", hopping).at(57, -324),
						hid(6, "crab", 128, -192, 124, -4),
					],
					[
						folk(
							"santa-claus",
							290,
							-490,
							{ clothes: "trunks", bottom: "red", pose: "lies" },
							sleep(),
						).scaled(0.54),
						thing("mound", mound).at(364, -418).scaled(1.08),
					],
					[hid(7, "crab", -236, -462, 72), put("bucket", -236, -506, 110)],
					[hid(8, "crab", -330, -436, 72)],
					[hid(9, "crab", 170, -500, 70), put("watermelon", 118, -512, 84)],
					[hid(10, "crab", 300, -484, 72), put("spiral-shell", 334, -510, 100)],
				),
				foreground("coconut", "star"),
			],
		}),
	};
});
