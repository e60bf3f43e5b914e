import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { hear, hearOut, hide, loop, once, say, show, sound, swap, wait } from "../scripts/frames/shared/cues";

/** Those who must look up, until their teacher goes on. */
const CLASS = ["2jingzi", "3shouji", "4shuijiao", "5erji", "6manhua"];

/** School is over, but nobody has heard the bell: five pupils are busy with other things, and their teacher sleeps. */
export class Level4205 extends ItemTableFrame {
	protected override introWaits = false;
	override refusals = { "water>laoshi": 31, laoshi: 32 };
	protected override intro = [
		sound("bell"),
		loop("xiakeling", "4205_1"),
		wait(1),
		loop("xiakeling", "idle"),
		say(1, 2),
	];
	config = itemTable("", {
		cl: right(3, ["4205_2", "idle4205_2"], {
			spineName: "2jingzi",
			rest: "idle4205_2",
			begins: [hide("2chuanlian1"), show("2chuanlian2")],
		}),
		kg: right(4, "idle4205_3_1", {
			spineName: "3shouji",
			rest: "idle4205_3_2",
			begins: [show("3guandeng1", "glow"), wait(0.6)],
			after: [hide("3guandeng1", "glow")],
		}),
		// He is thirsty when he wakes up, and nobody can pour it over him any more.
		phone: right(5, ["4205_4", "idle4205_4_1"], {
			spineName: "4shuijiao",
			rest: "idle4205_4_2",
			begins: [hearOut(13)],
			after: [swap("Touch/water", "empty")],
		}),
		radio: right(6, "idle4205_5_1", { spineName: "5erji", rest: "idle4205_5_2" }),
		book: right(7, ["4205_6", "idle4205_6_1"], { spineName: "6manhua", rest: "idle4205_6_2" }),
		"2jingzi": this.clings(33, "cl"),
		"3shouji": this.clings(34, "kg"),
		"5erji": this.clings(35, "radio"),
		"6manhua": this.clings(36, "book"),
		// Once all others hear it, he only turns over.
		xiakeling: remark(() => (this.count < CLASS.length ? 37 : 38)),
		shuzhi: right(15, "4205_9", { spineName: "laoshi", rest: "4205_9", appears: 5, begins: [hearOut(12)] }),
		water: losing(9, ["4205_8", "idle4205_8"], {
			warns: 39,
			spineName: "4shuijiao",
			begins: [hear(14)],
			after: [loop("laoshi", "idle2_nu"), wait(0.5), say(10), once("nvzhu", "idle4205_8")],
		}),
		// It is put back on his desk.
		"water>zhuo": remark(40),
	});
	protected override follows = [following(5, say(8))];
	protected override closing = [
		wait(0.5),
		sound("bell"),
		loop("xiakeling", "4205_1"),
		...CLASS.map((pupil) => loop(pupil, "cheers")),
		loop("nvzhu", "cheers"),
		say(16),
		...CLASS.map((pupil) => loop(pupil, "idle")),
		loop("nvzhu", "idle"),
		say(17),
	];
	protected override revive = [];

	/** Nobody gives up what he plays with: it must lose its charm. */
	private clings(line: number, cure: string): ItemTableEntry {
		return remark(line, { when: () => !this.given.has(cure) });
	}
}
