import { Level1015 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, dance, laugh, posing, shock, sleep, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** How large somebody's feet are who stretches them out towards us. */
const sole = picture("sole of a foot", 130, 190, () => {
	const skin = "#f9cdb2";
	return (
		shape("M30 60Q14 100 30 150Q40 188 70 186Q104 184 106 144Q122 96 114 56Q70 30 30 60z", "#e9ab8a") +
		oval(72, 76, 42, 32, skin) +
		oval(68, 154, 28, 24, skin) +
		oval(34, 30, 21, 27, skin) +
		[
			[64, 27, 13],
			[85, 30, 12],
			[104, 38, 11],
			[118, 51, 9],
		]
			.map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 1.25, skin))
			.join("")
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
			.map((x) => oval(x, 40, 17, 25, "#f2bd98") + times(4, (i) => disc(x - 12 + i * 8, 20, 5, "#f7cdae")))
			.join("") +
		at(
			0,
			30,
			shape("M0 160Q4 100 28 68Q40 26 84 12Q130 0 176 18Q216 44 230 160z", "#eec58a") +
				shape("M58 32Q110 4 160 19Q178 26 190 40Q120 20 58 32z", "#fbe0ae") +
				line("M56 84q10 -8 20 0M112 62q10 -8 20 0M150 90q10 -8 20 0M92 96q8 -7 16 0", "#cf9f62", 4),
		),
);

export default level(Level1015, () => ({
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
				person("", "old-woman", { clothes: "swimsuit", top: "purple" }, { idle: laugh() }).at(230, -200),
				person(
					"boy",
					"boy",
					{ build: "small", clothes: "trunks", bottom: "orange", hair: "brown" },
					{ idle: cheer() },
				)
					.at(0, -370)
					.scaled(1.5),
				...flock("crab", 10),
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
			put("speedboat", 196, 132, 62),
			inDepth(
				carrying(
					folk(
						"man-bald",
						-320,
						-150,
						{ clothes: "trunks", bottom: "red" },
						wave({ face: "shocked" }),
					).scaled(0.46),
					{
						head: hid(3, "crab", 0, -6, 70),
					},
				),
				folk("woman-blonde-hair", -236, -180, { clothes: "swimsuit", top: "pink" }, shock()).scaled(0.5),
				folk(
					"man-astronaut",
					216,
					-140,
					{ clothes: "trunks", bottom: "yellow", wears: icon("ring-buoy", 190) },
					cheer(),
				).scaled(0.46),
				folk("old-woman", 300, -180, { clothes: "swimsuit", top: "purple" }, dance()).scaled(0.5),
				[
					put("beach-with-umbrella", 316, -210, 190),
					hid(4, "crab", 330, -118, 72),
					put("sunglasses", 330, -110, 46),
				],
				[hid(5, "crab", -262, -270, 66), thing("castle", icon("castle", 170)).at(-300, -330)],
				[
					folk(
						"boy",
						-24,
						-478,
						{
							build: "small",
							clothes: "trunks",
							bottom: "orange",
							hair: "brown",
							pose: "sits",
							knees: "ahead",
							legs: false,
						},
						posing(
							{ handL: [140, 190], handR: [140, 196], lean: -6, head: 8 },
							{ face: "crying", watches: "down left", carries: true },
						),
						posing({ handL: [140, 200], handR: [140, 196] }, { face: "happy" }),
					).scaled(1.58),
					thing("left foot", sole).at(-122, -412).turned(10).scaled(-1.1, 1.1),
					thing("right foot", sole).at(74, -412).turned(-8).scaled(1.1),
					hid(6, "crab", -112, -384, 130, 8),
				],
				[
					folk("santa-claus", 264, -462, { clothes: "trunks", bottom: "red", pose: "lies" }, sleep()).scaled(
						0.6,
					),
					thing("mound", mound).at(338, -390).scaled(1.08),
				],
				[hid(7, "crab", -236, -462, 72), put("bucket", -236, -506, 110)],
				[hid(8, "crab", -330, -476, 72)],
				[hid(9, "crab", 184, -496, 70), put("watermelon", 134, -508, 84)],
				[hid(10, "crab", 300, -484, 72), put("spiral-shell", 334, -510, 100)],
			),
			foreground("coconut", "star"),
		],
	}),
}));
