import { hide, loop, moveTo, say, show, sound, swap, wait } from "../scripts/frames/shared/cues";
import { ChoosePanelFrame } from "../scripts/frames/talk/ChoosePanelFrame";
import type { QuestionRow } from "../scripts/frames/talk/questions";

/** What is said after every wrong reply. */
const TAKEN_IN = 10;

/** A stranger writes to a young man's phone, and must not get anything out of him. */
export class Level8041 extends ChoosePanelFrame {
	/** Whoever writes can be seen for a moment. */
	protected override intro = [say(1), sound("ding"), show("sj"), wait(1.5)];
	/** He has given up, and writes once more. */
	protected override closing = [
		hide("wenti8"),
		sound("ding"),
		show("wenti9"),
		loop("nz", "idle"),
		wait(2.6),
		say(11),
		swap("wenti9/mask", "wenti9/beaten"),
		loop("nz", "laughs"),
		moveTo("sj", 0.5, { x: 168, y: 141, scale: 1.1 }),
		wait(0.6),
	];
	/** A right reply is line 2 and on, on these buttons. */
	ansArr = [0, 1, 0, 0, 2, 2, 2, 2].map(
		(right, i): QuestionRow => ({
			qes: [],
			opt: [0, 1, 2].map((place) => (place === right ? i + 2 : TAKEN_IN)),
			ans: [i + 2],
		}),
	);

	/** The phone shows the message that is to be answered. */
	protected override offer(): void {
		this.show("sj/caller", false);
		this.setAni("nz", "idle", true);
		for (const i of this.ansArr.keys()) this.show(`wenti${i + 1}`, i === this.curQuestionIndex);
		this.swap(`wenti${this.turn}/rich`, `wenti${this.turn}/mask`);
		super.offer();
	}

	/** Behind every face is the same swindler: each reply tells on him. */
	protected override react(isRight: boolean): void {
		this.swap(`wenti${this.turn}/mask`, `wenti${this.turn}/${isRight ? "beaten" : "rich"}`);
		this.setAni("nz", isRight ? "answers" : "idle2", isRight);
	}
}
