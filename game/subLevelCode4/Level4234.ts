import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	either,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** A woman has dropped her telephone into the river, and the god of the river is in no hurry to find it. */
export class Level4234 extends ItemTableFrame {
	override readonly refusals = { "youyongquan>nan": 41 };
	protected override intro = [
		wait(0.5),
		say(1),
		moveBy("sinks", 1.2, { y: -190 }),
		hide("sinks"),
		wait(0.3),
		say(2),
	];
	config = itemTable("nan", {
		muyulu: right(4, "4234_3"),
		paopaoqiang: right(5, "4234_4", { effID: 18 }),
		shuiqiang: right(6, "4234_5", { effID: 19 }),
		tong: right(7, "4234_6"),
		tengman: right(8, "4234_7", { effID: 20 }),
		youmaojin: right(9, "4234_8_2"),
		niao: right(10, "4234_9"),
		pingguo: right(11, "4234_10"),
		yun: right(12, "4234_11", { effID: 22 }),
		langan: right(13, "4234_12", { effID: 21 }),
		youyongquan: losing(14, "idle4234_13", { warns: 24, spineName: "nv" }),
	});
	protected override closing = [
		hide(
			...["shuiqiang", "tengman", "tong", "youmaojin", "muyulu", "paopaoqiang", "yun", "niao", "langan"].map(
				landingOf,
			),
		),
		moveTo("nan", 0.5, { x: -150 }),
		this.dives(),
		loop("nan", "finds"),
		say(16),
		loop("nv", "4234_14"),
		hear(23),
		loop("nan", "talks"),
		say(40),
	];
	protected override loss = [moveBy("nv", 1.2, { x: 500, y: -120 }), say(15)];
	/** He asks again for what he has asked last. */
	protected override revive = [
		either(() => !this.count, [this.untilOver(say(1), wait(0.5), say(2))], [now(() => [this.asks()])]),
	];

	/** He goes down to look, and comes up again. */
	private dives(): Cue {
		return together(
			[moveBy("nan", 0.6, { y: -330 }), hear(17), wait(0.5), moveBy("nan", 0.6, { y: 330 })],
			[loop("nv", "idle1"), wait(1.7), loop("nv", "idle")],
		);
	}

	/** What he has found, and that he wants something else. */
	private asks(): Cue {
		return meanwhile(say(30 + this.count));
	}

	protected override between(): Cues {
		return [this.dives(), loop("nan", `report${this.count}`), this.asks()];
	}
}
