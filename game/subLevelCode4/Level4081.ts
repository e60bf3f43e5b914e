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

/** Lines for what is given once something else has been. */
const LATER: Readonly<Record<string, readonly [done: string, line: number]>> = {
	ruler: ["scissors", 17],
	bread: ["ribbon", 18],
	phone: ["ribbon", 19],
};

/** A ghost with hair down to the floor comes to the hairdresser. */
export class Level4081 extends ItemTableFrame {
	protected introWaits = false;
	config = itemTable("you_ling", {
		paintbrush: this.does(5, "4081_2"),
		ruler: this.does(11, "4081_3", { effID: 1002 }),
		television: this.does(12, "4081_4"),
		comb: this.does(13, "4081_5"),
		lotion: this.does(6, "4081_6"),
		bread: this.does(14, "4081_7"),
		dian_shan: this.does(15, "4081_8", {
			effID: 1004,
			before: [meanwhile(moveBy("blades", 5, { angle: -2880 }))],
		}),
		scissors: this.does(7, "4081_9", {
			before: [
				hide("coil"),
				show("heap"),
				either(() => this.given.has("ribbon"), [wear("you_ling", "both")], [wear("you_ling", "short")]),
			],
		}),
		ribbon: this.does(16, "4081_10", {
			before: [
				either(() => this.given.has("scissors"), [wear("you_ling", "both")], [wear("you_ling", "parted")]),
			],
		}),
		phone: this.does(8, "4081_11"),
	});
	protected intro = [wear("you_ling", "toufa"), say(1), say(2), say(3)];
	protected closing = [
		hide(landingOf("television")),
		moveTo("nv", 0.4, { x: -178 }),
		dress("you_ling", "meinv"),
		show("reflection"),
		loop("you_ling", "4081_12"),
		say(9),
		loop("nv", "4081_12"),
		say(10),
	];

	/** Without her hair before her face, or with less of it, she says something else. */
	getAnswerId(row: string): ItemTableEntry | undefined {
		const [done, speakId] = LATER[row] ?? [];
		const entry = super.getAnswerId(row);
		return done && this.given.has(done) ? { ...entry, speakId } : entry;
	}

	/** The hairdresser does it, and keeps the tool until the next one. */
	private does(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, `${motion}_1`, { begins: [start("nv", motion, `${motion} done`)], ...more });
	}
}
