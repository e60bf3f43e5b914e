import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveBy,
	now,
	once,
	say,
	show,
	sound,
	together,
	turn,
} from "../scripts/frames/shared/cues";

const ASIDE = 150;

/** A dragon has eaten the hottest dish in town, and can't stop breathing fire. */
export class Level4290 extends ItemTableFrame {
	protected progress = "huo";
	/** The pot boils less with ice in it, and with rice. */
	private readonly simmer = now(() => {
		const calmed = ["bin>guo", "rice"].filter((thing) => this.given.has(thing)).length;
		return [loop("guo", calmed ? `idle${calmed}` : "idle")];
	});
	readonly refusals = { nv: 23, "bin>nan": 24 };
	config = itemTable("nan", {
		kele: right(11, "4290_2"),
		loushao: right(12, "4290_3", { effID: 8, before: [hide("chillies")] }),
		// There are two pieces, one for him and one for the pot.
		"bin>nan": right(13, "4290_4", { stays: true }),
		"bin>guo": right(14, "4290_5", { stays: true, spineName: "nan", before: [this.simmer] }),
		extinguisher: right(15, "4290_6", { spineName: "nv" }),
		wind: right(16, "4290_7", { before: [turn("chuang")] }),
		niunai: right(17, "4290_8"),
		rice: right(18, "4290_9", { before: [this.simmer] }),
		bathtub: right(19, "4290_10"),
		hua: right(3, "4290_11"),
		rainCloud: right(20, "4290_12"),
		xigua: right(21, "4290_13"),
		pepper: losing(5, "4290_15", { warns: 25 }),
	});
	protected closing = [
		loop("nan", "4290_14"),
		say(4),
		hide("guo", "chillies"),
		show("closed"),
		say(22),
		once("nv", "4290_14"),
	];
	/** The pot makes room for her. */
	protected loss = [
		hide("huo"),
		show("blaze"),
		sound("fire"),
		together([moveBy("guo", 0.3, { x: ASIDE })], [moveBy("chillies", 0.3, { x: ASIDE })]),
		once("nv", "4290_14"),
	];
	protected revive = [
		hide("blaze"),
		together([moveBy("guo", 0.3, { x: -ASIDE })], [moveBy("chillies", 0.3, { x: -ASIDE })]),
		show("huo"),
		loop("nv", "idle"),
		now(() => [loop("huo", this.count ? `idle${this.count}` : "idle")]),
	];
}
