import {
	hear,
	hide,
	loop,
	moveAll,
	moveBy,
	now,
	once,
	say,
	show,
	showOnly,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { questionsInRow } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A teacher puts characters together on the board. The last one is solved without a word. */
export class Level8053 extends ReplyButtonFrame {
	protected override speakers = { nv: ["say", "idle1"], hai: ["say", "idle"] } as const;
	protected override replies = { reports: "tapped" } as const;
	jsonArr = questionsInRow(2, "2213321-");
	protected override intro = [showOnly("ques/1"), say(1)];
	protected override before = [now(() => [showOnly(`ques/${this.count}`)])];
	protected override vain = 41;
	protected override right = [hear(37), once("nv", "idle8053_35"), loop("nv", "idle1"), say(35)];
	protected override found = {
		heibanca: {
			question: 8,
			scene: [
				hear(39),
				hide("lliangdianshui"),
				wait(0.5),
				show("melted"),
				once("nv", "idle8053_36"),
				loop("nv", "idle1"),
				say(36),
			],
		},
	};
	protected override closing = [
		hide("gate"),
		wear("hai", "armed"),
		moveAll(0.5, { nv: { x: -200, y: -262, scale: 0.98 }, hai: { x: 195, y: -262, scale: 1.26 } }),
		say(40),
		loop("hai", "cheers"),
		loop("nv", "idle8053_36"),
	];
	protected override loss = [
		wear("nv", "angry"),
		moveBy("nv", 0.2, { x: -34 }),
		say(34),
		loop("nv", "idle8053_34"),
		loop("hai", "cries"),
	];
	protected override revive = [];

	/** The parts come together. */
	protected override react(isRight: boolean): void {
		super.react(isRight);
		if (isRight) this.swap(`parts${this.count}`, `zi${this.count}`);
	}
}
