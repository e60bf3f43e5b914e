import { ItemTableFrame } from "./ItemTableFrame";
import { type ItemTableEntry, right } from "./itemTable";

/** Rows for spots that change one thing each, by their numbers from 1, with lines from `first` on. */
export const improving = (first: number, ...things: readonly string[]): Record<string, ItemTableEntry> =>
	Object.fromEntries(things.map((spineName, i) => [i + 1, right(first + i, "idle2", { spineName })]));

/**
 * Things are brought to spots of a scene, in any order and without waiting; but some spots, a door as a rule, are only
 * safe after the others. What the spots change stays changed.
 */
export abstract class SpotTableFrame extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override keeps = true;
}
