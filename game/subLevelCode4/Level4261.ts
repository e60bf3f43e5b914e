import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, opens, right, tool } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, now, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** One above the other. */
const COVERS = Array.from({ length: 12 }, (_, i) => `ceng_${i + 1}`);

/** A beauty of ice stands in the sun, and whatever keeps the heat off goes over her. */
export class Level4261 extends ItemTableFrame {
	protected total = 12;
	protected introWaits = false;
	protected progress = "wenduji";
	config = itemTable("bing_ren", {
		ditan: this.covers(11, { appears: ["jiandao>yu_qi"] }),
		maojin: this.covers(12, { after: [hide("Touch/eruanshi1")] }),
		shoupa: this.covers(13, { appears: ["jiandao>li_wu"] }),
		chuanglian: this.covers(14),
		bu: this.covers(15),
		bin: this.covers(16),
		fuchen: this.covers(17),
		shuye: this.covers(18, { appears: ["jiandao>shu_zhi"] }),
		zouzhe: this.covers(19),
		beizi: this.covers(20),
		jimao: this.covers(21),
		pifeng: this.covers(22),
		eruanshi1: losing(3, "4261_14"),
		eruanshi2: losing(23, "4261_14", { appears: ["maojin"] }),
		gongjuxiang: opens("gongjuxiang"),
		"jiandao>yu_qi": { ...this.cuts("yu_qi"), appears: ["gongjuxiang"] },
		"jiandao>li_wu": this.cuts("li_wu"),
		"jiandao>shu_zhi": this.cuts("shu_zhi"),
	});
	protected intro = [hear(5), say(1)];
	protected closing = [unseen(loop("bing_ren", "4261_15")), say(4), hide(...COVERS), say(24), wait(1.2)];
	protected loss = [loop("bing_ren", "4261_15"), say(25), wait(1)];
	protected revive = [];

	/** The scissors get something that hangs too high, or is tied to something. */
	private cuts(what: string): ItemTableEntry {
		return tool(hear(6), hide(what));
	}

	private covers(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "4261_2", { effID: 7, before: [now(() => [show(COVERS[this.count - 1])])], ...more });
	}
}
