import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cues, loop, moveTo, run, say, wait } from "../scripts/frames/shared/cues";

/** A living statue in the street moves at whatever a boy brings, and denies it. */
export class Level4265 extends ItemTableFrame {
	config = itemTable("nan1", {
		fancai: this.stirs(2),
		jiu: this.stirs(4),
		tang: this.stirs(6),
		jiaodai: this.stirs(8),
		niao: this.stirs(10),
		zhizhuwang: this.stirs(12),
		laoshu: this.stirs(14),
		saozhou: this.stirs(16),
		qiqiu: this.stirs(18),
		bianzi: this.stirs(20),
	});
	protected override closing = [
		wait(0.5),
		moveTo("nv", 0.3, { x: 20 }),
		loop("nan2", "go"),
		moveTo("nan2", 0.9, { x: 262, y: -262, scale: 1.2 }),
		loop("nan2", "wins"),
		loop("nv", "4265_13"),
		say(22),
		loop("nan1", "4265_13"),
		// It has never been him.
		loop("nan2", "idle"),
		say(23),
	];

	/** It takes him a moment to think of something. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		return [run(() => this.hideAllduihua()), wait(1), ...super.afterOf(entry)];
	}

	/** He gives himself away, and stands still again as if nothing had been. */
	private stirs(line: number): ItemTableEntry {
		return right(line, `4265_${line}`, {
			begins: [loop("nv", "sees")],
			reply: line + 1,
			after: [this.rest("nv")],
		});
	}
}
