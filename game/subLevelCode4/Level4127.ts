import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, run, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** A chick walks home. It gets over one fright, but not over two. */
export class Level4127 extends DoorChoiceFrame {
	/** Where a chick is safe. */
	corr = doorTurns("rlrrrlrrllrl");
	readonly remarks = { right: 6 };
	readonly pictures = "Img/lu";
	protected mistakes = 1;
	protected closing = [unseen(show("ji_ma")), run(() => this.updateTipsArray(1)), say(4, 5)];
	protected loss = [wait(0.6), say(3)];
	protected revive = [];

	protected react(pick: boolean | null): void {
		if (!pick) this.playSpine(this.heroFigure, "idle2", true);
		else if (this.heroFigure?.animation === "idle2") this.playSpine(this.heroFigure, "idle", true);
	}

	protected comment(pick: boolean | null): Cues {
		return pick ? super.comment(pick) : [say(2)];
	}
}
