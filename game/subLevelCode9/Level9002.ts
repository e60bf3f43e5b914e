import type { Node } from "../../engine";

import { Level9001 } from "./ballLevels";

/** Dice, each with a face of its own: one of "img/shai_zi_1" to "img/shai_zi_6". */
export class Level9002 extends Level9001 {
	/** These are the player's alone. */
	override onLoad(): void {
		this.stage = { ...this.stage, playsItself: false };
		super.onLoad();
	}

	protected override dressed(die: Node): void {
		this.wearsAnyOf(die, "img/shai_zi_", 6);
	}
}
