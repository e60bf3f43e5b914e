import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	either,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	say,
	show,
} from "../scripts/frames/shared/cues";

/** The other two are glad of each invention. */
const CHEERED = [loop("nv", "cheers"), loop("nan2", "cheers")];
/** Nobody pushes when there is danger: each is seen beside the other. */
const APART = [moveAll(0.2, { nv: { x: -240 }, nan1: { x: 0 } })];

/** Three people of the stone age make one invention after the other, and each is good for something else. */
export class Level4272 extends ItemTableFrame {
	config = itemTable("nan1", {
		fangliang: this.invents(
			2,
			hide("fang_lun"),
			moveTo("nan1", 0.2, { x: -10, scale: 1.24 }),
			moveTo("nv", 0.2, { x: -258 }),
			moveTo("nan2", 0.2, { x: 258, y: -250 }),
		),
		huoba: this.invents(4, show("painted fire")),
		gutou: this.invents(6),
		kaojia: this.invents(8),
		changmao: this.invents(10),
		mubang: this.invents(12),
		banggu: this.invents(14),
		pengwu: this.invents(16, hear(22)),
		hongshu: losing(18, "4272_18", {
			warns: 29,
			spineName: "nv",
			begins: APART,
			before: [hear(32), show("pi")],
		}),
		yingwu: losing(19, "4272_19", {
			warns: 30,
			spineName: "nv",
			begins: APART,
			before: [hear(21), show("laohu")],
		}),
	});
	/** The first one makes him want everything else. */
	protected override follows = [following(["fangliang"], meanwhile(say(31)))];
	protected override intro = [
		say(1),
		meanwhile(
			loop("nv", "warns"),
			say(25),
			either(() => !this.given.size && !this.isDecided, [loop("nv", "idle")]),
		),
	];
	override readonly refusals = {
		"yingwu>": 33,
		"hongshu>": 34,
		// They are round, too.
		"banggu>fang_lun": 35,
		"mubang>fang_lun": 36,
		nv: 26,
		nan2: 27,
		fang_lun: 28,
	};
	protected override closing = [
		...CHEERED,
		say(20, 23),
		show("wan"),
		moveAll(0.5, {
			nv: { x: -235, y: -310, scale: 1.05 },
			nan1: { x: 0, y: -310, scale: 1.12 },
			nan2: { x: 235, y: -310, scale: 1.05 },
		}),
		loop("nv", "points"),
		loop("nan2", "points"),
		loop("nan1", "washes"),
		say(24),
	];
	protected override loss = [loop("nan1", "fails"), loop("nan2", "fails")];
	protected override revive = [this.rest("nv")];

	/** Nobody pushes the cart any more. */
	protected override idleOf(figure: string): string {
		return this.given.has("fangliang") ? "idle2" : super.idleOf(figure);
	}

	private invents(line: number, ...begins: Cues) {
		return right(line, `4272_${line}`, {
			begins: [...begins, ...CHEERED],
			reply: line + 1,
			after: [this.rest("nv", "nan2")],
		});
	}
}
