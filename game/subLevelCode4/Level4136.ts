import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	hide,
	loop,
	meanwhile,
	moveTo,
	once,
	run,
	say,
	show,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** Where the right meals are. */
export const MEALS_4136 = doorTurns("rlrrrlrrrrrr");

/** How the eater looks after the right picks of these turns. */
const SLIMMER: Readonly<Record<number, string>> = { 2: "thin_1", 5: "thin_2", 8: "thin_3" };

/** Twelve meals: the right ones make slim, a wrong one shows at once, and the second wrong one loses. */
export class Level4136 extends DoorChoiceFrame {
	corr = MEALS_4136;
	override readonly pictures = "Img/food";
	protected override mistakes = 1;
	/** Her dog has done what he could. */
	protected override intro = [
		say(1),
		hide("laces", "button"),
		loop("nv", "alone"),
		meanwhile(once("gou", "goes"), hide("gou")),
	];
	/** The view comes so near then that the mirror would show her without a head. */
	protected override closing = [
		wait(1),
		run(() => this.updateTipsArray(1)),
		start("nv", "thin_4"),
		hide("reflection"),
		say(3),
	];
	protected override loss = [wait(1), moveTo("button", 0, { x: 40, y: 50 }), show("button"), say(2)];
	protected override revive = [loop("nv", "fat_1"), loop("reflection", "fat_1")];

	protected override react(pick: boolean | null): void {
		const look = pick ? SLIMMER[this.count] : `fat_${this.errorCount}`;
		if (!look) return;
		this.perform([loop("nv", look), loop("reflection", look)]);
		// She has taken off the dress that gaped there.
		for (const seen of ["gap", "button"]) this.show(seen, false);
	}
}
