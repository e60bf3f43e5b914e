import { box, boxes, dark, disc, dots, light, line, mix, shape, times } from "../../shapes";
import { board, cast, hung, type Tones } from "./tones";

// What hangs in kitchens, bathrooms and cafés.

/** Ladles, a sieve and a board on a rail, and jars above them. */
export const kitchenRack = (t: Tones) =>
	[0, 1, 2, 3, 4]
		.map((i) => {
			const [x, high] = [16 + i * 54, 40 + ((i * 3 + t.variety) % 3) * 8];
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
export const strings = (t: Tones) =>
	line("M30 0v30M92 0v20M150 0v34", t.wood, 4) +
	dots(t.metal, 12, [
		[30, 2],
		[92, 2],
		[150, 2],
	]) +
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
export const towels = (t: Tones) =>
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
export const bottles = (t: Tones) =>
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

/** Cups and a pot on a shelf. */
export const cups = (t: Tones) =>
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
