import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { answer, hide, loop, meanwhile, moveBy, say, show } from "../scripts/frames/shared/cues";

/** A pig talks a wolf out of his dinner, with one reason after the other. */
export class Level4293 extends ItemTableFrame {
	config = itemTable("girl", {
		calendar: this.reason(2, "idle4251_2", "wonders"),
		bone: this.reason(3, "idle4251_3", "mourns"),
		shengcai: this.reason(4, "idle4251_4", "sulks"),
		money: this.reason(5, "idle4251_5", "gapes"),
		shoe: this.reason(6, "idle4251_6", "sickens", { appears: ["shengcai"] }),
		book: this.reason(7, "idle4251_7", "shudders"),
		lanzi: { ...does(hide("lanzi"), meanwhile(answer(18))), waits: false },
		hongjiu: this.reason(8, "idle4251_8", "wonders", { appears: ["lanzi"] }),
		soap: this.reason(9, "idle4251_9", "mourns"),
		hongshu: this.reason(10, "idle4251_10", "adores", { appears: ["lanzi"] }),
		chazi: this.reason(11, "4251_11", "adores", { needs: 9, notYet: 14 }),
		ping_guo: remark(20),
		shitou: losing(15, "4251_12", { warns: 19 }),
	});
	protected intro = [
		say(1),
		// It would swing out as he lifts his head.
		hide("drool"),
		loop("langwaipo", "wonders"),
		say(16),
		loop("langwaipo", "idle"),
		show("drool"),
	];
	protected closing = [
		loop("girl", "relieved"),
		hide(landingOf("hongshu")),
		loop("langwaipo", "4251_13"),
		say(12),
		loop("girl", "4251_13"),
		show("cellar"),
		say(13),
	];
	protected loss = [hide("drool"), loop("langwaipo", "4251_14"), moveBy("girl", 0.5, { x: -70 }), say(17)];
	protected revive = [loop("langwaipo", "idle"), show("drool")];

	/** The wolf doesn't like what he hears, and his mouth no longer waters. */
	private reason(
		line: number,
		act: string,
		wolf: string,
		more: Partial<ItemTableEntry> = {},
	): ItemTableEntry {
		return right(line, act, { ...more, before: [hide("drool"), loop("langwaipo", wolf)] });
	}
}
