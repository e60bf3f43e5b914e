import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { type Cues, loop, moveTo, say, show, start, wait } from "../scripts/frames/shared/cues";

/** A massage parlour was a dumpling house until last week, and the first guest wants to lie down. */
export class Level4089 extends SpotTableFrame {
	/** Two women, and each is offered what the other one needs. */
	override readonly refusals = { "6>suan": 24, "5>lajiao": 25, "9>nv": 21, "10>nv": 22, "11>girl": 23 };
	protected override intro = [say(1, 2, 20)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(3, "chuang", "caidan", "jiang", "guo", "suan", "lajiao", "laba", "kuaizi"),
		9: right(11, ["4089_9", "idle"], { spineName: "girl", skin: "yifu" }),
		10: right(12, ["4089_9", "idle"], { spineName: "girl", skin: "tou" }),
		11: right(13, ["4089_9", "idle"], { spineName: "nv", skin: "shou" }),
		12: right(14, "idle2", { spineName: "dianshi" }),
		// Whether he is pressed or drawn onto the bed. Whoever only presses him too early hears that something is missing.
		13: right(undefined, undefined, { spineName: "nan", either: true, needs: 12, notYet: 26 }),
		nan: { ...this.liesDown, answerId: 13 },
	});
	protected override closing = [...this.massage("wrapper"), say(16)];

	/** The guest is led to the bed: that ends it, and badly if anything is still as it was. */
	private get liesDown(): ItemTableEntry {
		return right(undefined, undefined, {
			spineName: "nan",
			either: true,
			safeAfter: 12,
			early: [...this.massage("scallions"), say(15)],
		});
	}

	/** The hands remember their old trade, and so does what is on his back afterwards. */
	private massage(result: string): Cues {
		return [
			moveTo("girl", 0.3, { x: 284 }),
			moveTo("nan", 0.5, { x: -70, y: -130, scale: 0.72 }),
			start("nan", "4089_14"),
			moveTo("nv", 0.3, { x: 142 }),
			loop("nv", "4089_14"),
			wait(1.6),
			show(result),
		];
	}
}
