/*
 * Runs the parent's side-swapping turns with its own order, length and spoken lines, and adds a
 * scene to the find.
 */
import { doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { say, wear } from "../scripts/frames/shared/cues";

import { Level4183 } from "./Level4183";

/** The same with a pirate and a nurse. */
export class Level4184 extends Level4183 {
	override corr = doorTurns("lrlrrllrllrl");
	protected override total = 13;
	protected override missing = { 3: 7, 8: 8 };
	protected override introWaits = true;
	protected override intro = this.quarrel(1);
	protected override closing = this.ending(4, 5);
	protected override loss = this.sulking(6, 3);

	override clickPai(): void {
		// Read before the parent sets it, so a repeated tap, or one after the decision, adds no
		// scene.
		const isNew = !this.isFound;
		super.clickPai();
		if (isNew && this.isFound) this.perform([wear("nv1", "found"), say(2)]);
	}
}
