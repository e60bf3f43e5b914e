import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cue, loop, now, say, show } from "../scripts/frames/shared/cues";

const WITNESSES = ["xianrenzhang", "dazuihua", "wandou", "huo", "bing", "lijiao"];

/** Somebody eats up the vegetable garden at night. Six plants have seen him, and a picture is made of what they tell. */
export class Level4137 extends ItemTableFrame {
	protected waits = false;
	config = itemTable("", {
		xianrenzhang: this.witness("xianrenzhang", 2, 3),
		dazuihua: this.witness("dazuihua", 4, 5),
		wandou: this.witness("wandou", 6, 7),
		huo: this.witness("huo", 8, 9),
		bing: this.witness("bing", 10, 11),
		lijiao: this.witness("lijiao", 12, 13),
		wdh: this.part("wdh"),
		xrz: this.part("xrz"),
		wdb: this.part("wdb"),
		dzh: this.part("dzh"),
		lj: this.part("lj"),
	});
	protected follows = [following(6, loop("daifu", "idle"), say(14))];
	protected closing = [
		loop("daifu", "4137_1"),
		say(17),
		loop("xiongshou", "4137_2"),
		...WITNESSES.map((name): Cue => loop(name, "points")),
		say(18),
	];

	/** What a witness has said is pinned to the board on a note. */
	private witness(name: string, ...lines: readonly number[]): ItemTableEntry {
		return right(lines, undefined, {
			before: [
				show(`note ${name}`),
				// The pieces come with the last note, and the board is ready for them.
				now(() => (this.count === WITNESSES.length ? [show("hetiguai")] : [])),
			],
		});
	}

	/** A part of the picture: it is whole with the fifth one. */
	private part(name: string): ItemTableEntry {
		return right(undefined, undefined, { answerId: 7, appears: 6, before: [show(`${name} there`)] });
	}
}
