import { ItemTableFrame } from "./ItemTableFrame";

/** Drops, taps and swipes change a scene, in any order, from the first moment on and without waiting. */
export abstract class StepTableFrame extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
}
