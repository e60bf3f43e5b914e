import { distance, type Node, tween } from "../../../../engine";
import type { Cue } from "../shared/cues";

/** Seconds that people need to get to each other's places. */
const WALK = 0.6;

/**
 * Somebody goes to a place, and whoever stands there goes where he has stood. `done` gets the name of the one who had to
 * go, if there was one.
 */
export const changePlaces =
	(who: string, place: string, people: readonly string[], done: (gone: string) => void = () => {}): Cue =>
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
			if (gone) tween(gone).to(WALK, left).start();
			tween(comer).to(WALK, home).start();
			stage.after(WALK, () => {
				if (gone) {
					gone.position = left;
					done(gone.name);
				}
				next();
			});
		});
	};
