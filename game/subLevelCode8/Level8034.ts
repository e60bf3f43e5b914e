import {
	type Cue,
	hear,
	hide,
	inTheDark,
	loop,
	moveAll,
	moveTo,
	now,
	once,
	run,
	say,
	saying,
	show,
	start,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** His parents' first date has gone wrong, and he begins to vanish. Through the telescope he gets back to that evening. */
export class Level8034 extends ReplyButtonFrame {
	protected override speakers = talkers("hai", "nan", "nv", "mei");
	jsonArr = [
		// Whoever knows by now what he wants needs not hear him out.
		{ qes: [46], opt: [], ans: [] },
		...questions(12, "313212220", [1, 2, 3, 4, 5, 6, 7, [8, 9], [10, 11]]),
	];
	/** The minutes on the clock. */
	outTime = 60;
	protected override intro = [say(39)];
	/** The clock runs on, or back, by so many minutes. */
	private ticks(minutes: number, every: number): Cue {
		const tick = now(() => {
			this.outTime += Math.sign(minutes);
			return [write("time/text", `6月13日 19:${this.outTime}`), wait(every)];
		});
		return now(() => Array.from({ length: Math.abs(minutes) }, () => tick));
	}
	protected override found = {
		wangyanjing: {
			question: 1,
			scene: [
				once("hai", "looks"),
				hear(1001),
				show("time"),
				this.ticks(-30, 0.05),
				inTheDark(
					hide("8034", "wangyanjing"),
					show("8034_44-bj", "table", "time/years"),
					wear("hai", "past"),
					moveTo("hai", 0, { x: -4, y: -165, scale: 1.02, opacity: 80 }),
				),
				this.rest("hai"),
				say(41),
			],
		},
		Darg: {
			question: 10,
			scene: [
				moveAll(0.6, { nan: { x: -140 }, hai: { x: -300 } }),
				saying("nan", "smiles", 43),
				run(() => this.hideAllduihua()),
				hear(1002),
				wear("nan", "shelter"),
				loop("nan", "shelters"),
				loop("nv", "loves"),
				wait(1.4),
				wear("hai", "whole"),
				moveTo("hai", 0.6, { opacity: 255 }),
			],
		},
	};
	/** With every good word there is a little more of him. */
	protected override right = [
		now(() => [
			start("nv", "smiles", "idle"),
			moveTo("hai", 0.4, { opacity: 70 + 18 * this.count }),
			this.ticks(3, 0.35),
		]),
	];
	/** What he has in his hand says the same. */
	protected override replied = [this.showsReply("nan")];
	protected override before = [
		this.here({
			10: [
				inTheDark(
					hide("table"),
					show("outside", "rain"),
					wear("hai", "whole"),
					moveTo("hai", 0, { y: -205 }),
				),
			],
		}),
	];
	protected override closing = [
		inTheDark(
			hide("8034_44-bj", "time"),
			show("8034_42-bj"),
			moveTo("hai", 0, { x: -160, y: -215, scale: 1.3 }),
		),
		say(44),
		loop("hai", "shocked"),
		say(47),
	];
	protected override loss = [
		wear("nv", "angry"),
		say(45),
		once("nv", "leaves"),
		hear(1003),
		moveTo("hai", 0.8, { opacity: 20 }),
		say(48),
	];
	protected override revive = [];
}
