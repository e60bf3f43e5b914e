import type { Node } from "../../../engine";
import { ItemTableFrame } from "./ItemTableFrame";

/**
 * Things are brought to spots of a scene, in any order and without waiting; but some spots, a door as a rule, are only
 * safe after the others. The table has the spots by their names, and what they change stays changed.
 */
export abstract class SpotTableFrame extends ItemTableFrame {
	protected waits = false;
	protected keeps = true;

	protected rowOf(_key: string, spot: Node | null): string {
		return spot?.name ?? "";
	}
}
