import { heaped } from "./gradients";
import type { Sky } from "./light";
import { at, type Markup, mix, shape } from "./shapes";

// Clouds have a body: the sun shines on each of their heaps from the upper left, and leaves its lower right blue.

type Heap = readonly [x: number, y: number, radius: number];

/** Back to front; the base is at 0, up counts upwards, and 100 is half of the width. */
const FORMS = {
	tower: [
		[-2, 152, 15],
		[18, 146, 20],
		[38, 130, 17],
		[-18, 134, 20],
		[8, 122, 28],
		[46, 104, 20],
		[-36, 108, 17],
		[-20, 94, 27],
		[24, 92, 31],
		[62, 74, 22],
		[-52, 70, 18],
		[-36, 58, 27],
		[50, 50, 30],
		[8, 58, 35],
		[-74, 32, 17],
		[-56, 24, 26],
		[86, 26, 20],
		[-22, 20, 33],
		[66, 14, 27],
		[24, 14, 35],
	],
	heap: [
		[-8, 56, 20],
		[20, 50, 22],
		[46, 34, 20],
		[-34, 38, 19],
		[6, 34, 30],
		[-60, 18, 16],
		[66, 15, 17],
		[-34, 14, 23],
		[36, 14, 26],
		[-77, 8, 12],
		[0, 10, 25],
	],
} as const satisfies Record<string, readonly Heap[]>;

/** A cloud of heaps; (x, y) is the middle of its base, `size` half of its width. It may be seen from its other `side`. */
export function cumulus(
	sky: Pick<Sky, "top" | "cloud">,
	form: keyof typeof FORMS,
	x: number,
	y: number,
	size: number,
	side: 1 | -1 = 1,
): Markup {
	// That of a sky shines at night, too; others grow dark.
	const shines = sky.cloud === sky.cloud.toUpperCase();
	const between = (share: number) => {
		const color = mix(sky.cloud, sky.top, share * 0.6);
		return shines ? color.toUpperCase() : color;
	};
	const heaps = FORMS[form].map(([dx, dy, radius]) => [dx * side, -dy, radius] as const);
	/** On the right, and below, there is less light. */
	const isDim = ([dx, dy]: Heap) => dx > 34 || (dy > -16 && dx > -40);
	const body =
		heaped(
			[
				[0.1, between(0.14)],
				[0.8, between(0.85)],
			],
			heaps.filter(isDim),
		) +
		heaped(
			[
				[0.4, sky.cloud],
				[1, between(0.5)],
			],
			heaps.filter((one) => !isDim(one)),
		);
	return at(x, y, body, size / 100);
}

/** Long thin clouds: where each begins, how high it lies and how long it is. */
export const bands = (
	list: readonly (readonly [x: number, y: number, long: number, high: number])[],
	fill: string,
): Markup =>
	shape(
		list
			.map(
				([x, y, long, high]) =>
					`M${x} ${y}q${long * 0.3} ${-high} ${long * 0.62} ${-high * 0.55}t${long * 0.38} ${high * 0.3}q${-long * 0.4} ${high * 0.2} ${-long * 0.6} ${high * 0.5}t${-long * 0.4} ${-high * 0.25}z`,
			)
			.join(""),
		fill,
	);

/** Feathers of ice, high up: where each begins, how far it reaches, and how high it rises on the way. */
export const feathers = (
	list: readonly (readonly [x: number, y: number, reach: number, rise: number])[],
	fill: string,
): Markup =>
	shape(
		list
			.map(([x, y, reach, rise]) => {
				const [half, thick] = [Math.round(reach * 0.55), Math.round(Math.abs(reach) * 0.075)];
				return `M${x} ${y}Q${x + half} ${y - Math.round(rise * 0.2)} ${x + reach} ${y - rise}Q${x + half} ${y - Math.round(rise * 0.2) + thick} ${x} ${y}z`;
			})
			.join(""),
		fill,
	);
