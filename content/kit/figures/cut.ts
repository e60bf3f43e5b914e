import type { Physique } from "./physique";

/** The right edge of a body, or of what is worn on it, from above: half widths at heights, y downwards from the hip. */
export type Side = readonly (readonly [half: number, y: number])[];

/** The edge of a body from the neck to the legs. */
export const sideOf = ({ shoulders, chest, waist, belly, hips, limbs }: Physique): Side => [
	[19, -143],
	[shoulders - 8, -117.5 - 16.5 * limbs],
	// As round as an arm that comes out of it.
	[shoulders + 7.5 * limbs, -118 - 9.6 * limbs],
	[shoulders + 11.6 * limbs, -117],
	[chest + 1, -92],
	[waist, -61],
	[belly, -32],
	[hips, -5],
	[hips - 1, 10],
];

/** Half of the width at a height. */
export function halfAt(side: Side, y: number): number {
	const next = side.findIndex(([, at]) => at >= y);
	if (next < 1) return side[next < 0 ? side.length - 1 : 0][0];
	const [[above, from], [below, to]] = [side[next - 1], side[next]];
	return above + ((below - above) * (y - from)) / (to - from);
}

/** The piece of an edge between two heights, so much farther out. */
export const piece = (side: Side, from: number, to: number, ease = 0): Side => [
	[halfAt(side, from) + ease, from],
	...side.filter(([, y]) => y > from + 4 && y < to - 4).map(([half, y]) => [half + ease, y] as const),
	[halfAt(side, to) + ease, to],
];

/** Cloth that hangs free from a height on, and is so wide at its hem: it lies on whatever comes out below. */
export function hanging(side: Side, from: number, to: number, hem: number): Side {
	const above = halfAt(side, from);
	const at = (share: number) => {
		const y = from + (to - from) * share;
		return [Math.max(halfAt(side, y) + 3, above + (hem - above) * share ** 0.8), y] as const;
	};
	return [at(0), at(0.35), at(0.7), [hem, to]];
}

const round = (value: number) => Math.round(value * 10) / 10;

/** A soft line through all points. */
function through(points: readonly (readonly [x: number, y: number])[]): string {
	let d = "";
	for (let i = 1; i < points.length; i++) {
		const [from, to] = [points[i - 1], points[i]];
		const [before, after] = [points[i - 2] ?? from, points[i + 1] ?? to];
		const handles = [
			from[0] + (to[0] - before[0]) / 6,
			from[1] + (to[1] - before[1]) / 6,
			to[0] - (after[0] - from[0]) / 6,
			to[1] - (after[1] - from[1]) / 6,
		];
		d += `C${[...handles, ...to].map(round).join(" ")}`;
	}
	return d;
}

/** Where the folds of a hem meet, from the right to the left, as one sees them around a body. */
export const foldsOf = ([half, to]: Side[number], folds: number): readonly (readonly [number, number])[] =>
	Array.from({ length: folds + 1 }, (_, i) => {
		const turn = (Math.PI * i) / folds;
		return [round(half * Math.cos(turn)), round(to + 11 * Math.sin(turn))];
	});

/** Both edges and the hem between them: it hangs a little, or swings in so many folds. */
export function sewn(side: Side, folds = 0): string {
	const end = side[side.length - 1];
	const [half, to] = end;
	const all = folds ? foldsOf(end, folds) : [];
	const hem = folds
		? all
				.slice(1)
				.map(([x, y], i) => `Q${round((x + all[i][0]) / 2)} ${round((y + all[i][1]) / 2 + 9)} ${x} ${y}`)
				.join("")
		: `Q0 ${to + 13} ${-half} ${to}`;
	const left = side.map(([half, y]) => [-half, y] as const).reverse();
	return `M${side[0].join(" ")}${through(side)}${hem}${through(left)}Z`;
}

/** How much of a half can lie in the shade. */
const SHADED = 0.9;

/** What lies away from the light, which falls from the upper left: nearly the right half of a body, down to its hem, which hangs
 * so much lower in the middle. */
export function farSide(side: Side, low: number): string {
	const [below, to] = side[side.length - 1];
	const inner = side.map(([half, y]) => [half * (1 - SHADED), y] as const).reverse();
	return `M${side[0].join(" ")}${through(side)}Q${round(below * 0.8)} ${to + low} ${round(inner[0][0])} ${to + low}L${inner[0].map(round).join(" ")}${through(inner)}Z`;
}

/** The edge of a body on which the light falls first: the left one, from the shoulder down, a little within. */
export function nearSide(side: Side): string {
	const edge = side.slice(1).map(([half, y]) => [2 - half, y] as const);
	return `M${edge[0].join(" ")}${through(edge)}`;
}
