import { hide, loop, moveAll, now, once, say, show, sound, wait, wear } from "../scripts/frames/shared/cues";
import { questionsInRow } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** He brushes his teeth, and she has to guess what he says through the foam. */
export class Level8047 extends ReplyButtonFrame {
	protected override speakers = { nan1: ["say1", "idle1"], nv1: ["say", "idle1"] } as const;
	protected override replies = { reports: "tapped" } as const;
	jsonArr = questionsInRow(1, "13213211");
	protected override before = [this.here({ 5: [show("rain")] })];
	protected override replied = [now(() => [show(`got${this.count}`)])];
	protected override right = [once("nan1", "nods")];
	protected override closing = [
		wear("nan1", "rinsed"),
		sound("spray"),
		wait(0.6),
		say(34),
		hide("got1", "got7", "got8"),
		moveAll(0.6, { nan1: { x: -130 }, nv1: { x: 130 } }),
		show("broken"),
		say(35),
		loop("nv1", "sulks"),
	];
	protected override loss = [wear("nan1", "angry"), say(33), loop("nan1", "rages")];
	protected override revive = [];
}
