/*
 * Draws furnishings for a wall as strings of SVG markup, each function around an origin of its own
 * and in fixed units. A function takes its colours from the tones it is given, joins its pieces
 * with plus signs and returns them. The order of the pieces matters, because what comes later is
 * painted over what came before. No state is kept between calls. The variety in the tones shifts
 * the kinds of goods along their boards and decides which hooks have no key.
 */
import { box, boxes, dark, disc, dots, light, line, type Markup, mix, shape, times } from "../../shapes";
import { type Box, board, hung, inFives, type Tones } from "./tones";

// What hangs in schools, hospitals, offices, shops and stations.

/** A map of the world, as far as one can make it out. */
export const map = (t: Tones) =>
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
export const drawn = (t: Tones) => {
	// The drawings and pegs below have fixed coordinates of their own, so a sheet that moves must
	// take them along. The middles of the sheets, 56, 178 and 300, are also those of the pegs.
	const sheets: readonly Box[] = [
		[10, 30, 92, 112],
		[122, 44, 112, 88],
		[254, 32, 92, 112],
	];
	// The cord comes first and the pegs last, so that each peg covers both cord and paper. In the
	// middle the cord sags to 40, within the peg from 34 to 54 and just above the sheet at 44.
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
export const charts = (t: Tones) =>
	hung(t, t.paper, [
		[0, 10, 118, 196],
		[140, 26, 126, 164],
	]) +
	boxes(mix(t.paper, t.metal, 0.8), [
		...[0, 1, 2, 3, 4].flatMap((row) =>
			Array.from({ length: row + 1 }, (_, i): Box => {
				// Each row down has one square more, and each square is 4 smaller: 26, 22, 18, 14,
				// 10. An eighth row would have a negative size.
				const size = 26 - row * 4;
				// Half the row's width, without the gap of 8 after its last square, is taken from
				// 59, the middle of the 118 wide chart. The last row is 5 * 18 - 8 = 82 wide and
				// so runs from 18 to 100.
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
export const screen = (t: Tones) =>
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
export const pinboard = (t: Tones) => {
	// The order counts: the first three are plain paper, the next two take one tint and the last
	// another, while only the first four get lines of writing.
	const notes: readonly Box[] = [
		[24, 34, 58, 66],
		[96, 24, 74, 50],
		[186, 36, 50, 62],
		[104, 92, 56, 58],
		[180, 114, 66, 42],
		[30, 116, 54, 40],
	];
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
export const cooler = (t: Tones) =>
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
export function goods(t: Tones): Markup {
	const row = (foot: number, from: number) =>
		times(6, (i) => {
			// The variety changes the kind but not the tint. With variety 0 the upper board begins
			// with kinds 0, 1, 2 and the lower one, from 2, with 2, 0, 1.
			const [x, kind] = [14 + i * 60, (i + from + t.variety) % 3];
			const tint = t.tints[(i + from) % 4] ?? t.wood;
			if (kind === 0)
				return box(x, foot - 62, 44, 62, tint) + box(x + 6, foot - 44, 32, 20, light(tint, 0.5));
			if (kind === 1)
				return (
					shape(`M${x + 6} ${foot}v-46q0 -10 9 -14v-20h14v20q9 4 9 14v46z`, tint) +
					box(x + 6, foot - 34, 32, 18, t.paper)
				);
			return boxes(tint, [
				[x, foot - 30, 46, 28],
				[x + 5, foot - 60, 36, 28],
			]);
		});
	// Same step of 60 as the goods: a tag from 22 to 50 has its middle at 36, as has a box from 14
	// to 58.
	const tags = (y: number) =>
		boxes(
			t.paper,
			[0, 1, 2, 3, 4, 5].map((i) => [22 + i * 60, y + 5, 28, 17] as const),
		);
	// Tags follow their board because they lie over it. The tallest goods reach 80 above their
	// foot, so the lower row ends at 126, clear of the upper tags, which end at 110.
	return row(88, 0) + board(t, 0, 88, 376) + tags(88) + row(206, 2) + board(t, 0, 206, 376) + tags(206);
}

/** Lines and stops, without a name. */
export const routes = (t: Tones) =>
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

/** Keys on their hooks: a box without its door. */
export const keys = (t: Tones) =>
	hung(t, t.metal, [[0, 6, 210, 150]]) +
	box(10, 16, 190, 130, dark(t.wall, 0.16)) +
	dots(t.paper, 12, inFives(15, 32, 36, 36, 30)) +
	line(
		inFives(15, 32, 40, 36, 30)
			.filter((_, i) => (i * 7 + t.variety) % 4)
			.map(([x, y]) => `M${x} ${y}v14`)
			.join(""),
		mix(t.wall, "#b88a3c", 0.6),
		5,
	);
