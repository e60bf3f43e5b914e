import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, say, show } from "../scripts/frames/shared/cues";

/** A film set in ancient times is full of things from today, and the director comes in a minute. */
export class Level4086 extends SpotTableFrame {
	protected intro = [say(1), say(2), loop("nan", "idle"), say(3)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		dianshi: this.exchanges("dianshi", 4),
		bingxiang: this.exchanges("bingxiang", 5),
		taideng: this.exchanges("taideng", 6),
		chatou: this.exchanges("chatou", 7, { needs: ["taideng"], notYet: 18 }),
		kafei: this.exchanges("kafei", 8),
		shouji: this.exchanges("shouji", 9),
		pijiu: this.exchanges("pijiu", 10, { needs: ["bingxiang"], notYet: 19 }),
		qiche: this.exchanges("qiche", 11),
		zhong: this.exchanges("zhong", 12),
		xie: this.exchanges("xie", 13),
		diban: this.exchanges("diban", 15),
		qiang: this.exchanges("qiang", 14),
	});
	protected closing = [show("nv"), say(16), loop("nan", "4086_1"), say(17)];

	private exchanges(spineName: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "idle2", { spineName, ...more });
	}
}
