import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, show, sound, start } from "../scripts/frames/shared/cues";

/** A magician shows ten tricks, and what comes out is never what he says. */
export class Level4296 extends ItemTableFrame {
	config = itemTable("nan", {
		pai: this.trick(4),
		dizi: this.trick(6),
		mouse: this.trick(8),
		deng: this.trick(10),
		qi: this.trick(12),
		knot: this.trick(14),
		shaozi: { ...does(sound("ding"), show("gou")), speakId: 29, waits: false },
		milk: this.trick(16, { appears: ["shaozi"], after: [hide("gou")] }),
		maobi: this.trick(18),
		panzi: this.trick(20),
		xiezi: this.trick(22),
		firecracker: losing(24, "4296_30"),
		yaowan: losing(25, "4296_31"),
	});
	protected intro = [say(1, 2)];
	protected closing = [
		loop("nan", "4296_32"),
		loop("mao_zi", "4296_32"),
		loop("nv2", "4296_32"),
		say(26, 28),
	];
	protected loss = [sound("boom"), loop("mao_zi", "4296_33"), loop("nv2", "4296_33")];
	protected revive = [loop("mao_zi", "idle"), loop("nv2", "idle")];

	/** He waves his wand over the hat, something comes out, and goes back into it. */
	private trick(line: number, { after = [], ...more }: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `4296_${line}`, {
			effID: 27,
			begins: [start("mao_zi", `4296_${line}`)],
			reply: line + 1,
			after: [loop("mao_zi", "idle"), ...after],
			...more,
		});
	}
}
