import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, say, start, turn } from "../scripts/frames/shared/cues";

/** Something that is no good for her, and gets its better counterpart. */
const swaps = (thing: string, line: number, more: ItemTableEntry = {}) =>
	right(line, undefined, { ...more, before: [turn(thing)] });

/** A home is made ready for a mother-to-be: ten things get their better counterpart. */
export class Level4066 extends ItemTableFrame {
	protected waits = false;
	config = itemTable("", {
		xiezi: swaps("heels", 2),
		broom: swaps("peel", 3),
		cucumber: swaps("lipstick", 4),
		niunai: swaps("tea", 5),
		fan: right(6, undefined, { spineName: "xiaomei", skin: "fan", before: [hide("sweat")] }),
		cart: swaps("bag", 7, { spineName: "xiaomei", rest: "relieved" }),
		pot: right(8, "proud", { spineName: "popo", rest: "proud" }),
		apple: swaps("ice", 9),
		socks: right(10, undefined, { before: [hide("sharp")] }),
		noSmoking: right(11, "adores", { spineName: "noSmoking", rest: "adores", before: [hide("smoke")] }),
	});
	protected closing = [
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
