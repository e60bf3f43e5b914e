import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, itemTable, landingOf, remark, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	type Cue,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	offGround,
	run,
	say,
	show,
	turn,
} from "../scripts/frames/shared/cues";

/** A shark wants to be loved, and a boy on a raft gives it anything to eat but himself. */
export class Level4298 extends ItemTableFrame {
	override readonly refusals = { nan: 31 };
	config = itemTable("shayu", {
		fumu: right(3, "4298_3", { after: [hear(24), answer(4)] }),
		hongshu: right(5, "4298_5", { reply: 6, effID: 27 }),
		dianchi: right(7, "4298_7", { reply: 8, effID: 25 }),
		zhen: right(9, "4298_9", { reply: 10, before: [this.bursts()] }),
		wuyun: right(11, "4298_11", {
			reply: 12,
			effID: 26,
			// Rain has fallen on the boy's hat as well.
			after: [turn("maozi"), run(() => this.happened("rain"))],
		}),
		shitou: right(13, "4298_13", {
			reply: 14,
			effID: 28,
			before: [moveBy("shayu", 0.5, { y: -70 })],
			after: [moveBy("shayu", 0.5, { y: 70 })],
		}),
		bocai: right(15, "4298_15", { reply: 16, before: [this.bursts()] }),
		shouji: right(17, "4298_17", { after: [hear(24), answer(18)] }),
		deng: right(19, "4298_19", { after: [hear(24), answer(20)] }),
		mogu: right(21, "4298_21", { reply: 22, appears: ["rain"] }),
		// Nothing grows on it yet.
		maozi: remark(32, { when: () => !this.given.has("rain") }),
	});
	protected override intro = [say(1, 2)];
	/** It hasn't bitten him yet. */
	protected override follows = [following(5, loop("nan", "hopes"))];
	/** The boy goes home on the shark's back. */
	protected override closing = [
		loop("shayu", "4298_23"),
		say(23),
		hide(...["deng", "wuyun"].map(landingOf)),
		offGround("nan"),
		moveTo("nan", 0.6, { x: 90, y: -74 }),
		loop("nan", "4298_23"),
		show("kin"),
		say(30),
	];

	/** Its shirt becomes a vest, at the first thing that makes it swell. */
	private bursts(): Cue {
		return now(() =>
			this.given.has("zhen") && this.given.has("bocai") ? [] : [hear(29), hide("chenyi"), show("beixin")],
		);
	}
}
