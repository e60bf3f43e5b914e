import { doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { say, wear } from "../scripts/frames/shared/cues";

import { Level4183 } from "./Level4183";

/** The same with a pirate and a nurse. */
export class Level4184 extends Level4183 {
	corr = doorTurns("lrlrrllrllrl");
	protected total = 13;
	protected missing = { 3: 7, 8: 8 };
	protected introWaits = true;
	protected intro = this.quarrel(1);
	protected closing = this.ending(4, 5);
	protected loss = this.sulking(6, 3);

	clickPai(): void {
		super.clickPai();
		this.perform([wear("nv1", "found"), say(2)]);
	}
}
