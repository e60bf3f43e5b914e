import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { hide, inTheDark, loop, say, show, wait, wear } from "../scripts/frames/shared/cues";

/** Husband and wife change places for a day: he gets the house, she gets the office. */
export class Level4056 extends ItemTableFrame {
	protected total = 10;
	config = itemTable("", {
		weiqun: right(3, "4056_3", {
			spineName: "nan",
			from: { figure: "nv", wears: "weiqun" },
			skin: "weiqun",
			after: [inTheDark(show("jia"), loop("nan", "idle"))],
		}),
		yifu: this.hers(4, "4056_4", { skin: "yifu" }),
		diannao: this.hers(5, "4056_5"),
		huazhuangpin: this.hers(6, "4056_6"),
		guizi: { ...opens("guizi"), needs: 1 },
		zhaopin: this.hers(7, "4056_7", { appears: ["guizi"] }),
		wan: this.his(8, "4056_8"),
		saoba: this.his(9, "4056_9"),
		yigui: { ...opens("yigui"), needs: 1 },
		weiqun2: this.his(10, "4056_10", { appears: ["yigui"] }),
		zhangben: this.his(11, "4056_11"),
		huan: right(undefined, undefined, {
			spineName: "nan",
			needs: 1,
			safeAfter: 9,
			early: [inTheDark(hide("jia")), loop("nv", "4056_12"), say(13), wait(0.8)],
		}),
	});
	protected intro = [wear("nv", "weiqun"), say(1), say(2)];
	protected closing = [
		inTheDark(hide("jia")),
		loop("nan", "4056_14"),
		say(14),
		loop("nv", "4056_14"),
		say(15),
		wait(1),
	];
	protected revive = [show("jia")];

	private hers(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, motion, { spineName: "nv", needs: 1, ...more });
	}

	private his(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, motion, { spineName: "nan", needs: 1, ...more });
	}
}
