import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, losing, remark, right } from "../scripts/frames/give/itemTable";
import { aside, hear, hide, loop, moveBy, moveTo, say, show, wear } from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** What is no longer about when he gets up again. */
const SERVED = ["mianju", "xcq", "qiu", "shuitong", "xiangshui", "liulian", "laji"];

/** He is on a diet, and she takes away his appetite, whatever it costs. */
export class Level4270 extends ItemTableFrame {
	config = itemTable("nan", {
		huapen: right(2, "4270_2", { effID: 14 }),
		mianju: right(3, "4270_3", { effID: 14 }),
		qiu: right(4, "4270_4", { effID: 14 }),
		// She dresses for a run, and he is to come along.
		wazi: right(6, "4270_6", { effID: 14, begins: [wear("nv", "wazi"), aside("rustle")] }),
		xie: right(5, "4270_5", { effID: 14, begins: [wear("nv", "xie"), aside("rustle")] }),
		shuitong: right(7, "4270_7", { effID: 14, begins: [show("shui")], after: [hide("shui")] }),
		xcq: right(8, "4270_8", { effID: 14 }),
		liulian: right(9, "4270_9", { effID: 14 }),
		xiangshui: right(10, "4270_10", { effID: 14 }),
		laji: right(11, "4270_11", { effID: 14 }),
		fridge: remark(23),
		"his shoes": remark(25),
		hanbao: losing(12, "4270_12", { warns: 26 }),
	});
	/** Who is to wear them isn't seen at first sight. */
	protected override follows = [
		this.remindsOf(7, "xie", 22),
		this.remindsOf(["xie", "shuitong", "laji"], "wazi", 24),
	];
	override readonly refusals = { "hanbao>nv": 20, nv: 21, fridge: 27 };
	protected override closing = [
		hear(16),
		loop("nan", "peeps"),
		say(13),
		loop("nan", "leaves"),
		moveBy("nan", 1.2, { x: 560 }),
		hide(...SERVED.map(landingOf)),
		wear("nan", "zhen_tou"),
		moveTo("nv", 0.5, { x: -100 }),
		loop("nv", "4270_13"),
		say(17),
		moveBy("nan", 0.8, { x: -465 }),
		loop("nan", "peeps"),
		say(19),
		loop("nv", "caught"),
	];
	protected override loss = [hear(15), loop("nan", "full"), say(18)];
	protected override revive = [];

	/** She holds out a foot for what she could put on. */
	override holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		if (this.isDecided || !["xie", "wazi"].includes(touchedNode(event)?.name ?? "")) return;
		this.perform([loop("nv", data === "0" ? "holds out a foot" : this.idleOf("nv"))]);
	}
}
