import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, say, show, sound, wait } from "../scripts/frames/shared/cues";

const DWARFS = Array.from({ length: 7 }, (_, i) => `nv${i + 1}`);

/** Seven dwarfs won't get up, and each has something that wakes him. */
export class Level4269 extends SpotTableFrame {
	protected intro = [say(8)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		1: right(1, "idle2", { spineName: "nv1" }),
		2: right(2, "idle2", { spineName: "nv2" }),
		3: right(3, "idle2", { spineName: "nv3" }),
		// The curtains can be drawn, too: it is there by itself then.
		4: right(9, "idle2", { spineName: "chuang_hu", begins: [hide("Touch/4")] }),
		5: right(4, "idle2", { spineName: "nv4", needs: ["bei_zi"], notYet: 10 }),
		6: right(5, "idle2", { spineName: "nv5" }),
		7: right(6, "idle2", { spineName: "nv6" }),
		8: right(7, "idle2", { spineName: "nv7" }),
		bei_zi: does(hide("bei_zi"), sound("whoosh")),
	});
	/** Whatever else they are given, they think of one thing only. */
	readonly refusals = { nv: 20, nv1: 21, nv2: 22, nv3: 23, nv4: 24, nv5: 25, nv6: 26, nv7: 27 };
	protected closing = [
		wait(0.5),
		say(11),
		...DWARFS.map((one) => loop(one, "idle")),
		say(12),
		hide("nv"),
		show("feast"),
		say(13),
	];
}
