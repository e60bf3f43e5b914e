import {
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	sound,
	start,
	together,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

const CAPTION = "天黑请关门！";

/** Grandfather tells a ghost story. His granddaughter goes on with it so that her little brother can laugh. */
export class Level8029 extends ReplyButtonFrame {
	protected override speakers = talkers("yeye", "jie");
	protected override listeners = ["di"];
	jsonArr = questions(9, "21311322");
	protected override before = [this.here({ 8: [hear(1002), wait(0.4)] })];
	protected override asked = [loop("di", "idle")];
	/** What she has told is there: nothing to be afraid of. */
	protected override replied = [now(() => [show(`told${this.count}`)])];
	protected override right = [once("di", "laughs")];
	/** The moral of the story is written letter by letter; then part of the story comes true. */
	protected override closing = [
		run(() => this.hideAllduihua()),
		loop("di", "laughs"),
		moveTo("zhua", 0.5, { opacity: 255 }),
		...[...CAPTION].flatMap((_, i) => [hear(1001), write("zhua/zi", CAPTION.slice(0, i + 1)), wait(0.93)]),
		wait(0.6),
		hear(1002),
		hide("told1", "told5", "told6"),
		show("song"),
		moveTo("zhua", 0.5, { opacity: 0 }),
		start("yeye", "screams"),
		start("jie", "screams"),
		say(34),
		loop("di", "cheers"),
		say(35),
		loop("di", "eats"),
	];
	/** The story comes true, before anybody can end it. */
	protected override loss = [
		loop("di", "screams"),
		say(33),
		hear(1003),
		moveTo("zhua", 0.5, { opacity: 150 }),
		loop("yeye", "screams"),
		loop("jie", "screams"),
		sound("whoosh"),
		moveTo("hand", 0.35, { y: 60 }),
		wait(0.25),
		together([moveBy("hand", 0.5, { y: 1300 })], [moveBy("di", 0.5, { y: 1300 })]),
	];
}
