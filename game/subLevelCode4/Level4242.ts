import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	front,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	once,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** A burglar is at the lock. Whoever is alone at home makes it a haunted house before she lets him in. */
export class Level4242 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [hear(19), say(1), wait(0.5), say(2)];
	/** Other things from the attic would do as well, but not there. */
	override readonly refusals = { "4>hua": 22, "9>zhuo": 22, "6>nv1": 23, "7>nv1": 24, "8>": 27, "12>": 28 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(
			3,
			"qiang",
			"deng",
			"feng_ling",
			"zhuo",
			"chuang_hu",
			"zhong",
			"yi_gui",
			"nv1",
			"hua",
			"pen_zai",
		),
		8: right(10, undefined, { spineName: "nv1", skin: "fan_qie" }),
		11: right(13, "idle2", { spineName: "nv1", skin: "yi_fu" }),
		12: right(14, "idle3", {
			warns: 21,
			spineName: "nv1",
			skin: "bian_fu",
			safeAfter: ["11"],
			early: [loop("nv1", "idle4"), hear(20), wait(0.5), say(17), wait(0.3)],
		}),
		13: right(15, "idle2", {
			warns: 25,
			spineName: "men",
			safeAfter: 12,
			first: [loop("men", "idle2"), ...this.comes()],
			early: [loop("huai_ren", "idle3"), loop("nv1", "idle4"), say(18), wait(0.3)],
		}),
	});
	protected override follows = [this.remindsOf(["11"], "12", 29)];
	protected override closing = [
		once("huai_ren", "idle2"),
		say(16),
		loop("huai_ren", "flees"),
		moveTo("huai_ren", 0.6, { x: 560 }),
		hide("huai_ren"),
		show("gui"),
		say(26),
		loop("nv1", "idle4"),
		wait(1),
	];
	protected override revive = [];

	/** She makes room, and he is in the house. */
	private comes() {
		return [
			front("huai_ren"),
			show("huai_ren"),
			moveAll(0.4, { nv1: { x: -80 }, huai_ren: { x: 252, y: -290, scale: 1 } }),
		];
	}
}
