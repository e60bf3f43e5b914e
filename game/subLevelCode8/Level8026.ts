import { dress, hear, hide, loop, say, show, start } from "../scripts/frames/shared/cues";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** She has eight questions, and he had better have the right answers. */
export class Level8026 extends ReplyButtonFrame {
	protected override replies = { openScene: false };
	protected override speakers = { nv: ["idie2", "idie"], nan: ["idle2", "idle"] } as const;
	jsonArr = questions(9, "21311322");
	protected override intro = [say(35)];
	protected override before = [this.here({ 3: [show("dress")] })];
	protected override replied = [
		this.here({
			1: [start("dog", "proud", "idle")],
			3: [hide("dress")],
			4: [show("rice")],
			5: [start("nan", "loves", "idle")],
			6: [start("dog", "sleeps", "idle")],
			7: [hear(1001), show("call")],
			8: [hide("call")],
		}),
	];
	protected override closing = [
		hide("fish", "rice"),
		show("wan", "tub"),
		say(34),
		// She has stood up again, and no longer hides his face.
		loop("nv", "right"),
		loop("nan", "weeps"),
		say(36),
		loop("nan", "weeps"),
	];
	protected override loss = [show("wenzi", "bed"), dress("nv", "angry"), say(33)];
	protected override revive = [];

	/** The day is marked on the calendar, but she doesn't let him look it up. */
	peep(): void {
		if (this.isClick && !this.isDecided) this.showSpeak(37);
	}
}
