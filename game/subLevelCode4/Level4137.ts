import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cue, hide, loop, moveTo, run, say, show } from "../scripts/frames/shared/cues";

const WITNESSES = ["xianrenzhang", "dazuihua", "wandou", "huo", "bing", "lijiao"];

/** A monster was in the garden at night. Six plants have seen it, and it is put together from what they tell. */
export class Level4137 extends ItemTableFrame {
	protected override waits = false;
	protected override intro = [
		moveTo("daifu", 0.5, { x: -50 }),
		say(1),
		moveTo("daifu", 0.5, { x: 600 }),
		hide("daifu"),
	];
	config = itemTable("", {
		xianrenzhang: this.witness("xianrenzhang", 2, 3),
		dazuihua: this.witness("dazuihua", 4, 5),
		wandou: this.witness("wandou", 6, 7),
		huo: this.witness("huo", 8, 9),
		bing: this.witness("bing", 10, 11),
		lijiao: this.witness("lijiao", 12, 13),
		// The smallest lie over the others.
		xrz: this.part("xrz"),
		lj: this.part("lj"),
		dzh: this.part("dzh"),
		wdh: this.part("wdh"),
		wdb: this.part("wdb"),
	});
	/** When all have told, somebody comes who wants to help. */
	protected override follows = [
		following(
			WITNESSES.length,
			moveTo("xiongshou", 0, { opacity: 0 }),
			show("xiongshou", "hetiguai"),
			moveTo("xiongshou", 0.25, { opacity: 255 }),
			// What it wears, too, is seen from now on.
			run(() => this.happened("told")),
			say(14),
		),
	];
	protected override closing = [
		show("daifu"),
		moveTo("daifu", 0.5, { x: -140 }),
		loop("daifu", "4137_1"),
		say(17),
		loop("xiongshou", "4137_2"),
		...WITNESSES.map((name): Cue => loop(name, "points")),
		say(18),
	];

	/** What a witness has said is pinned to the board on a note. */
	private witness(name: string, ...lines: readonly number[]): ItemTableEntry {
		// Its mouth was large already.
		const grows = name === "dazuihua" ? [moveTo(name, 0.3, { scale: 1.25 })] : [];
		return right(lines, undefined, { before: [show(`note ${name}`)], after: grows });
	}

	/** A part of the monster: it is whole with the fifth one. */
	private part(name: string): ItemTableEntry {
		return right(undefined, undefined, {
			answerId: WITNESSES.length + 1,
			appears: ["told"],
			before: [show(`${name} there`)],
		});
	}
}
