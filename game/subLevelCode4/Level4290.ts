import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { loop, moveBy, now, once, say, sound } from "../scripts/frames/shared/cues";

/** A dragon has eaten the hottest dish in town, and can't stop breathing fire. */
export class Level4290 extends ItemTableFrame {
	protected introWaits = false;
	protected progress = "huo";
	config = itemTable("nan", {
		kele: right(11, "4290_2"),
		loushao: right(12, "4290_3", { effID: 8 }),
		"bin>nan": this.ice(13, 4),
		"bin>nv": this.ice(14, 5),
		extinguisher: right(15, "4290_6", { spineName: "nv" }),
		wind: right(16, "4290_7"),
		niunai: right(17, "4290_8"),
		rice: right(18, "4290_9"),
		bathtub: right(19, "4290_10"),
		hua: right(3, "4290_11"),
		rainCloud: right(20, "4290_12"),
		xigua: right(21, "4290_13"),
		pepper: losing(5, "4290_15"),
	});
	protected closing = [
		loop("nan", "4290_14"),
		say(4),
		moveBy("nv", 0.3, { x: 165 }),
		loop("nv", "4290_14"),
		say(22),
	];
	protected loss = [loop("huo", "idle"), sound("fire"), moveBy("nv", 0.2, { x: 45 }), once("nv", "4290_14")];
	protected revive = [
		loop("nv", "idle"),
		now(() => [loop("huo", this.count ? `idle${this.count}` : "idle")]),
	];

	/** There are two pieces, one for each of them. */
	private ice(line: number, number: number): ItemTableEntry {
		return right(line, `4290_${number}`, { stays: true });
	}
}
