import { TallRoom } from "../../game/scripts/toolkit/TallRoom";
import type { Thing } from "./thing";

/** So much of the room that a tall screen has more lies on the ground before everything else. */
const GROUND = 0.42;
/** Half of what every phone shows. */
const EDGE = 372;
const MOST = 1.4;

/** Whoever stands quite near, by his feet, comes nearer still on a tall screen, and is larger there, but not cut off. */
export function nearer<T extends Thing>(one: T): T {
	const { x = 0, width = 0, height = 1, scaleX = 1, scaleY = 1 } = one;
	const most = (2 * (EDGE - Math.abs(x))) / (width * Math.abs(scaleX) || 1);
	return one.with(TallRoom, {
		rise: -GROUND,
		grows: GROUND / (height * Math.abs(scaleY)),
		most: Math.max(1, Math.min(MOST, most)),
	});
}
