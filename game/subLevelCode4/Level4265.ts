import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	once,
	say,
	show,
	together,
} from "../scripts/frames/shared/cues";

/** A living statue in the street doesn't move, whatever a boy brings. */
export class Level4265 extends ItemTableFrame {
	config = itemTable("nv", {
		fancai: this.tries(2),
		jiu: this.tries(4),
		tang: this.tries(6),
		jiaodai: this.tries(8),
		niao: this.tries(10),
		zhizhuwang: this.tries(12),
		laoshu: this.tries(14),
		saozhou: this.tries(16),
		qiqiu: this.tries(18),
		bianzi: this.tries(20),
	});
	protected closing = [
		hide(landingOf("saozhou")),
		moveTo("nv", 0.5, { x: 20 }),
		// Those who have watched run from a statue that walks.
		meanwhile(
			loop("doubter", "flees"),
			loop("believer", "flees"),
			together([moveBy("doubter", 0.7, { x: 260 })], [moveBy("believer", 0.9, { x: 380 })]),
			hide("doubter", "believer"),
		),
		show("nan2"),
		once("nan2", "come"),
		say(22),
		loop("nv", "4265_13"),
		say(23),
	];

	/** The boy does something, and says then how it went. */
	private tries(line: number): ItemTableEntry {
		return right(line, `4265_${line}`, { reply: line + 1 });
	}
}
