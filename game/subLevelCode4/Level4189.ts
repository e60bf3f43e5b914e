import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { WatchedTableFrame } from "../scripts/frames/give/WatchedTableFrame";
import {
	answer,
	type Cues,
	hide,
	loop,
	moveBy,
	now,
	once,
	say,
	show,
	turn,
} from "../scripts/frames/shared/cues";

/** So long after he has gone he still catches what was meant for him. */
const CATCHES = 0.6;

/**
 * His girlfriend is on her way, and he clears up. A friend looks in at the window now and then and takes along what she must not
 * see: without him it would fall on her head.
 */
export class Level4189 extends WatchedTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override visits = { away: 4, here: 6 };
	protected override caught = 2;
	config = itemTable("nan", {
		jiuping1: this.secret(this.one(1, 3)),
		jiuping2: this.secret(this.one(1, 3)),
		jiuping3: this.secret(this.one(1, 3)),
		zhi1: this.one(2, 4),
		zhi2: this.one(2, 4),
		zhi3: this.one(2, 4),
		haibao: this.secret(right(9, "4189_9", { answerId: 3 })),
		clear: right(6, "4189_6", { answerId: 4, begins: [hide("clear")] }),
		zyifu: right(7, "4189_7", { answerId: 5, begins: [turn("gui")] }),
		tuoxie: right(8, "4189_8", { answerId: 6, begins: [hide("zhang")] }),
		xiezhen: this.secret(right(5, "4189_5", { answerId: 7 })),
		kuaidi: this.secret(
			right(12, "4189_12", {
				answerId: 8,
				from: { figure: "nan", wears: "kuaidi" },
				// By then he may have gone.
				after: [now(() => (this.time > this.visits.away ? [] : [answer(14)]))],
			}),
		),
		gjyg: right(10, "4189_10", { answerId: 9, skin: "gjyg" }),
		shouji: right(11, "4189_11", { answerId: 10, appears: ["gjyg", "kuaidi"] }),
	});
	override readonly refusals = {
		lou: 17,
		gui: 18,
		chuang: 19,
		"xiezhen>zhuo": 24,
		"gjyg>gui": 20,
		"zyifu>lou": 21,
		"zyifu>chuang": 22,
		"zyifu>watcher": 22,
		"zyifu>nan": 23,
	};
	protected override closing = [
		moveBy("nan", 0.3, { x: -90 }),
		show("nv"),
		once("nv", "4189_13"),
		say(13),
		show("bao"),
		say(15),
		loop("nan", "caught"),
	];
	protected override revive = [];

	/** Who looks in here isn't to be feared: nobody takes anything while he is away. */
	override get isWatched(): boolean {
		return !super.isWatched && this.time > CATCHES;
	}

	protected override secret(entry: ItemTableEntry): ItemTableEntry {
		return { ...super.secret(entry), warns: 16 };
	}

	protected override get seen(): Cues {
		return [show("xia"), loop("nan", "caught"), say(this.caught)];
	}

	/** One of three equal things: they count together. */
	private one(answerId: number, line: number): ItemTableEntry {
		return right(line, undefined, { answerId });
	}
}
