import { itemTable, losing } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { loop, moveTo, once, say, show } from "../scripts/frames/shared/cues";

/** A prince is locked up in a tower, and everything that he gets is tied to his rope. */
export class Level4235 extends WayFrame {
	protected walker = "wangye1";
	protected step = { x: 0, y: -44 };
	config = itemTable("wangye1", {
		paibian: this.piece(2),
		saoba: this.piece(3),
		tengman: this.piece(4),
		mugun: this.piece(5),
		gutou: this.piece(6),
		leaf: this.piece(7),
		beizi: this.piece(8),
		ribbon: this.piece(9, { from: { figure: "wangye1", wears: "ribbon" } }),
		chains: this.piece(10, { from: { figure: "wangye1", wears: "chains" } }),
		scarf: this.piece(11),
		gutouLose: losing(12, "4235_12", { effID: 14, slots: "", begins: [loop("gou", "4235_12")] }),
	});
	readonly refusals = { "gutouLose>wangye1": 17 };
	protected closing = [
		moveTo("wangye1", 0.4, { x: 105, y: -330, scale: 0.86 }),
		loop("wangye1", "4235_13"),
		say(13),
		once("gou", "4235_13"),
		show("fu_wang2"),
		loop("wangye1", "4235_14"),
		say(16),
	];
	protected loss = [show("fu_wang"), say(15), moveTo("wangye1", 0.6, { y: 139 })];
	protected revive = [];
}
