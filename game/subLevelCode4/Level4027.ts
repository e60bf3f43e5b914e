import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, opens, remark, right } from "../scripts/frames/give/itemTable";
import { swiped, tapped } from "../scripts/frames/shared/autoPlay";
import { hide, loop, moveTo, say, show, turn, wait } from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

const POT = "guo";
/** How hot the boy is, after every third thing that he has eaten. */
const HOTTER = ["idle", "4027_15", "4027_16"] as const;

/** The heating is off, and a boy eats everything hot that there is until he warms the whole kitchen. */
export class Level4027 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override progress = "wenduji";
	override readonly slots = "guo_";
	override readonly refusals = { yingwu: 20, "tlj>boy": 21 };
	protected override readonly trueUntil = { 20: "tlj>yingwu" };
	config = itemTable("boy", {
		st: right(2, "4027_2"),
		ctj: right(3, "4027_3"),
		pct: right(4, "4027_4", { appears: ["paocaitan"] }),
		jm: right(5, "4027_5", { slots: "", begins: [show("jiemo")] }),
		lp: right(6, "4027_6"),
		ljj: right(7, "4027_7", { appears: ["bingxiang"], stays: true, slots: "", begins: [turn("guo")] }),
		hj: right(8, "4027_8", { appears: ["bingxiang"] }),
		dc: right(9, "4027_9", { appears: ["bingxiang"] }),
		mglj: right(10, "4027_10", { appears: ["tlj>yingwu"] }),
		px: right(11, "4027_11", { appears: ["ljj>yugang"] }),
		tlj: losing(12, "4027_14", { warns: 21 }),
		paocaitan: opens("paocaitan"),
		bingxiang: opens("bingxiang"),
		"tlj>yingwu": { answerId: 0, spineAnim: "eats", speakId: 16, rest: "sings" },
		yugang: remark(19, { when: () => !this.given.has("ljj>yugang") }),
		// The pot comes first: there is just enough in the jar for both.
		"ljj>yugang": { answerId: 0, needs: ["ljj"], notYet: 17, begins: [turn("yugang")], speakId: 18 },
	});
	protected override intro = [say(1), say(14)];
	protected override closing = [
		loop("boy", "4027_17"),
		show("huo"),
		loop("nv", "warm"),
		say(13),
		hide("bei"),
		moveTo("nv", 0.4, { x: -276, y: -360 }),
		loop("nv", "roasts"),
		say(15),
	];
	protected override loss = [loop("nv", "freezes")];
	protected override autoPlay = {
		inOrder: true,
		moves: [
			...ArrayUtil.randomDaLuan([
				...["st", "ctj", "jm", "lp"].map((row) => [this.bringing(row, POT)]),
				[swiped("paocaitan", "up"), wait(0.5), this.bringing("pct", POT)],
				...["ljj", "hj", "dc"].map((row) => [tapped("bingxiang"), wait(0.5), this.bringing(row, POT)]),
				[this.bringing("tlj>yingwu", "yingwu"), wait(0.5), this.bringing("mglj", POT)],
			]),
			[this.bringing("ljj>yugang", "yugang"), wait(0.5), this.bringing("px", POT)],
		],
		slips: { move: [this.bringing("tlj", POT)], chance: 0.1 },
		every: [3.5, 7.5],
	} as const;

	protected override idleOf(figure: string): string {
		return figure === "boy" ? HOTTER[Math.min(Math.floor(this.count / 3), 2)] : super.idleOf(figure);
	}
}
