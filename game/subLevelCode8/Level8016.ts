import { hear, loop, meanwhile, moveTo, once, say, show, wait, wear } from "../scripts/frames/cues";
import { oneReply, questions } from "../scripts/frames/questions";
import { ReplyButtonFrame } from "../scripts/frames/ReplyButtonFrame";

/** He is ill, he has said, and lies at the seaside. So does his boss, who calls him from behind the surfboard. */
export class Level8016 extends ReplyButtonFrame {
	isStepAnswer = true;
	protected speakers = { nan: ["idle_dianhua", "idle"], nv: ["idle_dianhua", "idle"] } as const;
	protected replies = { reports: "tapped" } as const;
	jsonArr = [...questions(9, "2131132"), oneReply([8], 30)];
	protected intro = [
		say(36),
		hear(1001),
		loop("nan", "idle_han"),
		wait(1),
		say(37),
		show("nv"),
		moveTo("nv", 0.5, { x: 215 }),
	];
	protected right = [
		meanwhile(once("nan", "idle_dui"), this.rest("nan")),
		once("nv", "idle_nu"),
		this.rest("nv"),
	];
	protected found = {
		bengdai: {
			question: 8,
			scene: [
				wear("nan", "wrapped"),
				once("nan", "idle_8016_42"),
				this.rest("nan"),
				moveTo("nv", 0.6, { x: 130 }),
				say(31),
			],
		},
	};
	protected closing = [
		say(32, 34),
		once("nv", "idle_nu"),
		say(33),
		loop("nv", "runs"),
		moveTo("nv", 1, { x: 620 }),
		wait(1),
	];
	protected loss = [
		moveTo("board", 0.4, { angle: -80, x: 60, y: -330 }),
		loop("nan", "idle_cuo"),
		wear("nv", "angry"),
		say(35),
		loop("nv", "idle_8016_81"),
		wait(1.2),
	];
}
