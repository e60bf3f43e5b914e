import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveTo,
	say,
	show,
	sound,
	start,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A cook and a magician have taken each other's box, and both must begin at once. */
export class Level4070 extends ItemTableFrame {
	protected waits = false;
	protected intro = [
		hide("Touch"),
		say(25, 26),
		unseen(hide("cases"), show("Touch"), moveTo("nan", 0, { x: -196 }), moveTo("nv", 0, { x: 188 })),
		say(1),
	];
	config = itemTable("", {
		...this.belongs("guo", "nan", 2),
		...this.belongs("mobang", "nv", 4),
		...this.belongs("jidan", "nan", 6),
		...this.belongs("pukepai", "nv", 8),
		...this.belongs("yang", "nan", 10),
		...this.belongs("gezi", "nv", 12),
		...this.belongs("yan", "nan", 14),
		...this.belongs("shoutao", "nv", 16),
		...this.belongs("mao", "nan", 18),
		"tuzi>nv": right(21, "4070_tuzi", {
			warns: 29,
			safeAfter: 9,
			early: [wear("nv", "early"), say(23), wait(0.6)],
			skin: "tuzi",
		}),
		"tuzi>nan": losing(20, "4070_lose", { warns: 31, after: [loop("nv", "4070_gone"), say(28)] }),
	});
	protected closing = [
		// Packed for the way home, and as alike as ever.
		moveTo("xiangzi", 0, { y: 30, scale: 1.3 }),
		show("xiangzi"),
		wear("nan", "dish"),
		loop("nan", "4070_win"),
		loop("nv", "4070_win"),
		say(22),
		sound("whoosh"),
		wear("nan", "nothing"),
		start("nan", "4070_gone"),
		say(24, 27),
	];

	/** A thing that is right for one of them; the other one gives it back. */
	private belongs(thing: string, owner: "nan" | "nv", line: number): Record<string, ItemTableEntry> {
		const other = owner === "nan" ? "nv" : "nan";
		return {
			[`${thing}>${owner}`]: right(line, `4070_${thing}`, { skin: thing }),
			[`${thing}>${other}`]: { answerId: 0, speakId: line + 1, spineAnim: "4070_no", stays: true },
		};
	}
}
