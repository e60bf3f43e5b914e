import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** How she climbs, step by step, away from us. */
export const STEPS = Array.from({ length: 11 }, (_, i) => ({
	x: 242 - i * 38,
	y: -226 + i * 38,
	scale: 1.08 - i * 0.034,
}));

/** A woman has no key and climbs up the front of the house. Whatever she gets becomes a step. */
export class Level4252 extends ItemTableFrame {
	override readonly slots = "daoju";
	override readonly refusals = { nv: 25 };
	config = itemTable("nv", {
		ludeng: this.step(2),
		tieqiao: this.step(3),
		xiezi: this.step(4),
		wuya: this.step(5),
		dianxiangan: this.step(6),
		kongtiao: this.step(7),
		qiuqian: this.step(8),
		lvzhi: this.step(9),
		laoshu: this.step(10),
		paizi: this.step(11),
		she: this.step(12),
		shouji: right(13, "4252_13", { appears: 11 }),
		men: remark(23),
		keys: remark(29),
		hua_ti: remark(30),
		dianxian: losing(14, "4252_14", { warns: 26, effID: 18, slots: "" }),
		hongshu: losing(15, "4252_15", { warns: 27, effID: 17, slots: "" }),
		mubang: losing(16, "4252_16", { warns: 28, slots: "" }),
	});
	protected override intro = [loop("nv", "jumps"), say(1)];
	protected override readonly asksFor = { shouji: 24 };
	protected override closing = [
		loop("nv", "arrives"),
		show("nan"),
		say(20),
		sound("door"),
		turn("men"),
		say(21),
		// The children's way down is hers, too.
		loop("nv", "slides"),
		// What she has climbed on tumbles down behind her.
		meanwhile(moveTo("daoju", 0.5, { y: -90, opacity: 0 })),
		moveTo("nv", 0.3, { x: -262, y: 92 }),
		moveTo("nv", 0.7, { x: -120, y: -250, scale: 0.95 }),
		loop("nv", "lands"),
		say(31),
	];
	/** Up with a start, and down to the pavement. */
	protected override loss = [
		moveBy("nv", 0.2, { y: 60 }),
		moveTo("nv", 0.45, { y: -262, scale: 1.1 }),
		sound("boom"),
		loop("nv", "down"),
		wait(0.8),
	];
	protected override revive = [];

	private step(line: number): ItemTableEntry {
		return right(line, undefined, {
			before: [
				loop("nv", "climb"),
				now(() => [moveTo("nv", 0.7, STEPS[this.count - 1])]),
				loop("nv", "idle"),
			],
		});
	}
}
