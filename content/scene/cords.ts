import { type NodeSpec, type Picture, ref } from "../../engine";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";
import { hasWall } from "../kit/places/place";
import { cord } from "../kit/things";
import { flat, footOf, lookOf } from "./groundShadows";
import { group, type Thing, thing } from "./thing";

const HANGING = /^(lamp|lantern|mirror-ball|red-paper-lantern)$|on a cord$/;
/** So much longer than usual: a tall screen shows more of them when the view comes down. */
const LONGER = 1.8;
/** What is lower stands somewhere. */
const HIGH = 220;

/** The cords on which lamps and lanterns hang from the ceiling of a room. */
export function cords(place: Picture, things: readonly NodeSpec[]): Thing[] {
	if (!hasWall(place)) return [];
	const feet = flat(things).flatMap((one) =>
		HANGING.test(lookOf(one)?.name ?? "") ? (footOf(one) ?? []) : [],
	);
	const hanging = feet.filter(({ y }) => y > HIGH);
	if (!hanging.length) return [];
	const all = hanging.map(({ x, y, top }) =>
		thing("", cord())
			.anchor(0.5, 0)
			.at(x, top - 0.1 * (top - y))
			.scaled(1, LONGER),
	);
	return [group("cords", all).with(GroundShadows, { things: hanging.map(({ of }) => ref(of)) })];
}
