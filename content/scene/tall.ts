import { TallRoom } from "../../game/scripts/toolkit/TallRoom";
import type { Thing } from "./thing";

/** So much higher is a usual tall phone than the screen for which scenes are made. */
const ROOM = 290;

/**
 * Somebody who is so many times larger on a tall screen: there is more room above his head. What he holds or wears, but isn't
 * his, grows from the height of his feet.
 */
export const nearer = (one: Thing, times = 1.2, feet = one.y ?? 0): Thing =>
	one.with(TallRoom, { grows: (times - 1) / ROOM, most: times, from: feet - (one.y ?? 0) });

/** What hangs so much higher on a tall phone. */
export const higher = (one: Thing, by = 100): Thing => one.with(TallRoom, { rise: by / ROOM });
