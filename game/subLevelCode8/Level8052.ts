import {
	dress,
	hear,
	hide,
	loop,
	moveBy,
	now,
	once,
	say,
	show,
	sound,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { questionsInRow } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A hypnotist wants to make a hen of her. Whoever thinks of everyday things stays awake. */
export class Level8052 extends ReplyButtonFrame {
	protected override speakers = { nan1: ["say1", "idle1"], nv1: ["say1", "idle1"] } as const;
	protected override replies = { reports: "tapped" } as const;
	jsonArr = questionsInRow(4, "1321321-");
	protected override intro = [say(1, 2, 3)];
	/** What she has thought of last is on her mind until he tries again. */
	protected override before = [
		now(() => (this.count > 1 ? [hide(`got${this.count - 1}`)] : [])),
		this.here({
			4: [wear("nan1", "cross")],
			7: [wear("nan1", "angry")],
			8: [wear("nv1", "tired"), loop("shou", "fast")],
		}),
	];
	protected override vain = 41;
	protected override replied = [now(() => [show(`got${this.count}`)])];
	protected override right = [once("nan1", "puzzled"), this.rest("nan1")];
	protected override found = {
		penwu: {
			question: 8,
			scene: [
				hear(38),
				show("water"),
				once("nv1", "idle3"),
				hide("water"),
				takeOff("nv1", "tired"),
				this.rest("nv1"),
				say(39),
				loop("nan1", "dazed"),
				wait(1),
				hide("shou"),
				moveBy("nan1", 0.3, { x: -50 }),
				dress("nan1", "hen"),
				loop("nan1", "flaps"),
				say(37),
			],
		},
	};
	protected override closing = [
		show("egg"),
		sound("pop"),
		loop("nan1", "flaps"),
		loop("nv1", "laughs"),
		wait(0.8),
	];
	protected override loss = [
		takeOff("nan1", "angry"),
		takeOff("nan1", "cross"),
		wear("nv1", "hen"),
		say(36),
		loop("nv1", "flaps"),
		hear(40),
	];
	protected override revive = [];
}
