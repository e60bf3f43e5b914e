import { glow } from "../../gradients";
import { box, boxes, dark, disc, dots, light, line, type Markup, mix, oval, shape } from "../../shapes";
import { type Box, board, cast, hung, inFives, inset, type Tones, trailing, vase } from "./tones";

// What hangs in flats and houses.

/** Books side by side, from x on. */
function books(t: Tones, x: number, foot: number, count: number): Markup {
	const all = t.tints.map((): Box[] => []);
	const bands: Box[] = [];
	let left = x;
	for (let i = 0; i < count; i++) {
		const pick = (i * 7 + t.variety) % 5;
		const [wide, high] = [15 + pick * 2, 58 + ((i * 11 + t.variety) % 6) * 6];
		all[(i * 3 + pick) % 4]?.push([left, foot - high, wide, high]);
		if (pick > 1) bands.push([left, foot - high + 12, wide, 6]);
		left += wide + 1;
	}
	return all.map((some, i) => boxes(t.tints[i] ?? t.wood, some)).join("") + boxes(t.paper, bands);
}

/** Somebody in a photograph: `y` is its lower edge. */
const bust = (x: number, y: number, size: number) =>
	`M${x - size * 1.8} ${y}q0 -${size * 2} ${size * 1.8} -${size * 2}t${size * 1.8} ${size * 2}z`;

const PHOTOS: readonly Box[] = [
	[0, 36, 116, 148],
	[130, 0, 94, 104],
	[130, 118, 94, 122],
	[238, 22, 122, 92],
	[238, 128, 86, 112],
];

/** Framed photographs of a family, each of another size. */
export function photographs(t: Tones): Markup {
	const some = (from: number) => PHOTOS.filter((_, i) => (i + t.variety) % 2 === from);
	const people = [
		[40, 172, 15],
		[78, 172, 12],
		[177, 92, 15],
		[177, 228, 17],
		[281, 228, 14],
	] as const;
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
export const bookshelves = (t: Tones) =>
	books(t, 8, 226, 7) +
	vase(t, 206, 226) +
	board(t, 0, 226, 250) +
	books(t, 236, 96, 5) +
	trailing(t, 166, 96, 40) +
	board(t, 120, 96, 230);

/** A shelf with plants, of which one hangs far down. */
export const plants = (t: Tones) =>
	trailing(t, 60, 136, 60) + vase(t, 140, 136) + trailing(t, 214, 136, 34) + board(t, 0, 136, 270);

/** A coat, a hat, a scarf and a bag on their hooks. */
export const coats = (t: Tones) =>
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

/** A clock with a pendulum that stands still. */
export const clock = (t: Tones) =>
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
export const calendar = (t: Tones) =>
	disc(60, 6, 6, t.metal) +
	hung(t, t.paper, [[0, 12, 120, 158]]) +
	box(0, 12, 120, 70, t.tints[1]) +
	shape("M0 82v-18l34 -30l30 26l22 -14l34 28v8z", t.leaf) +
	dots(mix(t.paper, t.metal, 0.7), 8, inFives(20, 18, 100, 21, 18)) +
	disc(60, 118, 10, mix(t.paper, t.tints[0], 0.7));

/** A lamp on the wall, and its light. */
export const sconce = (t: Tones) =>
	glow(60, 96, 96, 96, light(t.wall, 0.7), 0.9) +
	cast(t, "M52 122h16v50h-16z", t.metal) +
	line("M60 160q-26 6 -26 -20", t.metal, 6) +
	cast(t, "M38 60h44l20 66h-84z", mix(t.tints[2], t.paper, 0.45)) +
	box(18, 118, 84, 8, mix(t.tints[2], t.paper, 0.1));

/** Two small pictures, one above the other. */
export const twoPictures = (t: Tones) => {
	const frames: readonly Box[] = [
		[0, 8, 116, 86],
		[16, 108, 84, 92],
	];
	return (
		hung(t, mix(t.wood, t.paper, 0.2), frames) +
		boxes(mix(t.paper, t.tints[2], 0.25), inset(frames, 9)) +
		shape("M9 85v-22q28 -28 52 -8t46 -6v36z", t.leaf) +
		disc(86, 34, 9, t.tints[2]) +
		line("M58 186v-36M58 172q-16 -2 -18 -16M58 166q14 -2 16 -14", t.leaf, 6) +
		disc(58, 140, 13, t.tints[0])
	);
};

/** Clothes on a rail, for whoever is dressed there. */
export const dresses = (t: Tones) =>
	hung(t, t.metal, [[0, 14, 310, 9]]) +
	line("M48 18v18M118 18v18M188 18v18M258 18v18", t.metal, 4) +
	cast(t, "M30 40q18 -8 36 0l-4 56l30 110h-88l30 -110z", t.tints[0]) +
	cast(t, "M92 44q26 -16 52 0l16 20l-14 18v92h-56v-92l-14 -18z", t.tints[3]) +
	cast(t, "M170 40q18 -8 36 0l-2 46l20 96h-72l20 -96z", t.tints[2]) +
	cast(t, "M234 42q24 -14 48 0l14 120h-24l-14 -64l-14 64h-24z", t.tints[1]);

/** Frames that hang askew, and of which nobody knows who was in them. */
export const askew = (t: Tones) =>
	`<g transform="rotate(-6 60 90)">${hung(t, t.wood, [[6, 16, 110, 144]])}${box(18, 28, 86, 120, dark(t.wall, 0.3))}${oval(61, 88, 26, 36, dark(t.wall, 0.1))}</g>` +
	`<g transform="rotate(5 190 70)">${hung(t, t.metal, [[142, 24, 100, 84]])}${box(152, 34, 80, 64, dark(t.wall, 0.24))}</g>`;

/** A small picture: a boat on a lake. */
export const smallPicture = (t: Tones) =>
	line("M30 10L60 0L90 10", t.wood, 3) +
	hung(t, t.wood, [[0, 8, 120, 98]]) +
	box(10, 18, 100, 78, mix(t.paper, t.tints[2], 0.3)) +
	box(10, 68, 100, 28, mix(t.paper, t.tints[1], 0.6)) +
	shape("M40 68h44l-10 12h-24z", t.wood) +
	shape("M58 64V30l24 34zM54 64V38l-14 26z", t.paper) +
	disc(92, 36, 8, t.tints[0]);
