import { ItemTableFrame } from "./ItemTableFrame";

/**
 * Things are brought to spots of a scene, in any order and without waiting; but some spots, a door as a rule, are only
 * safe after the others. What the spots change stays changed.
 */
export abstract class SpotTableFrame extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	protected keeps = true;
}
