import { fadingFrom } from "../gradients";
import { type Markup, shape } from "../shapes";

/**
 * A limb that tapers between two joints and hangs down from the first one: half its width there, at two heights between them,
 * which pull it like the handles of a curve, and at its end.
 */
export interface Limb {
	readonly half: readonly [from: number, next: number, last: number, to: number];
	readonly down: readonly [next: number, last: number, to: number];
}

const round = (value: number) => Math.round(value * 10) / 10;

/** One side on its way down, to be drawn on from where it begins. */
const downwards = ({ half: [, next, last, to], down }: Limb, side: 1 | -1) =>
	`C${round(side * next)} ${round(down[0])} ${round(side * last)} ${round(down[1])} ${round(side * to)} ${round(down[2])}`;
const upwards = ({ half: [from, next, last], down }: Limb, side: 1 | -1) =>
	`C${round(side * last)} ${round(down[1])} ${round(side * next)} ${round(down[0])} ${round(side * from)} 0`;

/** Half the width of a limb at a height. */
export function halfOf({ half, down: [next, last, to] }: Limb, y: number): number {
	const on = ([a, b, c, d]: readonly number[], t: number) =>
		a * (1 - t) ** 3 + 3 * b * t * (1 - t) ** 2 + 3 * c * t * t * (1 - t) + d * t ** 3;
	let [above, below] = [0, 1];
	for (let i = 0; i < 12; i++) {
		const middle = (above + below) / 2;
		if (on([0, next, last, to], middle) < y) above = middle;
		else below = middle;
	}
	return on(half, above);
}

/** Both ends are round: so far out above the first joint and below the last one, as shares of its width there. */
export function outlineOf(limb: Limb, above: number, below: number): string {
	const { half, down } = limb;
	const [from, , , to] = half.map(round);
	const end = down[2];
	return `M${-from} 0A${from} ${round(from * above)} 0 0 1 ${from} 0${downwards(limb, 1)}A${to} ${round(to * below)} 0 0 1 ${-to} ${round(end)}${upwards(limb, -1)}Z`;
}

/** Where an edge begins to be seen, and where all of it is. */
type Soft = readonly [from: number, full: number];

const drawn = (d: string, color: string, width: number, soft?: Soft): Markup => {
	const stroke = (fill: string) => `<path d="${d}" fill="none" stroke="${fill}" stroke-width="${width}"/>`;
	if (!soft) return stroke(color);
	return fadingFrom(
		...soft,
		[
			[0, color, 0],
			[1, color],
		],
		stroke,
	);
};

/**
 * What runs along one side: -1 is left. Inside a joint that bends it begins below it, where the limb leaves the one above, and
 * on the outside it comes round the joint.
 */
export function edgeOn(
	limb: Limb,
	side: 1 | -1,
	color: string,
	width: number,
	joint?: "inside" | "outside",
): Markup {
	const from = round(limb.half[0]);
	const along = `${side * from} 0${downwards(limb, side)}`;
	if (joint !== "outside") return drawn(`M${along}`, color, width, joint && [4, 18]);
	return drawn(`M0 ${-from}A${from} ${from} 0 0 ${side > 0 ? 1 : 0} ${along}`, color, width, [
		-from,
		-from / 4,
	]);
}

/** What runs along both sides and round the end. */
export function edgeRound(limb: Limb, color: string, width: number, soft?: Soft): Markup {
	const [from, , , to] = limb.half.map(round);
	const d = `M${from} 0${downwards(limb, 1)}A${to} ${to} 0 0 1 ${-to} ${round(limb.down[2])}${upwards(limb, -1)}`;
	return drawn(d, color, width, soft);
}

/** A stripe round a limb at a height, as high as that: it ends at its sides. */
export function stripeRound(limb: Limb, y: number, high: number, fill: string): Markup {
	const [above, below] = [y, y + high].map((at) => round(halfOf(limb, at)));
	return shape(
		`M${-above} ${y}Q0 ${y + 5} ${above} ${y}L${below} ${y + high}Q0 ${y + high + 5} ${-below} ${y + high}Z`,
		fill,
	);
}
