import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { visitor } from "../scripts/frames/choose/visitor";
import {
	type Cues,
	hear,
	hide,
	inTheDark,
	loop,
	moveBy,
	say,
	show,
	sound,
	takeOff,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Granny's soup tastes of the river: her grandson walks up along it, and asks those who make it dirty to stop. */
export class Level4194 extends SelectPanelFrame {
	protected override total = 6;
	protected override revive = [this.rest("nan2")];
	protected override listeners = ["nan2"];
	json = [
		doing(this.at(1, 0, takeOff("nan2", "clown")), wear("nan2", "clown")),
		doing(this.at(2, 0), sound("cut"), hide("pao"), wear("ke2", "short")),
		doing(this.at(3, 2), hide("jing")),
		doing(this.at(4, 2), sound("drink"), turn("shui4")),
		doing(this.at(5, 0, hide("ke5")), sound("whoosh")),
		{
			...this.at(6, null, moveBy("ke6", 0.5, { x: 560 })),
			found: {
				thing: "yinxiang",
				scene: [
					turn("shui6"),
					// A wide view shows the last page's own water to both sides.
					hide("shui5"),
					show("yinfu"),
					loop("ke6", "dances"),
					loop("nan2", "4194_26"),
					say(2),
					say(3),
					hide("yinfu"),
				],
			},
		},
	];
	protected override intro = [say(1), inTheDark(hide("jia"), show("nan2", "content"))];
	protected override closing = [
		wait(0.5),
		inTheDark(hide("nan2", "content", "yinxiang"), show("jia"), turn("tang"), loop("nainai", "idle2")),
		say(4),
	];
	protected override loss = [loop("nan2", "4194_28"), hear(38), say(5)];

	/** Somebody stands at his page of the river; it runs clear as soon as he is answered, and the way goes on. */
	private at(number: number, right: number | null, ...first: Cues): SelectQuestion {
		return {
			...visitor(number, right),
			comes: [this.rest("nan2")],
			goes: [...first, turn(`shui${number}`), wait(0.4), ...(number < 6 ? [loop("nan2", "walks")] : [])],
		};
	}
}

/** What happens at once when the right thing is chosen: he puts it on himself, a whale gets away, hair is cut. */
const doing = (question: SelectQuestion, ...before: Cues): SelectQuestion => ({
	...question,
	choices: question.choices.map((one) => (one.correct ? { ...one, before } : one)),
});
