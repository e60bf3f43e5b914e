import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	type Cues,
	either,
	hide,
	loop,
	moveTo,
	run,
	say,
	show,
	sound,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** What hangs in the corridor from these turns on: it doesn't help. */
const FLOWING: Readonly<Record<number, string>> = { 1: "fountain", 4: "rain", 7: "wave" };

/** She looks for the ladies' room, and behind each door are two more. She walks in on a man once, but not twice. */
export class Level4127 extends DoorChoiceFrame {
	/** Where the ladies' sign is. */
	corr = doorTurns("rlrrrlrrllrl");
	override readonly remarks = { right: 7, none: 30 };
	override readonly pictures = "Img/pai";
	protected override mistakes = 1;
	protected override closing = [
		// Behind the last door, too, there may have been a man.
		either(() => this.isWrong, [show("nan"), say(2), hide("nan")]),
		run(() => this.updateTipsArray(1)),
		loop("nv", "4127_2_2"),
		say(4),
		unseen(hide("men"), show("dui"), moveTo("walk", 0, { x: -150, y: 90 })),
		say(5),
		loop("nv", "idle3"),
		say(6),
	];
	/** Whoever has chosen no door has met nobody behind it. */
	private hasStood = false;
	private visits = 0;
	private isWrong = false;
	protected override loss = [
		wait(0.4),
		loop("nv", "idle3"),
		sound("gasp"),
		either(() => this.hasStood, [say(31)], [show("nan"), either(() => this.visits > 1, [say(3)], [say(2)])]),
	];
	protected override revive = [hide("nan"), loop("nv", "idle2")];

	protected override react(pick: boolean | null): void {
		this.hasStood = pick === null;
		this.isWrong = pick === false;
		if (this.isWrong) this.visits++;
		const flowing = FLOWING[this.count];
		if (flowing) this.show(flowing);
		if (!pick) this.playSpine(this.heroFigure, "idle2", true);
		else if (this.heroFigure?.animation === "idle2") this.playSpine(this.heroFigure, "idle", true);
	}

	protected override comment(pick: boolean | null): Cues {
		return pick === false ? [show("nan"), say(2), hide("nan")] : super.comment(pick);
	}
}
