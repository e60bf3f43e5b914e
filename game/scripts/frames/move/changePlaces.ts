import { distance, type Node, type Point, tween } from "../../../../engine";
import type { Cue } from "../shared/cues";

/** Seconds that people need to get to each other's places. */
const WALK = 0.6;

/**
 * Somebody goes to a place, and whoever stands there goes where he has stood. `leaves` gets the name of the one who has to
 * go, if there is one, and where to; what it returns is called when he is there.
 */
export const changePlaces =
	(
		who: string,
		place: string,
		people: readonly string[],
		leaves?: (gone: string, to: Point) => (() => void) | undefined,
	): Cue =>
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
		// The finger's own release puts him back first.
		stage.after(0, () => {
			const left = comer.position;
			const done = gone && leaves?.(gone.name, left);
			if (gone) tween(gone).to(WALK, left).start();
			tween(comer).to(WALK, home).start();
			stage.after(WALK, () => {
				if (gone) {
					gone.position = left;
					done?.();
				}
				next();
			});
		});
	};
