import {
	hear,
	hide,
	inTheDark,
	loop,
	moveTo,
	once,
	say,
	show,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { swipe, type Touchable } from "../scripts/frames/shared/touchables";
import { ChoosePanelFrame } from "../scripts/frames/talk/ChoosePanelFrame";
import { questions } from "../scripts/frames/talk/questions";

/** The mother calls from home, and her son mustn't let her see how he lives. His cap hides the good news. */
export class Level8033 extends ChoosePanelFrame {
	protected override intro = [hear(34), wait(1)];
	/** He holds into the picture what he talks about. */
	protected override replied = [this.showsReply("nz")];
	/** To her, he has lost weight, whatever he looks like. */
	protected override closing = [
		inTheDark(hide("city", "nz", "dianhua"), show("41")),
		loop("son", "feasts"),
		say(35),
	];
	protected override wayOut = { 8: ["tou"] };
	protected override speakers = { mm: ["idle2", "idle", "mu"], erzi: ["idle2", "idle", "nz"] } as const;
	/** She comes herself. */
	protected override loss = [
		say(33),
		hide("dianhua", "tou"),
		wear("nz", "capped"),
		loop("nz", "shocked"),
		show("42"),
		once("42", "8033_42"),
	];
	/** To the last question he has but one reply, and it is wrong. */
	ansArr = [...questions(9, "2131133"), { qes: [8], opt: [30, 30, 30], ans: [] }];

	/** She listens closely. */
	protected override react(isRight: boolean): void {
		this.perform([start("mu", isRight ? "glad" : "worried", "idle")]);
	}

	protected override touchables(): Touchable[] {
		const bare = () =>
			this.answer(
				8,
				hide("tou"),
				show("piao"),
				moveTo("piao", 0.5, { x: -95, y: -60 }),
				hide("piao"),
				wear("nz", "ticket"),
				say(32),
				loop("mu", "happy"),
				loop("nz", "happy"),
				wait(0.8),
			);
		return ["tou", "face"].map((head) => swipe(head, "left", bare, () => this.isAsked(8)));
	}
}
