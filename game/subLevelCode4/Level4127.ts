import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	type Cues,
	moveTo,
	run,
	say,
	show,
	takeOff,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** The turn from which on the village can be seen. */
const VILLAGE = 10;

/** A chick walks home. It gets over one fright, but not over two. */
export class Level4127 extends DoorChoiceFrame {
	/** Where a chick is safe. */
	corr = doorTurns("rlrrrlrrllrl");
	readonly remarks = { right: 6 };
	readonly pictures = "Img/lu";
	protected mistakes = 1;
	protected closing = [
		unseen(show("ji_ma"), moveTo("walk", 0, { x: -60, y: -115, scale: 0.75 })),
		run(() => this.updateTipsArray(1)),
		say(4, 5),
	];
	protected loss = [wait(0.6), wear("nv", "plucked"), say(3)];
	protected revive = [takeOff("nv", "plucked")];

	/** It gets darker on the way, and at last the village is in sight. */
	protected react(pick: boolean | null): void {
		const evening = this.thing("evening");
		if (evening) evening.opacity = 7 * this.count;
		if (this.count === VILLAGE) {
			this.show("barn");
			this.show("fox", false);
		}
		if (!pick) this.playSpine(this.heroFigure, "idle2", true);
		else if (this.heroFigure?.animation === "idle2") this.playSpine(this.heroFigure, "idle", true);
	}

	protected comment(pick: boolean | null): Cues {
		return pick ? super.comment(pick) : [say(2)];
	}
}
