import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { visitor } from "../scripts/frames/choose/visitor";
import { hide, loop, moveTo, say, show, swap, unseen, wait } from "../scripts/frames/shared/cues";

/** A snowman walks to the sea, and gets smaller on the way. */
export class Level4194 extends SelectPanelFrame {
	protected total = 6;
	protected revive = [];
	protected intro = [say(1)];
	protected listeners = ["nan2"];
	json = [
		this.meets(1, 0),
		this.meets(2, 0),
		this.meets(3, 2),
		this.meets(4, 2),
		this.meets(5, 0),
		{ ...visitor(6, null), found: { thing: "chizi", scene: [loop("nan2", "4194_26"), say(2), say(3)] } },
	];
	protected closing = [
		unseen(swap("lu", "haibian"), hide("ke6"), show("nainai")),
		say(4),
		loop("nan2", "4194_26"),
		say(5),
		wait(1),
	];
	protected loss = [loop("nan2", "4194_28"), wait(0.8), loop("nan2", "idle")];

	/** Every meeting costs him a little of himself. */
	private meets(number: number, right: number): SelectQuestion {
		const { goes = [], ...question } = visitor(number, right);
		return { ...question, goes: [...goes, moveTo("nan2", 0.4, { scale: 1 - number * 0.09 })] };
	}
}
