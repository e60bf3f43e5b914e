import { type NodeSpec, ref } from "../../engine";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";
import { nearShadow } from "../kit/figures";
import { flat, footOf, isControl, lookOf, shadowUnder } from "./groundShadows";
import { group, type Thing } from "./thing";

/** How far from the edge of a top something may end that stands there: icons have some air round them. */
const NEAR = 18;
/** So far behind the edge of a top stands what is put there. */
const ONTO = 3;
/** Just below the edge of a top, so that nothing of a shadow lies on the wall. */
const BELOW = 5;

/**
 * Stands things on the top of a piece of furniture, each so far beside its middle: wherever that stands, they stand on it. Gives
 * all of them, the furniture first.
 */
export function laden(
	furniture: Thing,
	...load: readonly (readonly [one: Thing, aside: number])[]
): readonly Thing[] {
	const { x = 0 } = furniture;
	const top = footOf(furniture)?.top ?? 0;
	return [
		furniture,
		...load.map(([one, aside]) => one.at(x + aside, top + ONTO - (footOf(one.at(0, 0))?.y ?? 0))),
	];
}

/** The shadows on a piece of furniture, of what stands there: they lie over it and under all that follows. */
export function shadowsOn(furniture: NodeSpec, things: readonly NodeSpec[]): Thing[] {
	const carries = lookOf(furniture)?.is?.carries;
	const its = carries && footOf(furniture);
	if (!its) return [];
	const feet = flat(things.slice(things.indexOf(furniture) + 1)).flatMap((one) =>
		lookOf(one) && !isControl(one) ? (footOf(one) ?? []) : [],
	);
	const standing = feet.filter(
		({ x, y, width }) =>
			Math.abs(x - its.x) < its.width / 2 &&
			width < its.width &&
			y < its.top + NEAR &&
			y > (carries === "on boards" ? its.y : its.top - NEAR),
	);
	if (!standing.length) return [];
	const shadows = standing.map(({ x, y, width }) =>
		shadowUnder(x, Math.min(y, its.top - BELOW), width, nearShadow),
	);
	return [group("shadows", shadows).with(GroundShadows, { things: standing.map(({ of }) => ref(of)) })];
}
