import {
	hear,
	hide,
	inTheDark,
	loop,
	moveAll,
	now,
	once,
	run,
	say,
	saying,
	show,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { answeredBack, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** An ice lolly lies at the bottom of his grandmother's freezer. On the way down everything that she keeps there has a word with him. */
export class Level8036 extends ReplyButtonFrame {
	protected override speakers = talkers("hai", "nainai", "s1", "s2", "s3", "s5", "s6", "s7", "s8", "s4");
	jsonArr = answeredBack(33, questions(9, "12202220"));
	/** One layer deeper. */
	private readonly sinks = now(() => [
		once("hai", "down"),
		inTheDark(
			hide("bg1", `changjing_${this.isTop ? 0 : this.count}`),
			show("bg2", `changjing_${this.isTop ? 1 : this.count + 1}`),
		),
		run(() => {
			this.isTop = false;
		}),
		once("hai", "up"),
		this.rest("hai"),
	]);
	private isTop = true;
	/** What helps lies there before anybody has asked. */
	protected override before = [this.here({ 4: [show("shoudiantong")], 8: [show("dao")] })];
	protected override intro = [saying("hai", "craves", 57), say(58), this.sinks];
	/** Whoever has heard a good word can be seen to have. */
	protected override replied = [now(() => [wear(`s${this.count}`, "pleased")])];
	protected override right = [now(() => [once(`s${this.count}`, "happy")]), this.sinks];
	protected override found = {
		shoudiantong: { question: 4, scene: [hide("night"), saying("s4", "idle2", 60), say(61), this.sinks] },
		dao: {
			question: 8,
			scene: [
				hear(1002),
				hide("ice"),
				wear("s8", "pleased"),
				saying("s8", "happy", 62),
				inTheDark(hide("changjing_8", "bg2"), show("bg1", "changjing_0")),
			],
		},
	};
	protected override closing = [
		hide("prize", "guard"),
		moveAll(0.6, { hai: { x: -155 }, nainai: { x: 160 } }),
		saying("hai", "licks", 59),
		wear("hai", "lolly"),
		say(63),
		loop("hai", "shocked"),
	];
	protected override loss = [wear("hai", "frosty"), say(64), loop("hai", "frozen")];
	protected override revive = [];
}
