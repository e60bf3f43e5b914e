import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { loop, run, say, show, wait } from "../scripts/frames/shared/cues";

/** Somebody dresses for an interview. A wrong choice is worn for a moment, and then it is over. */
export class Level4146 extends DoorChoiceFrame {
	/** Where the decent things are. */
	corr = doorTurns("rllrrrrllrlr");
	readonly pictures = "Img/daoju";
	protected pace = "tiring" as const;
	protected closing = [
		loop("nv", "idle2"),
		wait(0.8),
		run(() => this.updateTipsArray(1)),
		say(3),
		show("notice"),
		loop("nv", "idle3"),
		say(4),
		wait(0.6),
	];
	protected loss = [loop("nv", "idle3"), wait(0.8), say(2)];
	protected revive = [];
}
