import { hear, hide, loop, once, say, show, start, wait } from "../scripts/frames/shared/cues";
import { swipe, type Touchable } from "../scripts/frames/shared/touchables";
import { ChoosePanelFrame } from "../scripts/frames/talk/ChoosePanelFrame";
import { questions } from "../scripts/frames/talk/questions";

/** The mother calls from home, and her son mustn't let her see how he lives. His cap hides the good news. */
export class Level8033 extends ChoosePanelFrame {
	protected intro = [hear(34), wait(1)];
	protected closing = [wait(1)];
	protected speakers = { mm: ["idle2", "idle", "mu"], erzi: ["idle2", "idle", "nz"] } as const;
	/** She comes herself. */
	protected loss = [
		say(33),
		hide("dianhua"),
		loop("nz", "shocked"),
		show("42"),
		once("42", "8033_42"),
		wait(1),
	];
	/** To the last question he has but one reply, and it is wrong. */
	ansArr = [...questions(9, "2131133"), { qes: [8], opt: [30, 30, 30], ans: [] }];

	/** She listens closely. */
	protected react(isRight: boolean): void {
		this.perform([start("mu", isRight ? "glad" : "worried", "idle")]);
	}

	protected touchables(): Touchable[] {
		const bare = () =>
			this.answer(
				8,
				hide("tou"),
				show("piao"),
				say(32),
				loop("mu", "happy"),
				loop("nz", "happy"),
				show("41"),
				once("41", "idle"),
			);
		return [swipe("tou", "left", bare, () => this.isAsked(8))];
	}
}
