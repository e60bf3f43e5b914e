import type { Point } from "../core/geometry";
import type { Matrix } from "./rig";

/** How a picture is bent: below one height it stays with another bone, above another one it follows its own. */
export interface Bend {
	/** Where the picture would lie on the other bone. */
	readonly foot: Matrix;
	/** Both heights, from the middle of the picture. */
	readonly from: number;
	readonly to: number;
}

/** A picture of a pose, as far as it matters where its points lie. */
interface Bent extends Matrix {
	readonly picture: { readonly width: number; readonly height: number };
	readonly bend: Bend;
}

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Where a point of a bent picture lies, by its place from the middle. */
function pointOf(own: Matrix, { foot, from, to }: Bend, u: number, v: number): Point {
	const share = Math.min(1, Math.max(0, (v - from) / (to - from)));
	const soft = share * share * (3 - 2 * share);
	return {
		x: between(foot.a * u + foot.c * v + foot.x, own.a * u + own.c * v + own.x, soft),
		y: between(foot.b * u + foot.d * v + foot.y, own.b * u + own.d * v + own.y, soft),
	};
}

/** So many pieces make a soft line. */
export const PIECES = 10;

/** The ends of the lines that cut a bent picture into even pieces, from its upper edge down. */
export function edgesOf(slot: Bent): readonly (readonly [left: Point, right: Point])[] {
	const { width, height } = slot.picture;
	return Array.from({ length: PIECES + 1 }, (_, i) => {
		const v = height * (0.5 - i / PIECES);
		return [pointOf(slot, slot.bend, -width / 2, v), pointOf(slot, slot.bend, width / 2, v)];
	});
}
