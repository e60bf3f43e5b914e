import type { Picture } from "../../engine";
import { dark, light, type Markup, shape } from "./shapes";

/** What a box-shaped thing has behind its front. */
interface Body {
	/** The colours of its top and of its sides; without one that isn't seen. */
	readonly top?: string;
	readonly side?: string;
	/** How round the corners of its front are. */
	readonly round?: number;
	/** Where its front begins, below what lies on it. */
	readonly from?: number;
	/** How far its sides stand in from the edge of its top, and how far down they go. */
	readonly inset?: number;
	readonly low?: number;
	/** How deep it is, as a share of its way to the point where all lines meet. */
	readonly deep?: number;
}

/** The front of a box-shaped thing, which also knows what is seen beside and above it. */
export interface Solid extends Picture {
	readonly body: Body;
}

export const solid = (front: Picture, body: Body): Solid => ({ ...front, body });

export const isSolid = (one: Picture | undefined): one is Solid => !!one && "body" in one;

/** So far above the foot of the wall are the eyes of whoever looks at a scene: there all lines meet. */
export const EYES = 270;

/** One side of a thing, and the box in which it lies; both count from the upper left corner of the front. */
export interface Side {
	/** Where its outline begins, which is written in steps from there. */
	readonly from: readonly [x: number, y: number];
	readonly steps: string;
	readonly fill: string;
	readonly box: readonly [left: number, top: number, right: number, bottom: number];
}

export const drawSide = ({ from, steps, fill }: Side, x: number, y: number): Markup =>
	shape(`M${Math.round(from[0] + x)} ${Math.round(from[1] + y)}${steps}z`, fill);

/** No top is seen deeper than that, and no side: a wide scene is never seen from its middle alone. */
const [DEEPEST, ASIDE] = [42, 54];
/** What would be narrower isn't worth its drawing. */
const LEAST = 6;

/**
 * The top of a thing and its side that faces the middle of the scene: they begin exactly where its front ends. The corner
 * of the front is `x` right of the point where all lines meet, and `y` below it.
 */
export function sidesOf({ body, width, height }: Solid, x: number, y: number): Side[] {
	const { top, side, round = 6, from = 0, inset = 0, low = height, deep = 0.12 } = body;
	/** How far from a point of the front its like at the back is. */
	const across = (px: number) => Math.round(Math.max(-ASIDE, Math.min(ASIDE, -deep * (x + px))));
	const up = (py: number) => Math.round(-Math.min(DEEPEST, deep * (y + py)));
	const back = up(from);
	const sides: Side[] = [];
	const flank = (near: number, fill: string) => {
		const by = across(near);
		if (Math.abs(by) < LEAST) return;
		const [foot, tall] = [Math.round(low), Math.round(low) - from - round];
		sides.push({
			from: [near, from + round],
			steps: `v${tall}l${by} ${up(low)}v${back - up(low) - tall - round}`,
			fill,
			box: [Math.min(near, near + by), Math.min(from, from + back), Math.max(near, near + by), foot],
		});
	};
	if (side && x + inset > 0) flank(inset, dark(side, 0.28));
	if (side && x + width - inset < 0) flank(width - inset, dark(side, 0.42));
	if (top && -back >= LEAST) {
		const [left, right] = [across(0), across(width)];
		const wide = Math.round(width);
		sides.push({
			from: [0, from + round],
			steps: `q0 ${-round} ${round} ${-round}h${wide - 2 * round}q${round} 0 ${round} ${round}l${right} ${back - round}h${left - right - wide}`,
			fill: light(top, 0.26),
			box: [Math.min(0, left), from + back, Math.max(wide, wide + right), from + round],
		});
	}
	return sides;
}
