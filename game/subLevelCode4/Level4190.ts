import { SelectPanelFrame } from "../scripts/frames/choose/SelectPanelFrame";
import { visitor } from "../scripts/frames/choose/visitor";
import { hide, inTheDark, loop, say, show, wait } from "../scripts/frames/shared/cues";

/** A fire engine is on its way, and somebody stands in it at every corner. */
export class Level4190 extends SelectPanelFrame {
	protected total = 6;
	protected revive = [];
	protected intro = [say(1), say(2)];
	protected listeners = ["nan1"];
	json = [
		visitor(1, 1),
		visitor(2, 2),
		visitor(3, 0),
		visitor(4, 2),
		visitor(5, 2),
		{
			...visitor(6, null),
			found: { thing: "che", scene: [hide("ke6"), show("niu"), loop("niu", "pulls"), say(3)] },
		},
	];
	protected closing = [
		inTheDark(hide("niu"), show("nainai", "huo")),
		say(4),
		say(5),
		loop("nan1", "4190_36"),
		say(6),
		wait(1),
	];
	protected loss = [loop("nan1", "4190_37"), say(7), loop("nan1", "idle")];
}
