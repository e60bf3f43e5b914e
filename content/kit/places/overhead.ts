import {
	box,
	boxes,
	dark,
	dots,
	faint,
	light,
	line,
	type Markup,
	mix,
	randomFrom,
	shape,
	times,
} from "../shapes";
import { CEILING, shade } from "./air";
import type { Site } from "./place";

// What a room has high up on its wall, where only tall screens look: things that nobody would want to touch, in the
// colours of the wall. All of it ends above 303, where ordinary screens begin.

const UPPER = CEILING + 26;
const TINTS = ["#c96f54", "#d9a04a", "#6f9f86", "#6d8fb8", "#a77f9c", "#f6ead6"];

type Goods = "books" | "plates" | "boxes" | "jars" | "pots";

/** The outline of a thing that stands at x on a ledge, with its width, and what is drawn over it in a lighter colour. */
type Outline = readonly [wide: number, body: string, over?: string];

const LEDGE = 284;
const block = (x: number, wide: number, high: number, foot = LEDGE) =>
	`M${x} ${foot}v${-high}h${wide}v${high}z`;
const round = (x: number, y: number, radius: number) => `M${x - radius} ${y}a${radius} ${radius} 0 1 1 0 .1z`;

const OUTLINES: Readonly<Record<Goods, (x: number, size: number) => Outline>> = {
	books: (x, size) => [18 + size, block(x, 13 + size, 46 + ((size * 7) % 24))],
	plates: (x) => [74, round(x + 66, LEDGE - 32, 32), round(x + 55, LEDGE - 32, 21)],
	boxes: (x, size) => [
		86 + size,
		block(x, 76 + size, 34 + size),
		block(x - 4, 84 + size, 12, LEDGE - 30 - size),
	],
	jars: (x) => [54, `M${x + 6} ${LEDGE}q-14 -40 6 -52h20q20 12 6 52z`, block(x + 8, 28, 11, LEDGE - 51)],
	pots: (x) => [
		70,
		`M${x + 8} ${LEDGE - 34}h40l-7 34h-26z`,
		`M${x + 24} ${LEDGE - 34}q-4 -34 -28 -32q8 -12 26 2q-4 -18 8 -26q10 14 6 26q16 -16 28 -4q-24 4 -30 34z`,
	],
};

/** A ledge along the whole wall, on which all stands that is seldom needed. */
export function ledge(site: Site, ...goods: readonly Goods[]): Markup {
	const { width, wall, variety } = site;
	const random = randomFrom(variety);
	const upTo = (most: number) => Math.floor(random() * most);
	const bodies = TINTS.map(() => "");
	let over = "";
	for (let x = 22 + upTo(40); x < width - 90; ) {
		const kind = goods[upTo(goods.length)] ?? "books";
		for (let left = kind === "books" ? 4 + upTo(4) : 1; left > 0; left--) {
			const [wide, body, more = ""] = OUTLINES[kind](x, upTo(8));
			bodies[upTo(TINTS.length)] += body;
			over += more;
			x += wide - (kind === "books" ? 4 : 0);
		}
		x += 12 + upTo(56);
	}
	const wood = mix(wall, dark(site.floor, 0.2), 0.5);
	return (
		bodies.map((body, i) => (body ? shape(body, mix(wall, TINTS[i] ?? wall, 0.5)) : "")).join("") +
		(over ? shape(over, mix(wall, "#7f9a7c", 0.42)) : "") +
		boxes(
			dark(wood, 0.2),
			Array.from({ length: Math.ceil(width / 225) }, (_, i) => [i * 225 + 106, LEDGE + 8, 12, 20] as const),
		) +
		box(0, LEDGE, width, 12, wood) +
		box(0, LEDGE, width, 4, light(wood, 0.35)) +
		shade(width, "#4a2412", LEDGE + 12, 44, [0, 0.16], [1, 0])
	);
}

/** Small flags on a cord from wall to wall. */
export function pennants(site: Site): Markup {
	const tints = TINTS.map((tint) => mix(site.wall, tint, 0.46));
	const flags = (from: number) =>
		times(9, (i) => {
			const [x, next] = [from + i * 50, from + (i + 1) * 50];
			const sag = (at: number) => Math.round(UPPER + 22 + 52 * (1 - ((at - from - 225) / 225) ** 2));
			return shape(
				`M${x + 4} ${sag(x)}L${next - 4} ${sag(next)}L${x + 25} ${sag(x + 25) + 46}z`,
				tints[(i * 2 + site.seed) % tints.length] ?? site.wall,
			);
		});
	return times(Math.ceil(site.width / 450), (i) => {
		const from = i * 450;
		return flags(from) + line(`M${from} ${UPPER + 22}q225 104 450 0`, dark(site.wall, 0.3), 4);
	});
}

/** Pipes along the wall, with their joints and a valve. */
export function pipes(site: Site): Markup {
	const { width, wall } = site;
	const metal = mix(wall, "#8b97a0", 0.45);
	const pipe = (y: number, high: number) =>
		box(0, y + high, width, 7, dark(wall, 0.12)) +
		box(0, y, width, high, metal) +
		box(0, y + 4, width, Math.round(high / 4), light(metal, 0.5)) +
		boxes(
			dark(metal, 0.14),
			Array.from(
				{ length: Math.ceil(width / 300) },
				(_, i) => [i * 300 + 60 + y, y - 4, 22, high + 8] as const,
			),
		);
	return pipe(204, 26) + pipe(250, 16);
}

/** A row of windows right under the ceiling, through which one sees only light. */
export function transoms(site: Site): Markup {
	const { width, wall, sky } = site;
	const frame = mix(wall, light(wall, 0.7), 0.7);
	const list = Array.from({ length: Math.ceil(width / 225) }, (_, i) => i * 225 + 16);
	const pane = mix(wall, (site.dark ? sky.top : sky.low).toLowerCase(), 0.65);
	return (
		boxes(
			dark(wall, 0.14),
			list.map((x) => [x + 6, UPPER + 24, 193, 92]),
		) +
		boxes(
			frame,
			list.map((x) => [x, UPPER + 16, 193, 92]),
		) +
		boxes(
			pane,
			list.flatMap((x) => [
				[x + 10, UPPER + 26, 82, 72],
				[x + 101, UPPER + 26, 82, 72],
			]),
		) +
		faint(
			site.dark ? 0.1 : 0.5,
			shape(
				list
					.map((x) => `M${x + 40} ${UPPER + 26}h26l-40 72h-16v-18zM${x + 140} ${UPPER + 26}h14l-40 72h-13z`)
					.join(""),
				"#ffffff",
			),
		)
	);
}

/** Heavy beams under the ceiling, on their brackets. */
export function timbers(site: Site): Markup {
	const { width, wall } = site;
	const wood = mix(wall, "#7a4a30", 0.5);
	const ends = Array.from({ length: Math.ceil(width / 180) }, (_, i) => i * 180 + 64);
	return (
		boxes(
			dark(wood, 0.16),
			ends.map((x) => [x, UPPER - 22, 52, 52]),
		) +
		boxes(
			light(wood, 0.12),
			ends.map((x) => [x + 8, UPPER - 14, 36, 36]),
		) +
		shape(ends.map((x) => `M${x + 12} ${UPPER + 74}h28v26q-26 -2 -28 -26z`).join(""), dark(wood, 0.22)) +
		box(0, UPPER + 30, width, 48, wood) +
		box(0, UPPER + 30, width, 8, light(wood, 0.25)) +
		faint(
			0.5,
			line(
				times(Math.ceil(width / 150), (i) => `M${i * 150 + 10} ${UPPER + 52 + (i % 3) * 6}q40 -6 90 0`),
				dark(wood, 0.25),
				3,
			),
		) +
		shade(width, "#4a2412", UPPER + 78, 60, [0, 0.22], [1, 0])
	);
}

/** A rail with pans. */
export function pans(site: Site): Markup {
	const metal = mix(site.wall, "#8b7f78", 0.45);
	const list = Array.from(
		{ length: Math.ceil(site.width / 100) },
		(_, i) => [i * 100 + 48, 22 + ((i * 5) % 4) * 4] as const,
	);
	const every = (kind: number, size: number) =>
		list
			.filter((_, i) => i % 2 === kind)
			.map(([x, radius]) => round(x + radius - size, 244 + radius, radius - size))
			.join("");
	return (
		line(list.map(([x]) => `M${x} 216v30`).join(""), dark(metal, 0.2), 8) +
		[metal, mix(site.wall, "#b8683c", 0.45)]
			.map((color, kind) => shape(every(kind, 0), color) + shape(every(kind, 8), light(color, 0.2)))
			.join("") +
		box(0, 208, site.width, 9, dark(metal, 0.2), 4) +
		box(0, 208, site.width, 3, light(metal, 0.4), 2)
	);
}

/** A row of old pictures, too high up to be looked at. */
export function pictures(site: Site): Markup {
	const { width, wall, variety } = site;
	const random = randomFrom(variety);
	const frames: (readonly [x: number, y: number, width: number, height: number])[] = [];
	for (let x = 36; x < width - 80; ) {
		const [wide, high] = [66 + Math.round(random() * 54), 60 + Math.round(random() * 26)];
		frames.push([x, 242 - high / 2, wide, high]);
		x += wide + 26 + Math.round(random() * 40);
	}
	const hills = frames.map(
		([x, y, wide, high]) =>
			`M${x + 8} ${y + high - 8}v-14l${wide / 3} -18l${wide / 4} 16l${wide / 8} -6L${x + wide - 8} ${y + high - 8}z`,
	);
	return (
		boxes(
			dark(wall, 0.16),
			frames.map(([x, y, wide, high]) => [x + 5, y + 7, wide, high]),
		) +
		boxes(mix(wall, "#9a6a48", 0.5), frames) +
		boxes(
			light(mix(wall, "#8fb8c8", 0.3), 0.4),
			frames.map(([x, y, wide, high]) => [x + 8, y + 8, wide - 16, high - 16]),
		) +
		shape(hills.join(""), mix(wall, "#6f9f86", 0.45))
	);
}

/** The floor above, from outside: the lower part of its windows, their flowers, and the moulding below. */
export function upstairs(site: Site): Markup {
	const { width, wall, dark: night } = site;
	const stone = mix(wall, "#f3e6d6", 0.5);
	const list = Array.from({ length: Math.ceil(width / 300) }, (_, i) => i * 300 + 70);
	const leaves = mix(wall, "#5f8f62", 0.6);
	return (
		boxes(
			dark(wall, 0.2),
			list.map((x) => [x + 8, 0, 168, 178]),
		) +
		boxes(
			stone,
			list.map((x) => [x, 0, 168, 168]),
		) +
		boxes(
			night ? "#E8C77A" : mix(wall, "#a9cfe0", 0.65),
			list.flatMap((x) => [
				[x + 14, 0, 64, 150],
				[x + 90, 0, 64, 150],
			]),
		) +
		boxes(
			dark(stone, 0.1),
			list.map((x) => [x - 14, 164, 196, 16]),
		) +
		dots(
			leaves,
			44,
			list.flatMap((x) => [0, 1, 2, 3, 4].map((i) => [x + 12 + i * 36, 146 + (i % 2) * 8] as const)),
		) +
		dots(
			mix(wall, "#f08f8a", 0.6),
			15,
			list.flatMap((x) => [0, 1, 2, 3].map((i) => [x + 26 + i * 38, 138 + (i % 2) * 14] as const)),
		) +
		boxes(
			mix(wall, "#9a5a40", 0.6),
			list.map((x) => [x - 4, 158, 176, 30]),
		) +
		box(0, 236, width, 24, stone) +
		box(0, 236, width, 6, light(stone, 0.4)) +
		shade(width, "#4a2412", 260, 46, [0, 0.28], [1, 0])
	);
}
