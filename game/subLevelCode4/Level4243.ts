import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, moveTo, say, show, wait, wear } from "../scripts/frames/shared/cues";

/** The bridegroom is at the door, and the bride still lives as she has lived so far. */
export class Level4243 extends SpotTableFrame {
	protected override intro = [say(1), wait(0.5), say(2)];
	/** What she doesn't wear is for the room. */
	override readonly refusals = {
		"5>men": 18,
		"1>dui": 25,
		"5>chuang": 26,
		"1>xinniang": 19,
		"5>xinniang": 19,
		"3>xinniang": 20,
		"7>xinniang": 21,
		"4>xinniang": 22,
		"6>xinniang": 23,
	};
	protected override readonly trueUntil = { 26: "1" };
	/** She makes room for him in the door. */
	private readonly aside = moveTo("xinniang", 0.3, { x: 115 });
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(3, "chuang", "deng", "mao", "qiang", "dui", "can_zhuo", "hua", "zhong"),
		9: right(11, "4243_10", { spineName: "xinniang", skin: "tou" }),
		10: right(12, "4243_11", { spineName: "xinniang", skin: "yi_fu" }),
		11: right(13, "4243_12", { spineName: "xinniang", skin: "xie" }),
		12: right(14, "idle2", {
			warns: 24,
			spineName: "men",
			safeAfter: 11,
			early: [
				loop("men", "idle2"),
				this.aside,
				show("xinlang", "banlang"),
				loop("xinlang", "4243_13"),
				loop("banlang", "4243_14"),
				say(15),
				wait(0.6),
			],
		}),
	});
	protected override closing = [
		this.aside,
		show("xinlang", "banlang"),
		wear("xinniang", "mian_tiao"),
		say(16),
		loop("xinniang", "4243_14"),
		say(17),
	];
	protected override revive = [];
}
