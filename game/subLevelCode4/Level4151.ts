import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { loop, say, unseen, wait } from "../scripts/frames/shared/cues";

/** A girl from the south spends her first winter in the north; a single southern habit, and she catches a cold. */
export class Level4151 extends DoorChoiceFrame {
	/** Where the north is. */
	corr = doorTurns("lrllrrlrrrll");
	readonly remarks = { right: 5 };
	readonly pictures = "Img/daoju";
	protected pace = "tiring" as const;
	protected closing = [unseen(loop("nv", "idle2")), say(3, 4), wait(1.8)];
	protected loss = [loop("nv", "idle3"), say(2), wait(1.2)];
	protected revive = [loop("nv", "idle")];
}
