import { hide, inTheDark, loop, say, show, start, wait, wear } from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** The Monkey King and his company take a room for the night, and the lady at the desk has ten questions. */
export class Level8017 extends ReplyButtonFrame {
	protected speakers = talkers("nv", "hou");
	protected replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(11, "2131132111");
	protected right = [
		this.here({
			1: [show("needle")],
			6: [start("zhu", "proud", "idle")],
			8: [start("seng", "chants", "idle")],
		}),
	];
	protected closing = [
		say(41),
		loop("hou", "8017_31"),
		say(43),
		loop("hou", "8017_31"),
		loop("zhu", "proud"),
		wait(1.2),
	];
	/** They spend the night outside. */
	protected loss = [
		wear("nv", "angry"),
		say(42),
		inTheDark(hide("nv", "desk"), show("hei")),
		loop("hou", "8017_32"),
		loop("zhu", "cries"),
		wait(1.4),
	];
}
