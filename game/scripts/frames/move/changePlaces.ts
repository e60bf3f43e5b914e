import { distance, type Node, type Point, tween } from "../../../../engine";
import type { Cue } from "../shared/cues";

/** Seconds that people need to get to each other's places. */
const WALK = 0.6;

/** A place and the size there: the nearer, the larger. */
const standingOf = ({ x, y, scaleX, scaleY }: Node) => ({ x, y, scaleX, scaleY });

/** Swaps the places in the drawing order. */
function tradeDepth(one: Node, other: Node): void {
	[one.siblingIndex, other.siblingIndex] = [other.siblingIndex, one.siblingIndex];
}

/** Swaps two people at once, without a walk. */
export function tradePlaces(one: Node, other: Node): void {
	const [its, others] = [standingOf(one), standingOf(other)];
	Object.assign(one, others);
	Object.assign(other, its);
	tradeDepth(one, other);
}

/**
 * `who` goes to `place`, and whoever of `people` stands there takes the place left free: `leaves` gets the name, and where to.
 */
export const changePlaces =
	(who: string, place: string, people: readonly string[], leaves: (gone: string, to: Point) => void): Cue =>
	(stage, next) => {
		const [comer, spot] = [stage.thing(who), stage.thing(place)];
		const home = spot?.position;
		if (!comer || !home) {
			next();
			return;
		}
		const others = people
			.map((name) => stage.thing(name))
			.filter((one): one is Node => !!one && one !== comer);
		const gone = others.find((one) => distance(one.position, home) < 1);
		// The drag puts its node back first.
		stage.after(0, () => {
			const left = standingOf(comer);
			if (gone) leaves(gone.name, comer.position);
			tween(comer)
				.to(WALK, { ...(gone && standingOf(gone)), ...home })
				.start();
			if (gone) {
				tradeDepth(comer, gone);
				tween(gone).to(WALK, left).start();
			}
			stage.after(WALK, () => {
				if (gone) Object.assign(gone, left);
				next();
			});
		});
	};
