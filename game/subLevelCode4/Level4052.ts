import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import {
	closeView,
	hide,
	loop,
	moveTo,
	openView,
	say,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** Ten men want to be scrubbed in the bathhouse, one after the other, and the old man who does it has to leave early. */
export class Level4052 extends ItemTableFrame {
	override line = Array.from({ length: 10 }, (_, i) => `nan${i + 1}`);
	config = itemTable("", {
		menlian: this.out([2, 3], {
			before: [hide("menlian"), show("jiao", "laopo")],
			after: [hide("jiao", "laopo")],
		}),
		feizao: this.out(4),
		chuanglian: this.out(5, {
			before: [moveTo("chuanglian", 0.3, { scaleY: 0.2 }), show("luren")],
			after: [hide("luren")],
		}),
		pentou: this.out(6, { effID: 20, before: [show("shui")], after: [hide("shui")] }),
		gangsiqiu: this.out(7),
		douzi: this.out([8, 9], { effID: 21 }),
		daojishi: does(openView("biao")),
		guiling: this.out(10, {
			before: [show("ling"), wait(0.5), closeView("biao"), loop("daojishi", "idle2")],
		}),
		pelorin: this.out(11),
		jiareqi: this.out(12, { before: [turn("jiareqi"), show("zhengqi")], after: [hide("zhengqi")] }),
		xijiejing: this.out([13, 14], { needs: 9, notYet: 15 }),
	});
	/** Whoever is being scrubbed, this is for the last one. */
	override readonly refusals = Object.fromEntries(
		["daye", ...this.line].map((somebody) => [`xijiejing>${somebody}`, 15]),
	);
	protected override closing = [
		hide(...["feizao", "gangsiqiu", "douzi", "pelorin", "xijiejing"].map(landingOf), "jiareqi"),
		loop("daye", "4052_12"),
		say(16),
		moveTo("daye", 0.4, { x: -220 }),
		show("qiudui"),
		say(17),
		loop("daye", "shocked"),
		say(18),
	];

	/** Whoever is being scrubbed has had enough, and the next one takes his place. */
	private out(line: number | readonly number[], more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return { ...right(line, "shuohua", more), spineName: undefined };
	}

	protected override leaves(): LineUp {
		return { to: { x: -620 }, seconds: 0.9, goes: "zou", comes: "zou" };
	}
}
