import {
	hear,
	loop,
	moveAll,
	moveBy,
	once,
	say,
	show,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { oneReply, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A robot lets in nobody but people: the more human the answer, the better. */
export class Level8027 extends ReplyButtonFrame {
	protected override total = 7;
	protected override speakers = talkers("girl", "robot");
	jsonArr = [...questions(8, "213113"), oneReply([7], 26), oneReply([], 34, true)];
	protected override replied = [
		this.here({
			1: [start("girl", "sleepy", "idle")],
			3: [start("girl", "tired", "idle")],
			4: [start("girl", "meat", "idle")],
			5: [start("girl", "phone", "idle")],
			6: [show("Darg")],
			8: [start("girl", "sobs", "idle")],
		}),
	];
	/** She goes out, and comes in again. */
	protected override right = [
		this.here({
			6: [
				loop("girl", "walks"),
				moveBy("girl", 0.6, { x: -380 }),
				moveBy("girl", 0.6, { x: 380 }),
				this.rest("girl"),
			],
		}),
	];
	protected override found = {
		Darg: {
			question: 7,
			isSkip: true,
			scene: [wear("girl", "weeps"), loop("girl", "cries"), hear(1004), wait(1.4)],
		},
	};
	protected override closing = [
		show("8027_44"),
		say(27, 29),
		// He has nothing left to measure.
		wear("robot", "trusts"),
		loop("robot", "weeps"),
		hear(1002),
		wait(0.8),
		// Whoever weeps is a human being.
		say(30),
		moveAll(0.5, { "8027_44": { x: 176, y: -54, angle: 4 }, robot: { x: 186 }, girl: { x: -70 } }),
		loop("girl", "hugs"),
		loop("robot", "proud"),
	];
	protected override loss = [
		hear(1001),
		loop("robot", "alarm"),
		wait(0.8),
		wear("girl", "charged"),
		once("girl", "8027_42"),
		hear(1003),
		say(33),
	];
}
