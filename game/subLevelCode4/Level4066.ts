import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { hide, loop, moveAll, say, show, start, turn } from "../scripts/frames/shared/cues";

/** Something that is no good for her, and gets its better counterpart. */
const swaps = (thing: string, line: number, more: ItemTableEntry = {}) =>
	right(line, undefined, { ...more, before: [turn(thing)] });

/** A home is made ready for a mother-to-be: ten things get their better counterpart. */
export class Level4066 extends ItemTableFrame {
	protected override waits = false;
	config = itemTable("", {
		xiezi: swaps("heels", 2),
		broom: swaps("peel", 3),
		cucumber: swaps("lipstick", 4),
		fresh: swaps("niunai", 5),
		fan: right(6, undefined, {
			spineName: "xiaomei",
			skin: "fan",
			rest: "relieved",
			before: [hide("sweat", "sun")],
		}),
		cart: swaps("bag", 7),
		// What is neither hot nor cold, or is warm: either will do for the chilli, and for the ice cream.
		pot: right(8, "proud", { spineName: "popo", rest: "proud", answerId: 7, either: true }),
		apple: swaps("ice", 9, { answerId: 8, either: true }),
		"pot>ice": right(15, undefined, {
			answerId: 8,
			either: true,
			before: [hide("ice"), show("soup")],
		}),
		"apple>popo": right(16, "proud of an apple", { rest: "proud of an apple", answerId: 7, either: true }),
		socks: right(10, undefined, { answerId: 9, before: [hide("sharp")] }),
		noSmoking: right(11, "adores", {
			answerId: 10,
			spineName: "noSmoking",
			rest: "adores",
			before: [hide("smoke")],
		}),
	});
	override readonly refusals = {
		"fan>smoke": 17,
		"fan>noSmoking": 17,
		"socks>xiaomei": 18,
		"socks>heels": 18,
	};
	/** Given to her, the one takes the place that the other has left. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		if (nameOf(target) !== "xiaomei") return entry;
		const other = row === "pot" ? "pot>ice" : row === "apple" ? "apple>popo" : "";
		return other && this.isFound(entry?.answerId ?? 0) ? this.config[other] : entry;
	}

	protected override closing = [
		// Those at the sides come to her, and all fill the picture.
		moveAll(0.4, { noSmoking: { x: 196 }, popo: { x: -250 } }),
		say(12),
		loop("xiaomei", "relieved"),
		say(13),
		start("noSmoking", "startled"),
		start("popo", "startled"),
		start("guimi", "startled"),
		say(14),
	];
}
