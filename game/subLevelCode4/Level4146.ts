import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, loop, now, run, say, wait, wear } from "../scripts/frames/shared/cues";

/** The turns, from 0, that change how she looks: by a right pick, and by a wrong one. */
export const DRESSING = [1, 2, 3, 4, 11];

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
		say(3, 4),
		wait(1.8),
	];
	protected loss = [now(() => this.worn("wrong")), loop("nv", "idle3"), wait(0.8), say(2), wait(1.2)];
	protected revive = [];

	protected react(pick: boolean | null): void {
		if (pick) this.perform(this.worn("right"));
	}

	private worn(pick: "right" | "wrong"): Cues {
		return DRESSING.includes(this.count) ? [wear("nv", `${pick}${this.count}`)] : [];
	}
}
