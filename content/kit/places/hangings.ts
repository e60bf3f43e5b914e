/*
 * Builds SVG markup, as strings, for things that decorate a wall. The colours are first derived
 * from one site's wall colour and variety; each drawing function takes that set and joins its
 * layers with `+`, so whatever comes later in an expression is painted over what came before.
 * Every piece is drawn in its own coordinates near the origin, with y growing downwards, and keeps
 * no state, so the same tones give the same markup. Small helpers add the shadows, boards, books
 * and plants that several pieces share. The table at the end ties each drawing function to its
 * size and to the words that rule it out.
 */
import { glow } from "../gradients";
import { box, boxes, dark, disc, dots, light, line, type Markup, mix, oval, shape, times } from "../shapes";
import type { Site } from "./place";

// What people hang on their walls, in the colours of the wall, so that it never competes with what a level is about. None of
// it can be read, and none looks like something to find.

/** The colours of a wall's things. */
export interface Tones {
	/**
	 * The colour that the others are derived from. Drawing functions also mix their own fixed
	 * accents with it, such as the red of a cord or the gold of a pendulum, so that these follow
	 * the wall too.
	 */
	readonly wall: string;
	readonly wood: string;
	/**
	 * Made from the wall by lightening it, so it serves as the pale ground of pictures, sheets and
	 * labels and changes with the room.
	 */
	readonly paper: string;
	readonly metal: string;
	readonly leaf: string;
	/** Of the shadow that they throw on the wall. */
	readonly shade: string;
	/** Some others, which are different in each room. */
	readonly tints: readonly [string, string, string, string];
	/**
	 * Has to be a whole number, zero or more. It is added to counters and reduced with `%`, to
	 * pick list entries or to be compared with 0 and 1. With a negative or broken number some
	 * remainders match nothing, and photographs, for one, would lose frames.
	 */
	readonly variety: number;
}

/**
 * One more than the four tints that a room gets, so each variety leaves one out. Variety 3 takes
 * the entries 3, 4, 0 and 1 and leaves out entry 2.
 */
const TINTS = ["#c8694c", "#4f8f86", "#d39a3c", "#5f7fb0", "#a8688a"];

/**
 * Everything is worked out from the wall colour, and `variety` is handed on unchanged because the
 * drawing functions use it again for sizes, order and frames.
 */
export function tonesOf({ wall, variety }: Site): Tones {
	// The remainder wraps round the list, so any whole variety from zero up finds a colour. If the
	// index finds none, the wall is mixed with itself instead of with `undefined`.
	const tint = (i: number) => mix(wall, TINTS[(i + variety) % TINTS.length] ?? wall, 0.52);
	return {
		wall,
		wood: mix(wall, "#8a5433", 0.58),
		paper: light(wall, 0.72),
		metal: mix(wall, "#77808c", 0.5),
		leaf: mix(wall, "#4f8a5c", 0.58),
		shade: dark(wall, 0.17),
		tints: [tint(0), tint(1), tint(2), tint(3)],
		variety,
	};
}

/**
 * The corner is the upper left one. A thing that stands on something therefore has its top at the
 * foot minus its height.
 */
type Box = readonly [x: number, y: number, width: number, height: number];

/**
 * Gives new boxes of the same size and leaves the list as it was, which matters because `hung`
 * draws the same list again, unmoved, over the shadows.
 */
const moved = (list: readonly Box[], x: number, y: number) =>
	list.map(([left, top, width, height]) => [left + x, top + y, width, height] as const);
/**
 * Takes `by` off all four sides, so the size shrinks by twice that: [0, 36, 116, 148] by 9 becomes
 * [9, 45, 98, 130]. A box must be wider and higher than twice `by`, or it ends up with nothing or
 * less than nothing.
 */
const inset = (list: readonly Box[], by: number) =>
	list.map(([x, y, width, height]) => [x + by, y + by, width - 2 * by, height - 2 * by] as const);

/** Boxes that hang there, with their shadows. */
const hung = (t: Tones, fill: string, list: readonly Box[]) =>
	boxes(t.shade, moved(list, 7, 10)) + boxes(fill, list);

/** The same of any outline. */
const cast = (t: Tones, d: string, fill: string) =>
	`<path transform="translate(7 10)" d="${d}" fill="${t.shade}"/>${shape(d, fill)}`;

/** A board on the wall, on which things stand: `y` is its upper edge. */
const board = (t: Tones, x: number, y: number, width: number) =>
	box(x + 8, y + 12, width - 4, 16, t.shade) +
	boxes(dark(t.wood, 0.2), [
		[x + 26, y + 10, 10, 20],
		[x + width - 36, y + 10, 10, 20],
	]) +
	box(x, y, width, 13, t.wood) +
	box(x, y, width, 4, light(t.wood, 0.35));

/** Books side by side, from x on. */
function books(t: Tones, x: number, foot: number, count: number): Markup {
	// One list for each tint, so that all books of a colour go into a single call at the end.
	// `map` makes a fresh array for each; one shared array would put every book into every colour.
	const all = t.tints.map((): Box[] => []);
	// Kept apart from the books, since they are painted after all of them.
	const bands: Box[] = [];
	let left = x;
	for (let i = 0; i < count; i++) {
		// Runs from 0 to 4. As 7 leaves 2 when divided by 5, the value moves on by two each time,
		// and five books in a row have all five values: with variety 0 they are 0, 2, 4, 1, 3.
		const pick = (i * 7 + t.variety) % 5;
		// Widths go from 15 to 23 in steps of 2, heights from 58 to 88 in steps of 6. With variety
		// 0 the first three books are 15 by 58, 19 by 88 and 23 by 82.
		const [wide, high] = [15 + pick * 2, 58 + ((i * 11 + t.variety) % 6) * 6];
		// The colour mixes the position with `pick`, so it doesn't simply go round: with variety 0
		// the first four books take the tints 0, 1, 2 and 2. Subtracting the height from `foot`
		// makes all of them stand on one line.
		all[(i * 3 + pick) % 4]?.push([left, foot - high, wide, high]);
		// Only books at least 19 wide get a band, 12 below their upper edge.
		if (pick > 1) bands.push([left, foot - high + 12, wide, 6]);
		// Leaves a gap of 1. Five books always take 100 in all, whatever the variety, and seven at
		// most 144; the shelves that call this rely on such limits to keep the books clear of the
		// vase and within the board.
		left += wide + 1;
	}
	// The books don't overlap, so drawing them by colour and not from left to right changes
	// nothing. The bands have to come last, or the books would cover them.
	return all.map((some, i) => boxes(t.tints[i] ?? t.wood, some)).join("") + boxes(t.paper, bands);
}

/** A vase with a twig. */
const vase = (t: Tones, x: number, foot: number) =>
	line(
		`M${x} ${foot - 50}q-4 -40 -26 -62M${x} ${foot - 50}q2 -48 22 -74M${x - 8} ${foot - 84}l18 -22`,
		t.wood,
		4,
	) +
	dots(t.tints[0], 15, [
		[x - 26, foot - 112],
		[x - 12, foot - 94],
		[x + 22, foot - 124],
		[x + 12, foot - 104],
		[x + 4, foot - 76],
	]) +
	shape(
		`M${x - 9} ${foot - 56}h18q-2 10 8 20q12 18 -5 36h-24q-17 -18 -5 -36q10 -10 8 -20z`,
		mix(t.tints[1], t.paper, 0.3),
	);

/** A plant whose leaves hang over the edge of a shelf. */
const trailing = (t: Tones, x: number, foot: number, long: number) =>
	shape(`M${x - 24} ${foot - 38}h48l-7 38h-34z`, t.tints[2]) +
	`<path d="M${x - 14} ${foot - 42}q-36 -14 -38 34t-6 ${long}M${x + 12} ${foot - 42}q34 -16 34 28t8 ${Math.round(long * 0.5)}M${x - 16} ${foot - 50}q18 -16 34 0M${x} ${foot - 60}v-4" fill="none" stroke="${t.leaf}" stroke-width="19" stroke-linecap="round" stroke-dasharray=".1 14"/>`;

/** Somebody in a photograph: `y` is its lower edge. */
const bust = (x: number, y: number, size: number) =>
	`M${x - size * 1.8} ${y}q0 -${size * 2} ${size * 1.8} -${size * 2}t${size * 1.8} ${size * 2}z`;

/**
 * The frames are 14 apart, more than the 7 across and 10 down of a shadow. They are drawn in two
 * lots, so with narrower gaps a shadow from the second lot would fall on a frame of the first. The
 * pictures are placed by hand: the mountains start at 254, 98, which is the lower left corner of
 * the fourth box after an inset of 16. Whoever moves a box must move its picture too.
 */
const PHOTOS: readonly Box[] = [
	[0, 36, 116, 148],
	[130, 0, 94, 104],
	[130, 118, 94, 122],
	[238, 22, 122, 92],
	[238, 128, 86, 112],
];

/** Framed photographs of a family, each of another size. */
function photographs(t: Tones): Markup {
	// Deals the frames out by turns between two colours, and an odd variety swaps them. With
	// variety 0 the frames 0, 2 and 4 are of wood; with variety 1 it is 1 and 3.
	const some = (from: number) => PHOTOS.filter((_, i) => (i + t.variety) % 2 === from);
	// The middle, the lower edge and the radius of the head. For [177, 92, 15] the shoulders reach
	// from 150 to 204 and up to 62, and the head is centred at 53, so it dips 6 into the shoulders
	// and leaves no gap. The first two people share one frame.
	const people = [
		[40, 172, 15],
		[78, 172, 12],
		[177, 92, 15],
		[177, 228, 17],
		[281, 228, 14],
	] as const;
	// Frames first, then the paper mount, then the picture's ground, and people and mountains on
	// top. Each inset is taken from the same outer boxes, so the mount shows as an edge 7 wide.
	return (
		hung(t, t.wood, some(0)) +
		hung(t, mix(t.paper, t.metal, 0.35), some(1)) +
		boxes(t.paper, inset(PHOTOS, 9)) +
		boxes(mix(t.paper, t.tints[1], 0.4), inset(PHOTOS, 16)) +
		// A trip to the mountains.
		shape("M254 98v-22l30 -26l24 20l14 -8l22 20v16z", t.leaf) +
		disc(322, 54, 8, t.paper) +
		shape(people.map(([x, y, size]) => bust(x, y, size)).join(""), t.tints[0]) +
		people.map(([x, y, size]) => disc(x, y - size * 2.6, size, mix(t.wall, "#b87a5c", 0.5))).join("")
	);
}

/** Two shelves, one beside and above the other, with books and a vase. */
const bookshelves = (t: Tones) =>
	books(t, 8, 226, 7) +
	vase(t, 206, 226) +
	board(t, 0, 226, 250) +
	books(t, 236, 96, 5) +
	trailing(t, 166, 96, 40) +
	board(t, 120, 96, 230);

/** A shelf with plants, of which one hangs far down. */
const plants = (t: Tones) =>
	trailing(t, 60, 136, 60) + vase(t, 140, 136) + trailing(t, 214, 136, 34) + board(t, 0, 136, 270);

/** A coat, a hat, a scarf and a bag on their hooks. */
const coats = (t: Tones) =>
	hung(t, t.wood, [[0, 20, 290, 22]]) +
	box(0, 20, 290, 6, light(t.wood, 0.3)) +
	cast(t, "M34 58q18 12 36 0l20 12l10 112h-18l-8 -72v84h-44v-84l-8 72h-18l10 -112z", t.tints[3]) +
	line("M52 66v124M34 58q4 22 18 26q14 -4 18 -26", dark(t.tints[3], 0.18), 4) +
	dots(dark(t.tints[3], 0.3), 7, [
		[60, 104],
		[60, 128],
		[60, 152],
	]) +
	cast(t, "M112 48h20l10 110h-22l-4 -60l-8 82h-22z", t.tints[0]) +
	cast(t, "M160 62q34 -56 58 0q16 4 16 14h-90q0 -10 16 -14z", t.tints[2]) +
	cast(t, "M226 110h52l8 62h-68z", t.tints[1]) +
	line("M236 110q16 -96 32 0", t.tints[1], 7) +
	dots(t.metal, 12, [
		[52, 42],
		[122, 42],
		[190, 42],
		[252, 42],
	]);

/** A painted scroll: mountains in mist, and a red seal. */
const scroll = (t: Tones) =>
	line("M70 8l-34 24M70 8l34 24", t.wood, 3) +
	hung(t, t.tints[1], [[12, 32, 116, 244]]) +
	box(24, 62, 92, 176, t.paper) +
	shape("M24 178l18 -46l12 20l20 -62l22 54l8 -12l12 28v42h-92z", mix(t.paper, t.metal, 0.7)) +
	shape("M24 202q30 -20 50 -4t42 -6v40h-92z", mix(t.paper, t.metal, 0.36)) +
	disc(92, 88, 10, mix(t.paper, "#c8503c", 0.5)) +
	boxes(t.wood, [
		[4, 28, 132, 10],
		[4, 272, 132, 12],
	]);

/** A clock with a pendulum that stands still. */
const clock = (t: Tones) =>
	cast(t, "M8 52L60 8L112 52V206L60 232L8 206z", t.wood) +
	box(22, 118, 76, 84, dark(t.wood, 0.3)) +
	line("M60 112L66 170", t.metal, 4) +
	disc(67, 174, 15, mix(t.wall, "#d9a23c", 0.62)) +
	disc(60, 74, 36, t.paper) +
	line("M60 74V50M60 74l17 9", dark(t.wood, 0.3), 5) +
	dots(t.metal, 5, [
		[60, 44],
		[90, 74],
		[60, 104],
		[30, 74],
	]);

/** A calendar with a picture above its days. */
const calendar = (t: Tones) =>
	disc(60, 6, 6, t.metal) +
	hung(t, t.paper, [[0, 12, 120, 158]]) +
	box(0, 12, 120, 70, t.tints[1]) +
	shape("M0 82v-18l34 -30l30 26l22 -14l34 28v8z", t.leaf) +
	dots(
		mix(t.paper, t.metal, 0.7),
		8,
		times20((i) => [18 + (i % 5) * 21, 100 + Math.floor(i / 5) * 18]),
	) +
	disc(60, 118, 10, mix(t.paper, t.tints[0], 0.7));

/**
 * Gives the points as an array, not as joined markup, so that a caller can still cut or filter
 * them. The calendar uses all twenty, in four rows of five; the keys keep the first fifteen, in
 * three rows.
 */
function times20(place: (i: number) => readonly [number, number]) {
	// The callback turns the counter into a column and a row. For the calendar, 7 is column 2 of
	// row 1, at 60, 118, which is just where the marked day is painted afterwards.
	return Array.from({ length: 20 }, (_, i) => place(i));
}

/** Round trays of woven straw. */
const trays = (t: Tones) =>
	(
		[
			[78, 92, 74],
			[206, 62, 56],
			[196, 176, 44],
		] as const
	)
		.map(([x, y, size], i) => {
			// The middle one is of a darker straw, so that the three don't look like copies.
			const straw = mix(t.wall, i === 1 ? "#a8683c" : "#c79a5c", 0.55);
			// All radii are parts of `size`, so a tray can be resized with one number. At 74 the
			// dashed ring lies at about 49 and the centre ends at about 27, with plain straw
			// between them. The centres are light straw, tint 0 and tint 1, in that order.
			return (
				disc(x + 7, y + 10, size, t.shade) +
				disc(x, y, size, straw) +
				`<circle cx="${x}" cy="${y}" r="${size * 0.66}" fill="none" stroke="${dark(straw, 0.16)}" stroke-width="9" stroke-dasharray="9 6"/>` +
				disc(x, y, size * 0.36, i ? t.tints[i === 1 ? 0 : 1] : light(straw, 0.35))
			);
		})
		.join("");

/** A lamp on the wall, and its light. */
const sconce = (t: Tones) =>
	glow(60, 96, 96, 96, light(t.wall, 0.7), 0.9) +
	cast(t, "M52 122h16v50h-16z", t.metal) +
	line("M60 160q-26 6 -26 -20", t.metal, 6) +
	cast(t, "M38 60h44l20 66h-84z", mix(t.tints[2], t.paper, 0.45)) +
	box(18, 118, 84, 8, mix(t.tints[2], t.paper, 0.1));

/** Ladles, a sieve and a board on a rail, and jars above them. */
const kitchenRack = (t: Tones) =>
	[0, 1, 2, 3, 4]
		.map((i) => {
			// The jars are 40 wide and 54 apart, so the last one ends at 272, within the board of
			// 290. Their feet are at 76, the board's upper edge, and both numbers have to change
			// together.
			const [x, high] = [16 + i * 54, 40 + ((i * 3 + t.variety) % 3) * 8];
			// Odd jars are pale, and the others take the tints 0, 2 and 0. The lid is painted
			// second and reaches 4 down over the jar, which closes the seam between them.
			return (
				box(x, 76 - high, 40, high, i % 2 ? t.paper : (t.tints[i % 4] ?? t.wood), 8) +
				box(x + 3, 70 - high, 34, 10, t.wood, 3)
			);
		})
		.join("") +
	board(t, 0, 76, 290) +
	hung(t, t.metal, [[8, 126, 274, 7]]) +
	line("M36 134v60M88 134v54M244 134v40", t.metal, 7) +
	shape("M16 190h40q0 30 -20 30t-20 -30z", t.metal) +
	disc(88, 206, 22, t.metal) +
	disc(88, 206, 15, light(t.wall, 0.2)) +
	cast(t, "M126 136h60v86q-30 14 -60 0z", mix(t.wood, t.wall, 0.25)) +
	disc(156, 152, 6, dark(t.wood, 0.2)) +
	shape("M222 172h44l-6 52h-32z", t.tints[0]);

/** Garlic and dried peppers on their strings. */
const strings = (t: Tones) =>
	line("M30 0v30M92 0v20M150 0v34", t.wood, 4) +
	dots(
		t.shade,
		34,
		[0, 1, 2, 3, 4].flatMap((i) => [[24 + (i % 2) * 26, 54 + i * 26] as const]),
	) +
	dots(
		mix(t.paper, t.tints[3], 0.14),
		32,
		[0, 1, 2, 3, 4].map((i) => [18 + (i % 2) * 24, 44 + i * 26] as const),
	) +
	shape(
		times(
			6,
			(i) =>
				`M92 ${22 + i * 22}q${i % 2 ? 34 : -34} 8 ${i % 2 ? 28 : -28} 46q${i % 2 ? -26 : 26} -14 ${i % 2 ? -28 : 28} -46z`,
		),
		mix(t.wall, "#c4503a", 0.55),
	) +
	shape(
		times(
			5,
			(i) =>
				`M150 ${36 + i * 24}q${i % 2 ? 30 : -30} -6 ${i % 2 ? 32 : -32} 26q${i % 2 ? -24 : 24} 6 ${i % 2 ? -32 : 32} -26z`,
		),
		t.leaf,
	);

/** Towels on two rails. */
const towels = (t: Tones) =>
	hung(t, t.metal, [
		[0, 20, 250, 10],
		[0, 130, 120, 10],
	]) +
	hung(t, t.tints[1], [[18, 16, 92, 92]]) +
	hung(t, t.paper, [[128, 16, 100, 170]]) +
	boxes(t.tints[0], [
		[128, 148, 100, 9],
		[128, 164, 100, 5],
	]) +
	hung(t, t.tints[2], [[22, 126, 76, 74]]) +
	boxes(light(t.tints[1], 0.4), [[18, 82, 92, 9]]);

/** A shelf with bottles, brushes and a rolled towel. */
const bottles = (t: Tones) =>
	boxes(t.tints[0], [
		[16, 36, 34, 60],
		[26, 22, 14, 16],
	]) +
	boxes(t.tints[1], [
		[62, 52, 40, 44],
		[74, 40, 16, 14],
	]) +
	boxes(t.paper, [[114, 46, 30, 50]]) +
	line("M122 46l-8 -30M134 46l8 -34", t.tints[3], 6) +
	disc(184, 72, 24, t.paper) +
	`<path d="M184 72q10 -8 10 4t-18 8t-4 -24" fill="none" stroke="${t.tints[2]}" stroke-width="5"/>` +
	board(t, 0, 96, 226);

/** A map of the world, as far as one can make it out. */
const map = (t: Tones) =>
	hung(t, mix(t.paper, "#7fb0cc", 0.42), [[10, 20, 320, 190]]) +
	shape(
		"M36 60q30 -22 62 -8q26 2 14 22q-24 4 -26 24q-18 8 -24 -10q-26 -2 -26 -28zM92 122q26 -2 28 18q-8 34 -22 46q-12 -22 -16 -40zM152 58q22 -20 40 -8l-6 22q-22 12 -34 2z",
		t.leaf,
	) +
	shape(
		"M156 96q26 -12 44 4q8 14 -6 26q-4 34 -18 38q-10 -16 -12 -34q-12 -16 -8 -34zM196 56q56 -24 108 0q10 16 -12 24q-8 26 -30 28q-8 20 -16 -4q-30 -4 -40 -24zM268 144q28 -12 36 10q-8 20 -32 12z",
		mix(t.wall, "#c99a50", 0.5),
	) +
	boxes(t.wood, [
		[0, 12, 340, 12],
		[0, 206, 340, 12],
	]);

/** Children's pictures, which hang on a cord. */
const drawn = (t: Tones) => {
	// The drawings and the pegs have fixed places that fit these boxes: the middles are at 56, 178
	// and 300, and each peg, 8 wide, starts 4 to the left of one. A sheet that is moved needs its
	// drawing and its peg moved as well.
	const sheets: readonly Box[] = [
		[10, 30, 92, 112],
		[122, 44, 112, 88],
		[254, 32, 92, 112],
	];
	// The cord goes behind the sheets, and the pegs come last because they have to lie over both
	// the cord and the upper edge of the paper.
	return (
		line("M-6 10Q178 70 362 10", t.wood, 4) +
		hung(t, t.paper, sheets) +
		// The sun over a house; two friends; a flower.
		disc(34, 58, 12, mix(t.paper, "#e8a83c", 0.7)) +
		shape("M36 96l24 -22l24 22v32h-48z", t.tints[0]) +
		line(
			"M156 84v28M156 94l-14 10M156 94l16 -2M156 112l-8 12M156 112l8 12M198 84v28M198 94l-16 -2M198 94l14 10M198 112l-8 12M198 112l8 12",
			t.tints[3],
			5,
		) +
		disc(156, 74, 11, t.tints[3]) +
		disc(198, 74, 11, t.tints[1]) +
		line("M300 96v36M300 120q14 -2 18 -12", t.leaf, 6) +
		dots(t.tints[2], 22, [
			[286, 76],
			[314, 76],
			[292, 92],
			[308, 92],
			[300, 64],
		]) +
		disc(300, 80, 9, t.paper) +
		boxes(t.wood, [
			[52, 22, 8, 20],
			[174, 34, 8, 20],
			[296, 24, 8, 20],
		])
	);
};

/** A chart for the eyes, and one of somebody's bones. */
const charts = (t: Tones) =>
	hung(t, t.paper, [
		[0, 10, 118, 196],
		[140, 26, 126, 164],
	]) +
	boxes(mix(t.paper, t.metal, 0.8), [
		...[0, 1, 2, 3, 4].flatMap((row) =>
			Array.from({ length: row + 1 }, (_, i): Box => {
				// Shrinks from 26 in the first row to 10 in the fifth. With more than seven rows
				// it would fall below zero.
				const size = 26 - row * 4;
				// Centres each row on 59, the middle of the sheet, which is 118 wide. The gaps are
				// 8, and the last one is taken off again because nothing follows it. Row 1 has two
				// squares of 22, so it is 52 wide and they start at 33 and 63.
				return [59 - ((row + 1) * (size + 8) - 8) / 2 + i * (size + 8), 28 + row * 34, size, size];
			}),
		),
	]) +
	box(150, 36, 106, 144, mix(t.wall, "#4f7388", 0.62)) +
	line(
		"M203 62v96M203 78h-30M203 78h30M203 94h-26M203 94h26M203 110h-20M203 110h20M203 158l-22 10M203 158l22 10",
		t.paper,
		7,
	) +
	disc(203, 54, 12, t.paper);

/** A curtain on its rail, pulled aside. */
const screen = (t: Tones) =>
	hung(t, t.metal, [[0, 12, 300, 9]]) +
	box(14, 26, 116, 300, t.shade) +
	box(4, 20, 116, 300, mix(t.tints[1], t.paper, 0.3)) +
	boxes(
		mix(t.tints[1], t.wall, 0.15),
		[0, 1, 2, 3].map((i) => [18 + i * 29, 20, 11, 300] as const),
	) +
	dots(
		t.metal,
		11,
		[0, 1, 2, 3, 4, 5, 6].map((i) => [12 + i * (i > 4 ? 38 : 25), 20] as const),
	);

/** A board of cork with notes on it. */
const pinboard = (t: Tones) => {
	// The order decides the look: the first three are of plain paper, the next two of one tint and
	// the last of another. The first four get lines of writing, so those must be wider than 28,
	// since the second line is that much shorter than its note.
	const notes: readonly Box[] = [
		[24, 34, 58, 66],
		[96, 24, 74, 50],
		[186, 36, 50, 62],
		[104, 92, 56, 58],
		[180, 114, 66, 42],
		[30, 116, 54, 40],
	];
	// The writing is placed from each note's corner, so it follows when a note moves: the note at
	// 24, 34 gets lines at 52 and 64 that are 40 and 30 wide. The pins come last, centred near the
	// upper edge, and every note has one.
	return (
		hung(t, t.wood, [[0, 4, 270, 176]]) +
		box(10, 14, 250, 156, mix(t.wall, "#c0925e", 0.5)) +
		boxes(t.paper, notes.slice(0, 3)) +
		boxes(mix(t.tints[2], t.paper, 0.35), notes.slice(3, 5)) +
		boxes(mix(t.tints[1], t.paper, 0.35), notes.slice(5)) +
		boxes(
			mix(t.paper, t.metal, 0.5),
			notes.slice(0, 4).flatMap(([x, y, wide]) => [
				[x + 9, y + 18, wide - 18, 5],
				[x + 9, y + 30, wide - 28, 5],
			]),
		) +
		dots(
			t.tints[0],
			10,
			notes.map(([x, y, wide]) => [x + wide / 2, y + 5] as const),
		)
	);
};

/** An air conditioner, and its pipe to the ceiling. */
const cooler = (t: Tones) =>
	box(236, 0, 12, 30, t.metal) +
	box(9, 38, 270, 84, t.shade, 12) +
	box(0, 26, 270, 84, t.paper, 12) +
	box(0, 26, 270, 30, light(t.paper, 0.5), 12) +
	boxes(mix(t.paper, t.metal, 0.55), [
		[20, 84, 230, 6],
		[20, 94, 230, 6],
	]) +
	disc(246, 70, 5, t.leaf);

/** Goods on two boards, with the tags of their prices. */
function goods(t: Tones): Markup {
	// `foot` is the upper edge of the board on which the goods stand, and `from` shifts their
	// kinds and colours, so that the two rows differ.
	const row = (foot: number, from: number) =>
		times(6, (i) => {
			// Six goods go twice through the three kinds. With variety 0 the upper row runs 0, 1,
			// 2, 0, 1, 2 and the lower one 2, 0, 1, 2, 0, 1, so the same kind never stands right
			// above itself.
			const [x, kind] = [14 + i * 60, (i + from + t.variety) % 3];
			// Variety isn't added here, because the tints were already chosen by it. The lower row
			// starts two colours further on, so neither does a colour repeat in a column.
			const tint = t.tints[(i + from) % 4] ?? t.wood;
			// A packet, 62 high, with a pale label that is 6 in from either side.
			if (kind === 0)
				return box(x, foot - 62, 44, 62, tint) + box(x + 6, foot - 44, 32, 20, light(tint, 0.5));
			// A bottle, the tallest of the three: 46 of body, 14 of shoulder and 20 of neck make
			// 80. On the lower board it reaches up to 126, just clear of the upper board's
			// brackets, which end at 118. Taller goods or closer boards would use up that gap.
			if (kind === 1)
				return (
					shape(`M${x + 6} ${foot}v-46q0 -10 9 -14v-20h14v20q9 4 9 14v46z`, tint) +
					box(x + 6, foot - 34, 32, 18, t.paper)
				);
			// Two boxes, one on the other. The upper one is 10 narrower and set in by 5, which
			// keeps it in the middle.
			return boxes(tint, [
				[x, foot - 30, 46, 28],
				[x + 5, foot - 60, 36, 28],
			]);
		});
	// The middle of a tag is at 36 plus 60 for each place, the same as that of a packet or bottle
	// above it, so the spacing has to stay equal to that of the goods.
	const tags = (y: number) =>
		boxes(
			t.paper,
			[0, 1, 2, 3, 4, 5].map((i) => [22 + i * 60, y + 5, 28, 17] as const),
		);
	// Each board is painted before its tags, which hang over its front edge and would otherwise be
	// hidden. The starts 0 and 2 are what makes the rows differ.
	return row(88, 0) + board(t, 0, 88, 376) + tags(88) + row(206, 2) + board(t, 0, 206, 376) + tags(206);
}

/** Tablets of wood, as inns hang them in a row, each with its tassel. */
const tablets = (t: Tones) => {
	// Neighbours hang by turns at 26 and 32, and the variety decides which of them begins. The
	// last one ends at 282, within the rail of 292.
	const all = [0, 1, 2, 3, 4].map((i): Box => [6 + i * 58, 26 + ((i * 3 + t.variety) % 2) * 6, 44, 118]);
	// Cords and tassels are worked out from each tablet's own box, so they follow its height. The
	// cords start inside the rail and end at the tablet's top. A tassel begins 2 below the wood
	// and is 28 long, so the lowest ends at 180, the height given in the table.
	return (
		hung(t, t.wood, [[0, 8, 292, 10]]) +
		line(all.map(([x, y]) => `M${x + 22} 14V${y}`).join(""), t.wood, 3) +
		hung(t, mix(t.wood, t.wall, 0.3), all) +
		boxes(mix(t.wood, t.paper, 0.5), inset(all, 7)) +
		line(all.map(([x, y]) => `M${x + 22} ${y + 120}v28`).join(""), mix(t.wall, "#c4503a", 0.6), 8)
	);
};

/** Cups and a pot on a shelf. */
const cups = (t: Tones) =>
	shape("M24 94q-16 -46 14 -56h36q30 10 14 56zM88 62l26 -18l6 8l-26 34z", t.tints[1]) +
	line("M22 56q-26 4 -10 30", t.tints[1], 8) +
	disc(56, 34, 8, t.tints[1]) +
	shape(
		times(3, (i) => `M${138 + i * 50} 62h38l-6 32h-26z`),
		t.paper,
	) +
	shape("M162 32h38l-6 30h-26z", t.tints[2]) +
	board(t, 0, 94, 300) +
	line("M40 106v14M96 106v14M152 106v14M208 106v14M260 106v14", t.metal, 5) +
	shape(
		times(5, (i) => `M${22 + i * 55} 120h36l-5 34h-26z`),
		t.tints[0],
	) +
	shape("M77 120h36l-5 34h-26zM187 120h36l-5 34h-26z", t.paper);

/** A large fan, painted with a branch. */
const fan = (t: Tones) =>
	cast(t, "M150 172L6 84Q64 6 150 4T294 84z", t.paper) +
	shape("M150 172L98 140Q118 118 150 118T202 140z", t.wood) +
	line(
		"M150 172L6 84M150 172L50 40M150 172L98 14M150 172V4M150 172L202 14M150 172L250 40M150 172L294 84",
		mix(t.paper, t.wood, 0.4),
		4,
	) +
	line("M52 78q60 -34 104 -20t76 -14M120 58q10 -20 30 -26", t.wood, 6) +
	dots(mix(t.wall, "#d0605a", 0.6), 17, [
		[76, 62],
		[112, 42],
		[152, 32],
		[176, 62],
		[206, 40],
		[232, 50],
	]) +
	line("M150 172q-4 20 6 38", mix(t.wall, "#c4503a", 0.6), 8);

/** A round window of lattice in the wall, closed with paper. */
const moon = (t: Tones) =>
	disc(127, 131, 118, t.shade) +
	disc(120, 120, 118, t.wood) +
	disc(120, 120, 102, light(t.paper, 0.4)) +
	line("M74 30V210M166 30V210M30 74H210M30 166H210M120 18V74M120 166V222M18 120H74M166 120H222", t.wood, 8) +
	line("M98 98h44v44h-44z", t.wood, 7);

/** Clothes on a rail, for whoever is dressed there. */
const dresses = (t: Tones) =>
	hung(t, t.metal, [[0, 14, 310, 9]]) +
	line("M48 18v18M118 18v18M188 18v18M258 18v18", t.metal, 4) +
	cast(t, "M30 40q18 -8 36 0l-4 56l30 110h-88l30 -110z", t.tints[0]) +
	cast(t, "M92 44q26 -16 52 0l16 20l-14 18v92h-56v-92l-14 -18z", t.tints[3]) +
	cast(t, "M170 40q18 -8 36 0l-2 46l20 96h-72l20 -96z", t.tints[2]) +
	cast(t, "M234 42q24 -14 48 0l14 120h-24l-14 -64l-14 64h-24z", t.tints[1]);

/** Lines and stops, without a name. */
const routes = (t: Tones) =>
	hung(t, t.metal, [[0, 4, 330, 186]]) +
	box(9, 13, 312, 168, t.paper) +
	line("M30 60h80l50 50h140", t.tints[0], 10) +
	line("M40 150h60l90 -96h106", t.tints[1], 10) +
	line("M220 30v60l-40 40v36", t.tints[3], 10) +
	dots(light(t.paper, 0.8), 9, [
		[50, 60],
		[92, 60],
		[146, 96],
		[206, 110],
		[262, 110],
		[70, 150],
		[220, 54],
		[276, 54],
		[180, 148],
	]);

/** Garlands of leaves and blossoms, from nail to nail. */
const garland = (t: Tones) =>
	`<path d="M10 20Q100 130 190 20Q280 130 370 20M10 20q-6 60 4 96M370 20q6 60 -4 96" fill="none" stroke="${t.leaf}" stroke-width="24" stroke-linecap="round" stroke-dasharray=".1 17"/>` +
	dots(t.tints[0], 26, [
		[10, 20],
		[58, 66],
		[100, 78],
		[190, 20],
		[282, 76],
		[370, 20],
	]) +
	dots(t.paper, 20, [
		[34, 46],
		[142, 66],
		[14, 84],
		[366, 84],
	]);

/** Frames that hang askew, and of which nobody knows who was in them. */
const askew = (t: Tones) =>
	`<g transform="rotate(-6 60 90)">${hung(t, t.wood, [[6, 16, 110, 144]])}${box(18, 28, 86, 120, dark(t.wall, 0.3))}${oval(61, 88, 26, 36, dark(t.wall, 0.1))}</g>` +
	`<g transform="rotate(5 190 70)">${hung(t, t.metal, [[142, 24, 100, 84]])}${box(152, 34, 80, 64, dark(t.wall, 0.24))}</g>`;

/** Keys on their hooks: a box without its door. */
const keys = (t: Tones) =>
	hung(t, t.metal, [[0, 6, 210, 150]]) +
	box(10, 16, 190, 130, dark(t.wall, 0.16)) +
	dots(t.paper, 12, times20((i) => [32 + (i % 5) * 36, 36 + Math.floor(i / 5) * 30]).slice(0, 15)) +
	line(
		times20((i) => [32 + (i % 5) * 36, 40 + Math.floor(i / 5) * 30])
			.slice(0, 15)
			.filter((_, i) => (i * 7 + t.variety) % 4)
			.map(([x, y]) => `M${x} ${y}v14`)
			.join(""),
		mix(t.wall, "#b88a3c", 0.6),
		5,
	);

/** A mirror with rays round it. */
const mirror = (t: Tones) => {
	// Shared by the rays and the rim, so that they look like one piece of metal.
	const gold = mix(t.wall, "#c99a44", 0.6);
	// Sixteen rays, an eighth of a half turn apart, joined into one path so that shadow and rays
	// can use the same outline.
	const rays = Array.from({ length: 16 }, (_, i) => {
		const [x, y] = [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)];
		// Long and short rays take turns. This closes evenly round the circle only because their
		// number is even.
		const far = i % 2 ? 78 : 96;
		// Rays start at 52 from the middle, inside the rim of 58, so the disc painted later hides
		// their inner ends. The first is M152 100L196 100 and the second M148 120L172 130.
		return `M${Math.round(100 + x * 52)} ${Math.round(100 + y * 52)}L${Math.round(100 + x * far)} ${Math.round(100 + y * far)}`;
	}).join("");
	// The shadow path needs no `fill="none"`, since straight strokes enclose no area. The discs
	// must follow the rays: first the rim, then the glass, then the gleam on it.
	return (
		`<path transform="translate(7 10)" d="${rays}" stroke="${t.shade}" stroke-width="9"/>` +
		line(rays, gold, 9) +
		disc(100, 100, 58, gold) +
		disc(100, 100, 47, mix(t.paper, "#a9cbd8", 0.5)) +
		line("M78 112l34 -40M98 122l26 -30", t.paper, 7)
	);
};

/** A woven hanging with a fringe. */
const weaving = (t: Tones) =>
	line("M20 36L85 6L150 36", t.wood, 3) +
	cast(t, "M24 36H146V176L85 212L24 176z", mix(t.paper, t.tints[2], 0.2)) +
	shape("M24 66l20 -14l20 14l21 -14l21 14l20 -14l20 14v22h-122z", t.tints[0]) +
	shape("M85 98l34 30l-34 30l-34 -30z", t.tints[1]) +
	shape("M85 112l18 16l-18 16l-18 -16z", t.paper) +
	line("M30 184v34M48 194v34M66 204v34M85 214v34M104 204v34M122 194v34M140 184v34", t.tints[0], 6) +
	box(8, 30, 154, 11, t.wood, 5);

/** A knot of red cord, for luck. */
const knot = (t: Tones) => {
	// One mix for the cord, the loops and the tassels, so that they look like a single string.
	const red = mix(t.wall, "#c4503a", 0.58);
	const loops =
		"M60 36l46 46l-46 46l-46 -46zM36 60l48 48M84 60l-48 48M60 36l24 24M22 66q-22 -6 -14 -20t26 6M98 66q22 -6 14 -20t-26 6M22 98q-22 6 -14 20t26 -6M98 98q22 6 14 20t-26 -6";
	// The shadow is made from the same outline as the loops and painted before them. Here
	// `fill="none"` is needed, as these curves enclose areas that SVG would otherwise fill with
	// black. The bead covers the place where the tassels are tied on.
	return (
		line("M60 0V36", red, 5) +
		`<path transform="translate(6 8)" d="${loops}" fill="none" stroke="${t.shade}" stroke-width="10"/>` +
		line(loops, red, 10) +
		disc(60, 140, 11, mix(t.wall, "#d9a23c", 0.6)) +
		line("M60 150v62M48 154l-4 54M72 154l4 54", red, 9)
	);
};

/** Flowers that hang there to dry. */
const driedFlowers = (t: Tones) =>
	disc(64, 6, 6, t.metal) +
	line("M64 10L24 118M64 10L44 138M64 10L64 146M64 10L84 138M64 10L104 118", t.leaf, 5) +
	shape("M46 44h36l6 18h-48z", t.tints[2]) +
	dots(t.shade, 30, [
		[30, 136],
		[50, 156],
		[72, 164],
		[92, 156],
		[112, 136],
	]) +
	dots(t.tints[0], 30, [
		[24, 126],
		[64, 154],
		[104, 126],
	]) +
	dots(t.tints[3], 28, [
		[44, 146],
		[84, 146],
	]) +
	dots(t.paper, 9, [
		[24, 126],
		[44, 146],
		[64, 154],
		[84, 146],
		[104, 126],
	]);

/** Two small pictures, one above the other. */
const twoPictures = (t: Tones) => {
	// What is in the pictures has fixed places that fit these frames. The landscape starts at 9,
	// 85, the lower left corner of the first frame after an inset of 9, and is 98 wide like the
	// opening; the flower stands at 58, the middle of the second.
	const frames: readonly Box[] = [
		[0, 8, 116, 86],
		[16, 108, 84, 92],
	];
	// The grounds come from the same boxes as the frames, so the border stays 9 wide when a frame
	// changes size. The scenes go on top.
	return (
		hung(t, mix(t.wood, t.paper, 0.2), frames) +
		boxes(mix(t.paper, t.tints[2], 0.25), inset(frames, 9)) +
		shape("M9 85v-22q28 -28 52 -8t46 -6v36z", t.leaf) +
		disc(86, 34, 9, t.tints[2]) +
		line("M58 186v-36M58 172q-16 -2 -18 -16M58 166q14 -2 16 -14", t.leaf, 6) +
		disc(58, 140, 13, t.tints[0])
	);
};

/** Hoops with embroidery. */
const hoops = (t: Tones) =>
	(
		[
			[62, 72, 58],
			[126, 160, 44],
		] as const
	)
		.map(
			([x, y, size], i) =>
				disc(x + 6, y + 9, size, t.shade) +
				disc(x, y, size, t.wood) +
				disc(x, y, size - 8, t.paper) +
				box(x - 7, y - size - 8, 14, 14, t.metal, 4) +
				line(
					`M${x} ${y + size * 0.55}V${y - size * 0.1}M${x} ${y + size * 0.3}q-16 -2 -20 -16M${x} ${y + size * 0.2}q16 -2 20 -16`,
					t.leaf,
					5,
				) +
				dots(t.tints[i ? 3 : 0], size * 0.3, [
					[x - 10, y - size * 0.24],
					[x + 10, y - size * 0.24],
					[x, y - size * 0.44],
				]),
		)
		.join("");

/** An umbrella of oiled paper, open. */
const parasol = (t: Tones) => {
	// Twelve ribs from the middle, 30 degrees apart, in one path.
	const ribs = Array.from({ length: 12 }, (_, i) => {
		// The extra 0.2 radians, a bit over 11 degrees, turn the whole so that no rib is quite
		// upright or level.
		const [x, y] = [Math.cos((i * Math.PI) / 6 + 0.2), Math.sin((i * Math.PI) / 6 + 0.2)];
		// Each rib ends on the rim, so 106 must stay equal to the radius of the discs. The first
		// one runs to 214, 131.
		return `M110 110L${Math.round(110 + x * 106)} ${Math.round(110 + y * 106)}`;
	}).join("");
	// Discs of shrinking size, painted over each other, leave coloured rings. The ribs go over all
	// the rings, and the small disc last, to cover the point where they meet.
	return (
		disc(117, 120, 106, t.shade) +
		disc(110, 110, 106, t.tints[0]) +
		disc(110, 110, 84, mix(t.tints[0], t.paper, 0.62)) +
		disc(110, 110, 44, t.tints[0]) +
		line(ribs, mix(t.tints[0], t.wood, 0.45), 4) +
		disc(110, 110, 11, t.wood)
	);
};

/**
 * What the table holds about each thing: the space it takes, how to draw it, and when to leave it
 * out.
 */
interface Hanging {
	/**
	 * Written by hand beside the drawing, which never reads it, so both have to be changed
	 * together. It isn't a strict bound: the photographs are given as 362, while their shadows
	 * reach 367.
	 */
	readonly width: number;
	readonly height: number;
	/**
	 * Gets only the tones and draws from about 0, 0; its place on the wall isn't known to it.
	 */
	readonly draw: (tones: Tones) => Markup;
	/** The room does without, where the level has such a thing itself: words of their names. */
	readonly unless: string;
}

/**
 * Only shortens the table. Width and height are both plain numbers, so the compiler won't notice
 * if they are swapped.
 */
const of = (width: number, height: number, draw: Hanging["draw"], unless: string): Hanging => ({
	width,
	height,
	draw,
	unless,
});

/**
 * Shared by the four entries that are pictures of some kind, so a word added here holds for all of
 * them. The words are separated by upright bars, without spaces.
 */
const PICTURES = "painting|picture|photo|portrait|framed";

/**
 * Must stay below the drawing functions: most are constants, and reading one before its definition
 * throws when the module loads. `satisfies` checks every entry against `Hanging` yet keeps the
 * exact keys, which a plain type annotation would widen to `string`.
 */
export const hangings = {
	photographs: of(362, 246, photographs, PICTURES),
	bookshelves: of(354, 256, bookshelves, "book|bookshelf"),
	plants: of(274, 236, plants, "plant|pot|potted|seedling|cactus"),
	coats: of(296, 230, coats, "coat|hat|scarf|bag"),
	scroll: of(140, 290, scroll, "scroll|painting"),
	clock: of(120, 236, clock, "clock|watch"),
	calendar: of(126, 176, calendar, "calendar"),
	trays: of(266, 226, trays, "basket"),
	sconce: of(120, 180, sconce, "lamp|candle|bulb|light|lantern"),
	kitchenRack: of(290, 232, kitchenRack, "ladle|spoon|jar"),
	strings: of(190, 190, strings, "garlic|onion|pepper"),
	towels: of(256, 206, towels, "towel"),
	bottles: of(232, 126, bottles, "bottle|lotion|brush"),
	map: of(340, 222, map, "map|globe"),
	drawn: of(356, 152, drawn, PICTURES),
	charts: of(272, 212, charts, "eye|bone"),
	screen: of(300, 330, screen, "curtain|drape"),
	pinboard: of(276, 186, pinboard, "note|board|memo"),
	cooler: of(280, 122, cooler, "cooler|fan|snow"),
	goods: of(378, 236, goods, "shelf"),
	tablets: of(296, 180, tablets, "menu|sign"),
	cups: of(300, 156, cups, "cup|pot|tea|coffee|beverage|mug"),
	fan: of(300, 212, fan, "fan"),
	moon: of(242, 248, moon, "window"),
	dresses: of(314, 216, dresses, "dress|shirt|coat|kimono"),
	routes: of(334, 196, routes, "map|globe"),
	garland: of(380, 124, garland, "flower|rose|bouquet"),
	askew: of(250, 176, askew, PICTURES),
	keys: of(216, 164, keys, "key"),
	mirror: of(200, 206, mirror, "mirror|sun"),
	weaving: of(170, 250, weaving, "carpet|cloth"),
	knot: of(122, 216, knot, "knot"),
	driedFlowers: of(130, 180, driedFlowers, "flower|rose|bouquet|tulip|sunflower"),
	twoPictures: of(124, 212, twoPictures, PICTURES),
	hoops: of(176, 212, hoops, "needle|thread|yarn"),
	parasol: of(222, 228, parasol, "umbrella"),
} as const satisfies Record<string, Hanging>;

/**
 * Follows the keys of the table, so a new entry is a valid name at once, and a removed or misspelt
 * one is caught by the compiler wherever this type is used.
 */
export type HangingName = keyof typeof hangings;
