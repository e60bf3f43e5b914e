import { type ItemTableEntry, itemTable, right, tool } from "../scripts/frames/give/itemTable";
import { WarmingFrame } from "../scripts/frames/give/WarmingFrame";
import { hear, hide, loop, moveTo, say, show, turn } from "../scripts/frames/shared/cues";

/** A woman freezes beside an air conditioner that nobody can turn off, and ten things are put on her, one over the other. */
export class Level4266 extends WarmingFrame {
	protected readonly coldest = -70;
	config = itemTable("nv1", {
		baoxiandai: this.covers(11, { appears: ["jiandao>baoxianmo"] }),
		yifu: this.covers(12),
		yijiayifu: this.covers(13),
		ditan: this.covers(14),
		dayi: this.covers(15),
		niao: this.covers(16),
		nv2: this.covers(17, { begins: [show("friend")] }),
		maoyifu: this.covers(18),
		maopi: this.covers(19, { appears: ["jiandao>mao"] }),
		xizhi: this.covers(20),
		"jiandao>baoxianmo": tool(hear(21), turn("baoxianmo")),
		"jiandao>mao": { ...tool(hear(21), loop("mao", "shorn")), needs: ["maoyifu"], notYet: 22 },
	});
	override readonly refusals = { "jiandao>nv1": 23 };
	protected override closing = [
		loop("nv1", "idle2"),
		// Her face is seen again.
		moveTo("friend", 0.4, { x: 246 }),
		say(3),
		hide("heatLabel"),
		loop("friend", "finds"),
		say(24),
		loop("nv1", "glares"),
		say(25),
	];

	private covers(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "4266_2", more);
	}
}
