import { type NodeSpec, ref } from "../../engine";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";
import { nearShadow } from "../kit/figures";
import { flat, footOf, isControl, lookOf, shadowUnder } from "./groundShadows";
import { group, type Thing } from "./thing";

/** How far from the edge of a top something may end that stands there: icons have some air round them. */
const NEAR = 18;
/** Just below the edge of a top, so that nothing of a shadow lies on the wall. */
const BELOW = 5;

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
