import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, show, wear } from "../scripts/frames/shared/cues";

/** A robot has its first day in the office, and nobody is to notice what it is. */
export class Level4295 extends ItemTableFrame {
	protected introWaits = false;
	readonly refusals = { nainai: 17 };
	config = itemTable("nv", {
		badge: right(1, "4295_1"),
		mojing: right(2, "4295_2", { skin: "glasses" }),
		necktie: right(3, "4295_3", { skin: "tie" }),
		lian: right(4, "4295_4", { appears: ["mojing"], skin: "smile" }),
		mama: right(5, "4295_5"),
		xie: right(6, "4295_6", { skin: "shoes", before: [hide("lunzi"), show("shoes")] }),
		briefcase: right(7, "4295_7", { before: [hide("cable")] }),
		wuzi: right(8, "4295_8"),
		// Yawning is catching.
		yawningFace: right(9, "4295_9", { before: [loop("nainai", "yawns")], after: [loop("nainai", "idle")] }),
		hotDrink: right(10, "4295_10"),
		oilDrum: right(11, "4295_11"),
		hourglass: right(12, "4295_12"),
	});
	protected intro = [say(13), say(14)];
	protected closing = [
		loop("nainai", "4295_13"),
		say(15),
		show("cable2"),
		wear("nainai", "charging"),
		wear("nv", "stunned"),
		loop("nv", "4295_13"),
		say(16),
	];
}
