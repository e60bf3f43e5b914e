import { hide, inTheDark, loop, run, say, saying, show, start, wait } from "../scripts/frames/shared/cues";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A cake has gone. He asks, and she must not give herself away. */
export class Level8021 extends ReplyButtonFrame {
	protected override speakers = { girl: ["idle2", "idle1"], nan: ["idle", "idle2"] } as const;
	jsonArr = questions(9, "21311322");
	protected override before = [this.here({ 5: [show("dog")], 7: [show("note")] })];
	protected override replied = [
		this.here({
			3: [start("girl", "brushes", "idle1")],
			4: [start("girl", "combs", "idle1")],
			5: [start("girl", "loves", "idle1")],
		}),
	];
	protected override closing = [
		inTheDark(show("12"), hide("dog"), loop("nan", "sleep")),
		saying("girl", "feasts", 34),
		hide("12"),
		loop("nan", "idle2"),
		show("8021_43"),
		run(() => this.playClip("8021_45")),
		start("8021_43", "animation"),
		wait(1.8),
		loop("girl", "idle1"),
		say(35),
		loop("8021_43", "wronged"),
		loop("nan", "loves"),
		loop("girl", "winks"),
	];
	protected override loss = [
		loop("girl", "caught"),
		show("8021_42"),
		start("8021_42", "idle"),
		say(33),
		wait(0.6),
	];
}
