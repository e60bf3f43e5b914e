import { Mask } from "../../engine";
import { Level9011 } from "../../game/subLevelCode9/Level9011";
import { faced } from "../kit/faced";
import { dance, sulk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { animal } from "../scene/people";
import { ball, plank, solid, wall } from "../scene/physics";
import { bubble, stage } from "../scene/stage";
import { group, Thing, thing } from "../scene/thing";

const drop = picture(
	"drop",
	26,
	26,
	() => disc(13, 13, 13, "#2f8fd0") + disc(13, 12, 11, "#52b7f0") + faint(0.7, disc(9, 8, 3.5, "#ffffff")),
);
const BURIED: readonly (readonly [what: IconName, x: number, y: number, size: number, turn: number])[] = [
	["spiral-shell", 428, 118, 74, -20],
	["bone", 84, 322, 80, 15],
	["coral", 436, 500, 78, 8],
	["spiral-shell", 250, 268, 48, 60],
];
const sand = picture(
	"sand",
	520,
	640,
	() =>
		box(0, 0, 520, 640, "#e9b96e") +
		box(0, 0, 520, 14, "#f6d493") +
		[
			[70, 120],
			[210, 260],
			[400, 90],
			[330, 420],
			[120, 500],
			[450, 560],
			[60, 330],
		]
			.map(([x, y], i) => disc(x, y, 9 + (i % 3) * 3, "#d49f55"))
			.join("") +
		// Layers, and what the sea has left in them.
		faint(
			0.4,
			times(4, (i) =>
				line(`M0 ${90 + i * 150}q65 ${i % 2 ? 26 : -26} 130 0t130 0t130 0t130 0`, "#d49f55", 10),
			),
		) +
		BURIED.map(([what, x, y, size, turn]) => at(x, y, hang(icon(what, size), 0, 0), 1, turn)).join(""),
);

/** What is behind the sand: still wet, and nothing else is seen through the holes. */
const wet = picture("wet sand", 520, 640, () => box(0, 0, 520, 640, "#a06f3f"));
/** Where the drops are wanted. */
const soil = picture(
	"soil",
	800,
	300,
	() =>
		shape("M0 16Q100 0 200 12T400 10T600 12T800 14V300H0z", "#6b452c") +
		[-1, 1]
			.map((side) =>
				line(
					`M345 24Q${345 + side * 14} 60 ${345 + side * 52} 78M345 24Q${345 + side * 4} 80 ${345 + side * 20} 118`,
					"#b98d5e",
					7,
				),
			)
			.join(""),
);
const gate = picture(
	"gate",
	260,
	30,
	() =>
		box(0, 0, 260, 30, "#ffffff", 8) +
		times(4, (i) => shape(`M${14 + i * 64} 0h32l-14 30h-32z`, "#e5484d")) +
		box(0, 24, 260, 6, "#b9c0cc", 3),
);
const rocks = picture(
	"rocks",
	346,
	54,
	() =>
		shape(
			"M4 34L14 12L60 6L84 14L120 4L172 8L196 16L240 6L300 8L338 18L342 38L318 48L250 46L226 50L150 46L118 52L50 48L16 46z",
			"#7d8698",
		) +
		shape(
			"M14 12L60 6L84 14L76 26L24 28zM92 14L120 4L172 8L190 18L176 28L104 28zM204 16L240 6L300 8L330 18L316 28L214 28z",
			"#a9b2c3",
		),
);
/** Stones that nobody digs through, as high as a plank. */
const stones = (number: number, x: number, y: number, angle: number) =>
	solid(thing(`box${number}`, rocks).at(x, y).turned(angle), { shapes: [{ width: 330, height: 30 }] });

const thirsty = faced(icon("wilted-flower", 190), "sad", 28, 27, 3.2);
/** Its head has sunk to the ground. */
const dried = picture("dried", 200, 200, () =>
	at(50, -8, markup(faced(icon("wilted-flower", 190), "asleep", 28, 27, 3.2)), 1, 14),
);
/** Its stem reaches down to where the wilted one stood. */
const blooming = faced(
	picture("blooming", 290, 250, () => at(0, 34, markup(icon("rose", 210)))),
	"happy",
	-40,
	0,
	4.6,
);

export default level(Level9011, () => ({
	row: {
		configId: 9011,
		orderId: 9917,
		levelName: "挖沙引水",
		title: "小花渴坏了！挖开沙子引水\n60秒后，闸门就关上",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, -560], width: 380 },
	settings: {
		vacancy: ball("drop", drop, { friction: 0, bounce: 0.25 }),
		shazi: solid(new Thing("shazi").size(40, 40)),
	},
	...stage({
		place: beach({ only: [] }),
		things: [
			// What the finger has dug away is seen through.
			thing("", wet).at(-10, -250),
			group("sand", thing("", sand).at(-10, -250)).with(Mask, { inverted: true, circles: [] }),
			plank(1, -300, 0, 60, 1300),
			plank(2, 280, 0, 60, 1300),
			wall(3, 0, 620, 700, 40),
			plank(5, -215, 165, 150, 20, -22),
			plank(6, 195, 165, 150, 20, 22),
			// Rocks that nobody digs through: the way goes round them.
			stones(8, -105, -95, -9),
			stones(9, 85, -265, 9),
			stones(10, -105, -435, -9),
			thing("", icon("cloud", 380)).at(-10, 520),
			group("box", new Thing("nothing")).at(-10, 510),
			thing("soil", soil).at(0, -784),
			animal(
				"nv",
				thirsty,
				{ size: 190 },
				{ idle: sulk(), idle2: dance({ shows: blooming }), idle3: sulk({ shows: dried }) },
			).at(-10, -650),
			// They close before its stem.
			solid(thing("box4", gate).at(265, -596), { shapes: [{ width: 260, height: 24 }] }),
			solid(thing("box7", gate).at(-285, -596), { shapes: [{ width: 260, height: 24 }] }),
		],
		bubbles: [bubble("nv", -10, -420)],
	}),
	speech: [says(1, "nv", "咕嘟咕嘟……有冰的吗？", "girl"), says(2, "nv", "等你挖通，我都成书签了。", "girl")],
}));
