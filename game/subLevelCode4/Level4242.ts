import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { front, loop, moveTo, once, say, show, together, wait, wear } from "../scripts/frames/shared/cues";

/** A house is haunted and should be let. An agent makes the ghosts cosy before she opens the door. */
export class Level4242 extends SpotTableFrame {
	protected introWaits = true;
	protected intro = [say(1), wait(0.5), say(2)];
	/** What would do as well, but is wanted elsewhere. */
	readonly refusals = {
		"10>hua": 22,
		"3>bian_fu": 23,
		"6>zhu_wang": 24,
		"9>tai_shi": 25,
		"6>gu_tou": 26,
		"12>gu_tou": 27,
	};
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(
			3,
			"qiang",
			"deng",
			"zhu_wang",
			"gu_tou",
			"chuang_hu",
			"bian_fu",
			"guan_cai",
			"xue",
			"hua",
			"tai_shi",
		),
		11: right(13, "4242_12", { spineName: "gui", skin: "yi_fu" }),
		12: right(14, "4242_13", {
			warns: 21,
			spineName: "gui",
			rest: "4242_13",
			safeAfter: ["11"],
			early: [loop("gui", "idle3"), loop("nv1", "idle3"), say(17), wait(0.8)],
		}),
		13: right(15, "idle2", {
			spineName: "men",
			safeAfter: 12,
			early: [
				loop("men", "idle2"),
				// He comes in before her, so that his fright is seen.
				front("ke_ren"),
				together([moveTo("gui", 0.3, { x: -215 })], [moveTo("nv1", 0.3, { x: 8 })]),
				loop("nv1", "idle3"),
				show("ke_ren"),
				moveTo("ke_ren", 0.3, { x: 272, y: -285, scale: 0.9 }),
				once("ke_ren", "4242_14"),
				say(18),
				wait(0.6),
			],
		}),
	});
	protected closing = [
		wear("ke_ren", "xing_li"),
		show("ke_ren"),
		front("ke_ren"),
		together(
			[moveTo("gui", 0.3, { x: -232 })],
			[moveTo("nv1", 0.3, { x: 20 })],
			[moveTo("ke_ren", 0.5, { x: 262, y: -330, scale: 1 })],
		),
		say(16),
		loop("nv1", "idle3"),
		say(19),
	];
	protected revive = [];
}
