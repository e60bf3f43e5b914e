import { DoorChoiceFrame, doorTurns, meet } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, loop, say, takeOff, unseenFor, wear } from "../scripts/frames/shared/cues";

/** A grandmother dresses for a reunion. She wears whatever is chosen, and at the end somebody has an opinion of it. */
export class Level4193 extends DoorChoiceFrame {
	corr = doorTurns("rrlrlrrr");
	protected hero = "nainai1";
	protected total = 8;
	protected decidesAtLast = true;
	protected pace = "tiring" as const;
	protected goesOn = "door" as const;
	isStepAnswer = true;
	readonly pictures = "img/daoju";
	readonly remarks = { right: 10, wrong: 20 };

	/** Whoever picks nothing hears of it at the end. */
	protected comment(pick: boolean | null): Cues {
		return pick === null && this.count === this.corr.length - 1 ? [say(9)] : super.comment(pick);
	}

	protected closing = [
		unseenFor({ goes: 0.5 }, ...meet("tong_xue"), loop("nainai1", "idle2")),
		say(2, 3),
		takeOff("nainai1", "right1"),
		wear("tong_xue", "glasses"),
		loop("tong_xue", "knows"),
		say(6, 7),
		takeOff("nainai1", "right7"),
		wear("nainai1", "rose"),
		wear("tong_xue", "letter"),
		say(8),
	];
	protected loss = [
		unseenFor({ goes: 0.5 }, ...meet("tong_xue"), loop("nainai1", "idle3"), loop("tong_xue", "laughs")),
		say(4, 5),
	];
}
