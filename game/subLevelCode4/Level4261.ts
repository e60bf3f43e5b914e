import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, now, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** One above the other. */
const COVERS = Array.from({ length: 12 }, (_, i) => `ceng_${i + 1}`);

/** A beauty of ice stands in the sun, and whatever keeps the heat off goes over her. */
export class Level4261 extends ItemTableFrame {
	protected total = 12;
	protected introWaits = false;
	protected progress = "wenduji";
	config = itemTable("bing_ren", {
		ditan: this.covers(11),
		maojin: this.covers(12),
		shoupa: this.covers(13),
		chuanglian: this.covers(14),
		bu: this.covers(15),
		bin: this.covers(16),
		fuchen: this.covers(17),
		shuye: this.covers(18),
		zouzhe: this.covers(19),
		beizi: this.covers(20),
		jimao: this.covers(21),
		pifeng: this.covers(22),
		eruanshi1: losing(3, "4261_14", { effID: 6 }),
		eruanshi2: losing(23, "4261_14"),
	});
	protected intro = [hear(5), say(1)];
	protected closing = [unseen(loop("bing_ren", "4261_15")), say(4), hide(...COVERS), say(24), wait(1.2)];
	protected loss = [loop("bing_ren", "4261_15"), say(25), wait(1)];
	protected revive = [];

	private covers(line: number): ItemTableEntry {
		return right(line, "4261_2", { effID: 7, before: [now(() => [show(COVERS[this.count - 1])])] });
	}
}
