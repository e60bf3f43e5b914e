import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { inTheDark, loop, now, run, say, show, wait, wear } from "../scripts/frames/shared/cues";

/** What the interviewer says to a wrong choice: it makes her late, or it smells, or it frightens him, or it isn't decent. */
const MISTAKES: Readonly<Record<number, number>> = { 0: 5, 5: 6, 6: 5, 8: 7, 9: 7, 11: 7 };

/** What she thinks of herself after the right choices of these turns. */
const MOODS: Readonly<Record<number, string>> = { 3: "hopes", 6: "stands", 9: "shines" };

/** The turn in which her hair is cut. */
const HAIRCUT = 4;

/** Somebody dresses for an interview. A wrong choice is worn for a moment, and then it is over. */
export class Level4146 extends DoorChoiceFrame {
	/** Where the decent things are. */
	corr = doorTurns("rllrrrrllrlr");
	protected override pace = "tiring" as const;
	protected override startsSlowly = true;
	protected override closing = [
		loop("nv", "idle2"),
		wait(0.8),
		inTheDark(show("office")),
		run(() => this.updateTipsArray(1)),
		say(3),
		show("notice"),
		loop("nv", "idle3"),
		say(4),
		wait(0.6),
	];
	protected override loss = [loop("nv", "idle3"), wait(0.8), now(() => [say(MISTAKES[this.count] ?? 2)])];
	/** Hair that has been cut stays short. */
	protected override revive = [now(() => (this.count === HAIRCUT ? [wear("nv", `right${HAIRCUT}`)] : []))];

	protected override react(pick: boolean | null): void {
		const mood = pick && MOODS[this.count];
		if (mood) this.playSpine(this.heroFigure, mood, true);
	}
}
