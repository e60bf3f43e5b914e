import { type NodeSpec, type Picture, ref } from "../../engine";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";
import type { Traits } from "../../game/scripts/toolkit/traits";
import { hasWall } from "../kit/places/place";
import { cord, nail } from "../kit/things";
import { flat, footOf, lookOf } from "./groundShadows";
import { group, type Thing, thing } from "./thing";

/** What hangs on a nail, unless it stands lower than that. */
const ON_WALL = 60;
/** So much longer than usual: a tall screen shows more of them when the view comes down. */
const LONGER = 1.8;
/** What is lower stands somewhere. */
const HIGH = 220;

/** The cords on which lamps and lanterns hang from the ceiling of a room, and pictures from their nails. */
export function cords(place: Picture, things: readonly NodeSpec[]): Thing[] {
	if (!hasWall(place)) return [];
	const feetOf = (hangs: Traits["hangs"], above: number) =>
		flat(things)
			.flatMap((one) => (lookOf(one)?.is?.hangs === hangs ? (footOf(one) ?? []) : []))
			.filter(({ y }) => y > above);
	const all = [
		...feetOf("on a cord", HIGH).map(({ of, x, y, top }) => ({
			of,
			cord: thing("", cord())
				.anchor(0.5, 0)
				.at(x, top - 0.1 * (top - y))
				.scaled(1, LONGER),
		})),
		...feetOf("on a nail", ON_WALL).map(({ of, x, top }) => ({
			of,
			cord: thing("", nail())
				.anchor(0.5, 0)
				.at(x, top - 4),
		})),
	];
	if (!all.length) return [];
	return [
		group(
			"cords",
			all.map(({ cord }) => cord),
		).with(GroundShadows, { things: all.map(({ of }) => ref(of)) }),
	];
}
