import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hear, loop, say, wait } from "../scripts/frames/shared/cues";

/** Three people of the stone age make one invention after the other, and each is good for something else. */
export class Level4272 extends ItemTableFrame {
	protected total = 8;
	config = itemTable("nan1", {
		fangliang: this.invents(2),
		huoba: this.invents(4),
		gutou: this.invents(6),
		kaojia: this.invents(8),
		changmao: this.invents(10),
		mubang: this.invents(12),
		banggu: this.invents(14),
		pengwu: right(16, "4272_16", { reply: 17, begins: [loop("daoju", "4272_16"), hear(22)] }),
		hongshu: losing(18, "4272_18", { spineName: "nv" }),
		yingwu: losing(19, "4272_19", { spineName: "nv" }),
	});
	protected closing = [say(20, 23), wait(1.2)];
	protected loss = [hear(21), wait(1)];
	protected revive = [];

	private invents(line: number): ItemTableEntry {
		return right(line, `4272_${line}`, { begins: [loop("daoju", `4272_${line}`)], reply: line + 1 });
	}
}
