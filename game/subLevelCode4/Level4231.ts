import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	type Cues,
	grab,
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A little dragon has hatched in the palace, and nobody may see what it has done to the room. */
export class Level4231 extends SpotTableFrame {
	protected intro = [hear(16), say(1)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(2, "bo_lang_gu", "yi_fu", "chuang_hu", "wawa", "yao_lan", "bj2"),
		7: right(21, undefined, { answerId: 0, spineName: "long" }),
		8: right(9, "idle2", { spineName: "chuang" }),
		9: right(10, "idle2", { spineName: "suan_ling_shi" }),
		11: right(12, "idle2", { spineName: "zhuo_zi" }),
		baibu: right(17, "4231_12", { spineName: "nv1", skin: "yifu_2" }),
		12: right(13, "4231_13", {
			spineName: "nv1",
			skin: "yifu_4",
			safeAfter: ["baibu"],
			warns: 22,
			early: [
				wear("nv1", "burns"),
				loop("nv1", "4231_15"),
				say(8),
				...this.comes(),
				loop("huangshang", "gapes"),
				say(18),
				grab("nv1"),
				wait(0.5),
			],
			// Nobody looks after its shell any more.
			begins: [hide("long", "Touch/7")],
		}),
		13: right(19, "idle2", {
			warns: 29,
			spineName: "men",
			safeAfter: 11,
			early: [
				loop("men", "idle2"),
				...this.comes(),
				loop("huangshang", "gapes"),
				say(14),
				grab("nv1"),
				wait(0.5),
			],
		}),
	});
	/** It wants to be held, and is too hot for that. */
	readonly refusals = { "12>": 23, "baibu>": 24, "7>5": 25, "4>long": 27, "9>long": 28 };
	protected follows = [this.remindsOf(4, "baibu", 26)];
	protected closing = [
		...this.comes(),
		say(15, 20),
		wear("nv1", "hiccups"),
		hear(16),
		loop("huangshang", "gapes"),
	];
	protected revive = [];

	/** She makes room, and the emperor comes in. */
	private comes(): Cues {
		return [moveTo("nv1", 0.3, { x: -10 }), show("huangshang"), once("huangshang", "come")];
	}
}
