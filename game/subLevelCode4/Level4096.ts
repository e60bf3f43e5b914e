import { following, type ItemTableEntry, itemTable } from "../scripts/frames/give/itemTable";
import { front, hide, loop, meanwhile, moveTo, say, show, wait, wear } from "../scripts/frames/shared/cues";
import { LineupFrame } from "./LineupFrame";

/** A policeman looks for the lizard in a choir: whoever does what people do may go home. */
export class Level4096 extends LineupFrame {
	protected override introWaits = false;
	protected host = "jing_cha";
	protected crowd = "nv";
	protected motions = "4096";
	/** What he has on him is only shown to the choir when it is taken there. */
	override readonly refusals = { "bi>jing_cha": 18, "yifu>jing_cha": 18 };
	config = itemTable("jing_cha", {
		shangkou: this.sendsHome(1, [1, 8]),
		huaibiao: this.sendsHome(2, [2, 9]),
		jiguangdeng: this.sendsHome(3, [3, 7]),
		bi: this.sendsHome(4, [4], { from: { figure: "jing_cha", wears: "bi" } }),
		toushijing: this.sendsHome(5, [12]),
		yifu: this.sendsHome(6, [5], { from: { figure: "jing_cha", wears: "yifu" } }),
		shengzi: this.sendsHome(7, [11]),
		binggan: this.sendsHome(8, [6]),
		tail: this.remark(13),
		people: this.remark(14),
		fly: this.remark(15),
		jing_cha: this.remark(16),
	});
	protected override follows = [following(["yifu"], wear("jing_cha", "yifu")), this.emptyHanded(17)];
	protected override closing = [
		hide("fly", "tail"),
		loop("jing_cha", "4096_10"),
		this.comesForward(10),
		say(10),
		wear("nv10", "later"),
		loop("nv10", "4096_10_1"),
		say(11),
		// The choir is complete only with her, and now her tail may be seen.
		...this.comeBack(10),
		front("nv10"),
		moveTo("nv10", 0.6, { x: 24, y: -190, scale: 0.8 }),
		loop("nv10", "idle"),
		show("tail"),
		say(12),
	];

	/** Whoever looks closely sees a quick tongue each time. */
	protected override sendsHome(
		answer: number,
		leaving: readonly number[],
		more?: ItemTableEntry,
	): ItemTableEntry {
		const before = [meanwhile(wait(0.7), show("tongue"), wait(0.35), hide("tongue"))];
		return super.sendsHome(answer, leaving, { before, ...more });
	}
}
