import {
	box,
	boxes,
	dark,
	disc,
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

type Goods = "books" | "plates" | "boxes" | "jars" | "pots" | "toys";

/** A ledge along the whole wall, on which all stands that is seldom needed. */
export function ledge(site: Site, ...goods: readonly Goods[]): Markup {
	const { width, wall, variety } = site;
	const random = randomFrom(variety);
	const foot = 284;
	const tints = TINTS.map((tint) => mix(wall, tint, 0.5));
	const tint = () => tints[Math.floor(random() * tints.length)] ?? wall;
	const upTo = (low: number, high: number) => Math.round(low + random() * (high - low));
	const draw: Readonly<Record<Goods, (x: number) => readonly [wide: number, body: Markup]>> = {
		books: (x) => {
			let [all, far] = ["", 0];
			for (let i = upTo(4, 7); i > 0; i--) {
				const [wide, high] = [upTo(12, 19), upTo(44, 70)];
				all += box(x + far, foot - high, wide - 2, high, tint(), 2);
				far += wide;
			}
			return [far + 8, all + shape(`M${x + far} ${foot}l14 -52l14 4l-14 48z`, tint())];
		},
		plates: (x) => {
			const color = tint();
			return [72, disc(x + 34, foot - 32, 32, color) + disc(x + 34, foot - 32, 21, light(color, 0.3))];
		},
		boxes: (x) => {
			const [color, wide, high] = [tint(), upTo(64, 96), upTo(34, 50)];
			return [
				wide + 8,
				box(x, foot - high, wide, high, color, 4) +
					box(x - 4, foot - high - 4, wide + 8, 14, dark(color, 0.14), 5) +
					box(x + wide / 2 - 5, foot - high, 10, high, light(color, 0.3)),
			];
		},
		jars: (x) => {
			const color = tint();
			return [
				50,
				shape(`M${x + 6} ${foot}q-14 -40 6 -52h20q20 12 6 52z`, color) +
					box(x + 8, foot - 62, 28, 12, dark(color, 0.2), 4),
			];
		},
		pots: (x) => {
			const green = mix(wall, "#5f9468", 0.5);
			return [
				64,
				line(
					`M${x + 28} ${foot - 34}q-4 -30 -24 -30M${x + 28} ${foot - 34}q0 -36 4 -40M${x + 28} ${foot - 34}q6 -26 26 -24`,
					green,
					11,
				) + shape(`M${x + 8} ${foot - 34}h40l-7 34h-26z`, mix(wall, "#a8603c", 0.45)),
			];
		},
		toys: (x) => {
			const color = tint();
			return [
				86,
				box(x, foot - 30, 30, 30, color, 4) +
					box(x + 32, foot - 30, 30, 30, tint(), 4) +
					box(x + 16, foot - 60, 30, 30, tint(), 4),
			];
		},
	};
	let all = "";
	for (let x = 22 + upTo(0, 40); x < width - 70; ) {
		const [wide, body] = draw[goods[Math.floor(random() * goods.length)] ?? "books"](x);
		all += body;
		x += wide + upTo(8, 64);
	}
	const wood = mix(wall, dark(site.floor, 0.2), 0.5);
	return (
		all +
		boxes(
			dark(wood, 0.2),
			Array.from({ length: Math.ceil(width / 225) }, (_, i) => [i * 225 + 106, foot + 8, 12, 20] as const),
		) +
		box(0, foot, width, 12, wood) +
		box(0, foot, width, 4, light(wood, 0.35)) +
		shade(width, "#4a2412", foot + 12, 44, [0, 0.16], [1, 0])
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
		ends
			.map(
				(x) =>
					box(x, UPPER - 22, 52, 52, dark(wood, 0.16), 4) +
					box(x + 8, UPPER - 14, 36, 36, light(wood, 0.12), 3) +
					shape(`M${x + 12} ${UPPER + 74}h28v26q-26 -2 -28 -26z`, dark(wood, 0.22)),
			)
			.join("") +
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

/** A rail with ladles, pans and sieves. */
export function pans(site: Site): Markup {
	const metal = mix(site.wall, "#8b7f78", 0.45);
	const copper = mix(site.wall, "#b8683c", 0.45);
	const hung = (x: number, i: number) => {
		const color = i % 2 ? metal : copper;
		if (i % 4 === 3)
			return line(`M${x} 216v46`, color, 7) + shape(`M${x - 20} 262h40q-4 24 -20 24t-20 -24z`, color);
		const size = 24 + (i % 3) * 5;
		return (
			line(`M${x} 216v30`, dark(color, 0.2), 8) +
			disc(x, 246 + size - 6, size, color) +
			disc(x - 3, 243 + size - 6, size - 8, light(color, 0.2))
		);
	};
	return (
		times(Math.ceil(site.width / 100), (i) => (i % 9 === 4 ? "" : hung(i * 100 + 48, i))) +
		box(0, 208, site.width, 9, dark(metal, 0.2), 4) +
		box(0, 208, site.width, 3, light(metal, 0.4), 2)
	);
}
