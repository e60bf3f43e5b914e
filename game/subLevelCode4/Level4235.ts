import { type ItemTableEntry, itemTable, losing, reminding } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { either, hide, loop, moveTo, once, say, show, turn } from "../scripts/frames/shared/cues";

/** A prince is locked up in a tower, and everything that he gets is tied to his rope. */
export class Level4235 extends WayFrame {
	protected override introWaits = false;
	protected walker = "wangye1";
	protected override readonly hangsOn = true;
	protected step = { x: 0, y: -44 };
	config = itemTable("wangye1", {
		paibian: this.tied(2),
		saoba: this.tied(3),
		tengman: this.tied(4),
		mugun: this.tied(5),
		gutou: this.tied(6),
		shuzhi: this.tied(7),
		beizi: this.tied(8),
		yaodai: this.tied(9, { from: { figure: "wangye1", wears: "yaodai" } }),
		bianzi: this.tied(10, { from: { figure: "wangye1", wears: "bianzi" } }),
		pibian: this.tied(11),
		gutouLose: losing(12, "4235_12", {
			effID: 14,
			warns: 18,
			begins: [loop("gou", "4235_12")],
		}),
	});
	override readonly refusals = { gou: 20, ">tan_zi": 23, ">xiang_wei": 23 };
	/** What lies about is used up, and he still hangs too high. */
	protected override follows = [
		reminding(
			["paibian", "saoba", "tengman", "mugun", "gutou", "shuzhi", "beizi", "pibian"],
			either(() => !this.allRight(), [say(19)]),
		),
	];
	/** What he wears himself is easily overlooked. */
	protected override readonly asksFor = { yaodai: 21, bianzi: 22 };
	protected override closing = [
		moveTo("wangye1", 0.4, { x: 105, y: -330, scale: 0.86 }),
		loop("wangye1", "4235_13"),
		say(13),
		once("gou", "4235_13"),
		hide("fu_wang"),
		show("fu_wang2"),
		loop("wangye1", "4235_14"),
		say(16),
	];
	protected override loss = [turn("fu_wang", "mu_hou"), say(15), moveTo("wangye1", 0.6, { y: 146 })];
	protected override revive = [];

	/** Once he hangs on his rope, he is in front of the railing. */
	private tied(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return this.piece(line, { begins: [hide("railing")], ...more });
	}
}
