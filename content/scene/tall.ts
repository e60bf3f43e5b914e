import { ABOVE } from "../../game/scripts/toolkit/freeScreen";
import { MORE_ROOM, TallRoom } from "../../game/scripts/toolkit/TallRoom";
import type { Thing } from "./thing";

/**
 * Somebody who is so many times larger on a tall screen: there is more room above his head. What he holds or wears, but isn't
 * his, grows from the height of his feet.
 */
export const nearer = (one: Thing, times = 1.2, feet = one.y ?? 0): Thing =>
	one.with(TallRoom, {
		grows: (times - 1) / MORE_ROOM,
		most: times,
		from: feet - (one.y ?? 0),
		isWhole: true,
	});

/** What hangs so much higher on a tall phone. */
export const higher = (one: Thing, by = 100): Thing => one.with(TallRoom, { rise: by / MORE_ROOM });

/** What hangs under the panel's title on every screen. The tallest ones show no more above a scene, and would cut it off. */
export const underTitle = (one: Thing, by = MORE_ROOM): Thing =>
	one.with(TallRoom, { rise: by / MORE_ROOM, highest: (by / MORE_ROOM) * ABOVE });

/** So much of the room that a tall screen has more lies on the ground before everything else. */
const GROUND = 0.42;
/** Half of what every phone shows. */
const EDGE = 372;
const MOST = 1.4;

/** Whoever stands in front of all comes forward on a tall screen, down to its edge, and is larger there, but not cut off. */
export function inFront<T extends Thing>(one: T): T {
	const { x = 0, width = 0, height = 1, scaleX = 1, scaleY = 1 } = one;
	const most = (2 * (EDGE - Math.abs(x))) / (width * Math.abs(scaleX) || 1);
	return one.with(TallRoom, {
		rise: -GROUND,
		grows: GROUND / (height * Math.abs(scaleY)),
		most: Math.max(1, Math.min(MOST, most)),
	});
}
