import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	dress,
	either,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	start,
	wear,
} from "../scripts/frames/shared/cues";

/** A ghost crawls out of the television, and meets somebody who is bored. */
export class Level4081 extends ItemTableFrame {
	config = itemTable("you_ling", {
		ranfa: this.does(5, "4081_2", {
			before: [
				either(() => this.given.has("scissors"), [], [hide("coil"), show("pink coil")]),
				this.hairAfter("scissors", "dyed"),
			],
		}),
		garlic: this.does(11, "4081_3", { effID: 1002 }),
		yaokongqi: this.does(12, "4081_4", { waits: false }),
		comb: this.does(13, "4081_5"),
		lotion: this.does(6, "4081_6"),
		television: this.does(14, "4081_7"),
		dian_shan: this.does(15, "4081_8", {
			effID: 1004,
			before: [meanwhile(moveBy("blades", 5, { angle: -2880 }))],
		}),
		scissors: this.does(7, "4081_9", {
			before: [
				either(
					() => this.given.has("ranfa"),
					[hide("pink coil"), show("pink heap")],
					[hide("coil"), show("heap")],
				),
				this.hairAfter("ranfa", "short"),
			],
		}),
		heels: this.does(16, "4081_10", { skin: "heels" }),
		phone: this.does(8, "4081_11"),
	});
	protected override introWaits = false;
	protected override intro = [wear("you_ling", "toufa"), say(1), say(2), say(3), say(4)];
	protected override closing = [
		hide(landingOf("television"), "heap", "pink heap"),
		moveTo("nv", 0.4, { x: -178 }),
		dress("you_ling", "meinv"),
		loop("you_ling", "4081_12"),
		say(9),
		loop("nv", "4081_12"),
		say(10),
	];

	/** Dyed, short, or both: whatever has been done to it before stays. */
	private hairAfter(other: string, look: string) {
		return either(() => this.given.has(other), [wear("you_ling", "both")], [wear("you_ling", look)]);
	}

	/** Short hair shows who is in the photograph. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		return row === "phone" && this.given.has("scissors") ? { ...entry, speakId: 19 } : entry;
	}

	/** She plays her a prank, and keeps the tool until the next one. */
	private does(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, `${motion}_1`, { begins: [start("nv", motion, `${motion} done`)], ...more });
	}
}
