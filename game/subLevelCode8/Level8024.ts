import {
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	saying,
	show,
	together,
	wait,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { answeredBack, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** Lao Wang dives for his key. At every depth somebody bars his way, and wants to hear something nice. */
export class Level8024 extends ReplyButtonFrame {
	protected override speakers = talkers("laowang", "s1", "s2", "s3", "s4", "s5", "s6");
	protected override replies = { playsItself: true };
	jsonArr = answeredBack(50, questions(27, "121333", [3, 7, 11, 15, 19, 23]));
	/** The sea rises past him, and it gets darker. */
	private readonly sinks = now(() => [
		run(() => this.hideAllduihua()),
		loop("laowang", "dives"),
		together(
			[moveBy("bg1", 1.5, { y: 800 })],
			[moveBy("boat", 1.5, { y: 800 })],
			[moveTo("deep", 1.5, { opacity: 24 * this.count })],
		),
		this.rest("laowang"),
	]);
	protected override intro = [
		meanwhile(wait(1), moveBy("sinks", 2.5, { y: -1100 }), hide("sinks")),
		saying("laowang", "panics", 1),
		once("laowang", "8024_1"),
		say(2),
		meanwhile(moveBy("laowang", 1.5, { x: -45, y: -83 })),
		this.sinks,
	];
	/** The blowfish lets out its air. */
	protected override replied = [this.here({ 3: [wait(3), moveTo("s3", 0.8, { scale: 0.6 })] })];
	/** Whoever has been passed would look in from above with half a face. */
	private readonly passes = now(() => [hide(`s${this.count}`)]);
	protected override right = [
		now(() => [once(`s${this.count}`, "happy")]),
		this.here({ 6: [] }, [this.sinks, this.passes]),
	];
	protected override closing = [
		loop("s6", "gives"),
		show("key"),
		once("laowang", "8024_19"),
		hide("key"),
		saying("laowang", "8024_27", 46),
		saying("laowang", "doubts", 47),
		say(48),
		hide("bicycle"),
		moveTo("laowang", 0.4, { x: -100, y: -200 }),
		show("ridden"),
		saying("laowang", "8024_27", 49),
		loop("laowang", "8024_27"),
	];
	protected override loss = [say(45), loop("laowang", "flees"), moveBy("laowang", 0.9, { y: 1100 })];
}
