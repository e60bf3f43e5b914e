import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, run, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** Seconds between two gusts of wind. */
const GUST = 6;

/** A stray dog gets a home, and the home needs some work. */
export class Level4294 extends SpotTableFrame {
	protected introWaits = true;
	protected intro = [run(() => this.blow()), say(1)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(
			2,
			"chuang",
			"wu_ding",
			"deng",
			"bei_zi",
			"tong",
			"laji",
			"wan",
			"cangyin",
			"laoshu",
			"zhihe",
			"gou",
			"pai_zi",
		),
		1: right(2, "idle2", { spineName: "chuang", before: [hide("feng")] }),
		2: right(3, "idle2", { spineName: "wu_ding", before: [hide("beam")] }),
		11: right(12, "idle2", { spineName: "gou", skin: "ribbon" }),
		12: right(13, "idle2", { spineName: "pai_zi", before: [show("ming")] }),
	});
	protected closing = [say(14), sound("door"), turn("men"), show("dui"), loop("nv", "stares"), say(16)];

	/** The wind is heard until the gap in the wall is closed. */
	private blow(): void {
		if (this.given.has("1") || this.isDecided) return;
		this.players.hear(15);
		this.after(GUST, () => this.blow());
	}
}
