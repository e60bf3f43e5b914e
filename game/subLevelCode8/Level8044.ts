import {
	type Cue,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	say,
	saying,
	show,
	start,
	swap,
	together,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** He looks for a wife, and has written the plain truth. A friend goes over it with him, line by line. */
export class Level8044 extends ReplyButtonFrame {
	protected override speakers = talkers("nan1", "nan2", "ma");
	protected override replies = { reports: "tapped" } as const;
	jsonArr = [...questions(16, "312222212", [3, 4, 5, 6, 7, 9, 10, 11, 12]), { qes: [13], opt: [], ans: [] }];
	/** What follows when the line has been tapped. */
	private opened: (() => void) | null = null;
	/** The line that has been tapped last, from 1: it stays open after a revive. */
	private tapped = 0;
	/** The next line is marked, and waits for a tap. */
	private readonly untilTapped: Cue = (_, next) => {
		this.show(`quan${this.count}`);
		if (this.tapped === this.count) {
			next();
			return;
		}
		this.opened = next;
		this.hideMask();
	};
	/** What has been chosen stands on the sheet. */
	private readonly written = now(() => [
		hide(`quan${this.count}`),
		write(`zi${this.count}`, this.btnOpt[this.count - 1][this.chosen]),
	]);
	protected override intro = [say(1, 2)];
	protected override before = [this.here({ 10: [] }, [this.untilTapped])];
	protected override replied = [now(() => [show(`got${this.count}`)])];
	protected override right = [
		hear(1001),
		once("nan2", "nods"),
		this.here({ 5: [say(8), swap("zi_1", "zi_2")] }),
	];
	protected override found = {
		shouji: {
			question: 10,
			scene: [
				hide("shouji"),
				wear("nan2", "reads"),
				hear(1002),
				start("nan1", "cheers", "idle"),
				wait(1),
				say(14),
			],
		},
	};
	/** The three of them come near, under what he has promised. */
	protected override closing = [
		together(
			[moveBy("zi_2", 0.5, { y: 60 })],
			[moveTo("nan1", 0.5, { x: -240 })],
			[moveTo("nan2", 0.5, { x: 230 })],
		),
		show("ma"),
		once("ma", "comes"),
		say(45),
		loop("nan1", "laughs"),
		saying("nan2", "shocked", 43),
		loop("nan2", "shocked"),
	];
	protected override loss = [wear("nan2", "sad"), say(15), loop("nan2", "idle2")];
	protected override revive = [];

	protected override react(isRight: boolean): void {
		super.react(isRight);
		this.perform([this.written]);
	}

	/** The marked line has been tapped. */
	tapLine(): void {
		const { opened } = this;
		if (opened) this.tapped = this.count;
		this.opened = null;
		opened?.();
	}
}
