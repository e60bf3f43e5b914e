import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	showNext,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** A camel carries everything that it is given and says that it is fine. In the end a butterfly sits down on it. */
export class Level4065 extends ItemTableFrame {
	protected waits = false;
	readonly slots = "gui";
	config = itemTable("", {
		basket: right(2, undefined, { before: [show("kuang")] }),
		tietong: this.load(3),
		couch: this.load(4),
		luntai: this.load(5),
		dianshan: this.load(6),
		droplet: this.load(7, { needs: ["basket", "tietong"], notYet: [21, 22] }),
		chouxie: this.load(8),
		anchor: this.load(9),
		hezi: remark(26),
		chuanlian: does(hide("chuanlian")),
		shitou: this.load(10, {
			appears: ["chuanlian"],
			// The dog has stood on it.
			before: [now(() => (this.given.has("gou") ? [] : [moveBy("gou", 0.2, { y: -62 })]))],
		}),
		cactus: this.load(11),
		chengzi: does(showNext("guo")),
		hamigua: { ...does(showNext("guo")), needs: ["chengzi"], notYet: 23 },
		xigua: this.load(12, { appears: ["chengzi", "hamigua"], before: [hide("guo")] }),
		gou: this.load(13, { appears: ["chuanlian"] }),
	});
	protected follows = [following(3, loop("luotuo", "idle2")), following(7, loop("luotuo", "idle3"))];
	readonly refusals = { nan: 24, luotuo: 25 };
	protected closing = [
		say(14),
		show("hudie"),
		moveTo("hudie", 1.2, { x: 270, y: 270 }),
		say(15),
		moveTo("hudie", 0.6, { x: -30, y: 505 }),
		wait(0.3),
		together(
			[moveTo("luotuo", 0.3, { scaleY: 0.45 })],
			[moveBy("dui", 0.3, { x: -30, y: -180, angle: -8 })],
			[moveBy("hudie", 0.3, { x: -30, y: -180 })],
			// He jumps aside.
			[moveBy("nan", 0.3, { x: 30 })],
		),
		loop("nan", "gapes"),
		say(16),
		say(17),
	];

	/** Nothing is loaded before the basket. */
	private load(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, undefined, { needs: ["basket"], notYet: 21, ...more });
	}
}
