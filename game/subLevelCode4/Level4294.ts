import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hear, say, wait } from "../scripts/frames/shared/cues";

/** A stray dog gets a home, and the home needs some work. */
export class Level4294 extends SpotTableFrame {
	protected total = 12;
	protected intro = [hear(15), say(1)];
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
		11: right(12, "idle2", { spineName: "gou", skin: "ribbon" }),
	});
	protected closing = [say(14, 16), wait(1.2)];
}
