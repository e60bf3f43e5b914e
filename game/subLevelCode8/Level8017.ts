import {
	hear,
	hide,
	inTheDark,
	loop,
	moveBy,
	say,
	saying,
	show,
	start,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** The Monkey King and his company take a room for the night, and the lady at the desk has ten questions. */
export class Level8017 extends ReplyButtonFrame {
	protected override speakers = talkers("nv", "hou");
	protected override replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(11, "2131132111");
	protected override before = [this.here({ 3: [show("photos")], 9: [show("horse")] })];
	protected override replied = [
		this.here({
			1: [hide("glint"), show("needle")],
			3: [start("hou", "poses", "idle")],
			6: [start("zhu", "proud", "idle")],
			7: [start("zhu", "picks", "idle")],
			8: [start("seng", "chants", "idle"), start("sha", "dozes", "idle")],
		}),
	];
	protected override closing = [
		say(41),
		loop("hou", "8017_31"),
		show("signed"),
		say(43),
		// The needle remembers what it is.
		hide("needle"),
		// He makes way for it.
		moveBy("sha", 0.2, { x: -90, y: -54 }),
		show("staff"),
		loop("hou", "reveals"),
		hear(1001),
		loop("zhu", "shocked"),
		saying("nv", "shocked", 44),
		loop("nv", "shocked"),
	];
	/** They spend the night outside. */
	protected override loss = [
		wear("nv", "angry"),
		say(42),
		inTheDark(hide("nv", "desk"), show("hei")),
		loop("hou", "8017_32"),
		loop("zhu", "cries"),
	];
}
