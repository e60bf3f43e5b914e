import { DoorChoiceFrame, doorTurns, meet } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, hide, loop, say, takeOff, unseenFor, wear } from "../scripts/frames/shared/cues";

/** A grandmother dresses for a reunion. She wears whatever is chosen, and at the end somebody has an opinion of it. */
export class Level4193 extends DoorChoiceFrame {
	corr = doorTurns("rrlrlrrr");
	protected override hero = "nainai1";
	protected override total = 8;
	protected override decidesAtLast = true;
	protected override pace = "tiring" as const;
	protected override goesOn = "door" as const;
	override isStepAnswer = true;
	override readonly pictures = "img/daoju";
	override readonly remarks = { right: 10, wrong: 20 };

	/** The bag hangs from her other hand, and what she takes last, with both hands full, is tucked into her dress. */
	protected override react(pick: boolean | null): void {
		const taken = { 5: ["cabbage", "bag"], 7: ["receipt", "letter"] }[this.count];
		if (taken && pick !== null) this.show(taken[Number(pick)]);
	}

	/** Whoever picks nothing hears of it at the end. */
	protected override comment(pick: boolean | null): Cues {
		return pick === null && this.count === this.corr.length - 1 ? [say(9)] : super.comment(pick);
	}

	protected override closing = [
		unseenFor({ goes: 0.5 }, ...meet("tong_xue"), loop("nainai1", "idle2")),
		say(2, 3),
		takeOff("nainai1", "right1"),
		wear("tong_xue", "glasses"),
		loop("tong_xue", "knows"),
		say(6, 7),
		hide("letter"),
		wear("nainai1", "rose"),
		wear("tong_xue", "letter"),
		say(8),
	];
	protected override loss = [
		unseenFor({ goes: 0.5 }, ...meet("tong_xue"), loop("nainai1", "idle3"), loop("tong_xue", "laughs")),
		say(4, 5),
	];
}
