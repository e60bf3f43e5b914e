import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { grab, hearOut, hide, inTheDark, loop, moveTo, say, show, wait } from "../scripts/frames/shared/cues";

/** Something to eat for a reader; what can be heard must wait until the librarian is asleep. */
const snack = (line: number, spineName: string, isLoud = false): ItemTableEntry =>
	right(line, "idle2", {
		spineName,
		rest: ["idle3", "idle"],
		...(isLoud && { safeAfter: ["luyinji"], early: [say(11)] }),
	});

/** Seven readers want to eat in a library, and the librarian hears everything. */
export class Level4208 extends ItemTableFrame {
	protected total = 7;
	protected introWaits = false;
	protected intro = [say(1, 2)];
	config = itemTable("", {
		rou: snack(3, "nan3"),
		wn: snack(4, "nan2"),
		tm: snack(5, "nv3"),
		s: snack(6, "nan4", true),
		zzw: snack(7, "nv2"),
		jly: snack(8, "nan1"),
		kb: snack(9, "nv1", true),
		luyinji: {
			answerId: 0,
			spineName: "nan",
			rest: "idle2",
			before: [
				hearOut(12),
				hide("4208_tiegun"),
				show("4208_tiegun2"),
				moveTo("4208_tiegun2", 0.3, { y: -40 }),
			],
		},
		cbs: losing(14, "idle2", { spineName: "nv1" }),
	});
	protected closing = [loop("nan", "idle1"), say(10), wait(1.2)];
	protected loss = [inTheDark(wait(0.2)), grab(), wait(0.5)];
	protected revive = [];
}
