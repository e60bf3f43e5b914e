import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { closeView, hide, loop, moveTo, openView, say, show } from "../scripts/frames/shared/cues";

/** Ten monkeys sit in the hot spring, one after the other, and an old man waits with his towel. */
export class Level4052 extends ItemTableFrame {
	line = Array.from({ length: 10 }, (_, i) => `hou${i + 1}`);
	config = itemTable("", {
		menlian: this.out(2, { before: [hide("menlian")] }),
		feizao: this.out(3),
		chuanglian: this.out(4, { before: [moveTo("chuanglian", 0.3, { scaleY: 0.2 })] }),
		pentou: this.out(5, { effID: 20, skin: "xue" }),
		hedgehog: this.out(6),
		douzi: this.out(7, { effID: 21 }),
		daojishi: does(openView("biao")),
		guiling: this.out(8, { before: [closeView("biao"), loop("daojishi", "idle2")] }),
		niunai: this.out(9),
		jiareqi: this.out(10, {
			before: [moveTo("jiareqi", 0.3, { x: -285, y: -300, scale: 1.35 }), show("zhengqi")],
		}),
		xijiejing: this.out(11, { needs: 9, notYet: 14 }),
	});
	/** Whichever monkey sits there, the bubbles are for the last one. */
	readonly refusals = Object.fromEntries(this.line.map((monkey) => [`xijiejing>${monkey}`, 14]));
	protected closing = [
		hide("jiareqi", "zhengqi", landingOf("feizao")),
		moveTo("daye", 0.8, { x: -125, y: -275 }),
		loop("daye", "4052_12"),
		say(12),
		show("xiong", "xiongqun"),
		say(13),
	];

	/** The monkey in the water has had enough, and the next one gets in. */
	private out(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return { ...right(line, "shuohua", more), spineName: undefined };
	}

	protected leaves(): LineUp {
		return { to: { x: -620 }, seconds: 0.9, goes: "zou", comes: "zou" };
	}
}
