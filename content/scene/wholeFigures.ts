import { Label, type NodeSpec, Skeleton } from "../../engine";

/** A part of a picture, from its left edge to its right one. */
export type Part = readonly [left: number, right: number];

/** How bad it is to cut somebody in two, or a text; and how far the part may grow, or go aside, rather than do so. */
const CUT = { somebody: 1, text: 0.6 } as const;
const [GROWS, ASIDE] = [200, 400];
/** Beside somebody: he may lean, and a text has a frame. */
const AIR = 14;
/** Whatever is narrower may be cut: a cat on a desk. */
const SMALL = 90;
/** So little of somebody isn't missed, and isn't noticed either. */
const LITTLE = 0.06;
const STEP = 10;
/** Beside what has to be seen there should be so much room, for what people hold; and how bad it is to lack it. */
const [ROOM, LACKS] = [40, 240];

/**
 * The part of a picture that shows what has to be seen, is at least so wide, and cuts nobody at its edges: whoever stands
 * there is in it or not. `whole` is all that there is.
 */
export function wholeFigures(seen: readonly NodeSpec[], core: Part, least: number, whole: Part): Part {
	const figures = seen.flatMap((one) => {
		const types = (one.components ?? []).map(({ type }) => type);
		const worth = types.includes(Skeleton) ? CUT.somebody : types.includes(Label) ? CUT.text : 0;
		const [from, to] = spanOf(one);
		return worth && to - from > SMALL ? [{ span: within(spanOf(one, AIR), whole), worth }] : [];
	});
	const [first, last] = within(core, whole);
	const middle = (first + last) / 2;
	const width = Math.max(least, last - first);
	let best: Part = [middle - width / 2, middle + width / 2];
	let cheapest = Number.POSITIVE_INFINITY;
	for (let wide = width; wide <= whole[1] - whole[0]; wide += STEP)
		for (let left = whole[0]; left <= whole[1] - wide; left += STEP) {
			const part: Part = [left, left + wide];
			const room = [first - part[0], part[1] - last];
			if (Math.min(...room) < 0) continue;
			const cut = figures.filter(({ span }) => isCut(span, part)).reduce((sum, { worth }) => sum + worth, 0);
			const lacking = room.reduce((sum, one) => sum + Math.max(0, ROOM - one), 0);
			const aside = Math.abs(left + wide / 2 - middle);
			const cost = cut + (wide - width) / GROWS + aside / ASIDE + lacking / LACKS;
			if (cost < cheapest) [best, cheapest] = [part, cost];
		}
	return best;
}

/** Where something stands in the picture, with some air beside it. */
export function spanOf({ x = 0, width = 0, scaleX = 1 }: NodeSpec, air = 0): Part {
	const half = (width * Math.abs(scaleX)) / 2 + air;
	return [x - half, x + half];
}

/** What the picture's own edges cut off is no matter here. */
const within = ([from, to]: Part, [left, right]: Part): Part => [Math.max(from, left), Math.min(to, right)];

function isCut([from, to]: Part, [left, right]: Part): boolean {
	const share = (Math.min(to, right) - Math.max(from, left)) / (to - from);
	return share > LITTLE && share < 1 - LITTLE;
}
