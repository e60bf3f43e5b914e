import {
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	saying,
	show,
	start,
	takeOff,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** Nine points of a hundred: he says nothing but the truth, and makes it sound well. */
export class Level8019 extends ReplyButtonFrame {
	protected override speakers = talkers("nv", "boy");
	protected override replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(11, "213113221-");
	protected override before = [
		this.here({ 8: [hide("in the bag"), wear("nv", "knows"), start("nv", "takes", "idle")] }),
	];
	protected override replied = [
		this.here({
			1: [start("boy", "shows rise", "idle")],
			2: [start("boy", "brags", "idle")],
			3: [start("boy", "shows meat", "idle")],
			6: [start("boy", "shows five", "idle")],
			8: [start("boy", "brags", "idle")],
		}),
	];
	protected override vain = 42;
	protected override right = [this.here({ 5: [once("nv", "proud")], 7: [once("nv", "moved")] })];
	protected override found = {
		XH: {
			question: 10,
			scene: [
				takeOff("nv", "knows"),
				saying("boy", "shouts", 40),
				show("neighbours"),
				hear(1002),
				once("nv", "8019_42"),
				loop("boy", "idle2"),
				say(38),
				loop("nv", "treats"),
				moveTo("boy", 0.4, { x: 165, y: -272 }),
				say(41),
			],
		},
	};
	protected override loss = [
		wear("nv", "angry"),
		say(39),
		loop("nv", "throws"),
		show("8019_44"),
		moveTo("8019_44", 0.35, { x: 165, y: 60, angle: 400 }),
		hear(1001),
		once("boy", "hit"),
	];
}
