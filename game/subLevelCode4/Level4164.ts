import { hear, lookAt, loop, moveTo, say, show, wait } from "../scripts/frames/cues";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/itemTable";
import { TokenTrayFrame } from "../scripts/frames/TokenTrayFrame";

/** An arrow turns a thing into the best of its kind. */
const better = (line: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, ["turns", "idle2"], more);

/** A tenant has found thirteen arrows, and each makes something of his shabby bathroom far too good. */
export class Level4164 extends TokenTrayFrame {
	protected total = 13;
	protected introWaits = false;
	config = itemTable("", {
		toilet: better(2),
		soap: better(3),
		duck: better(4),
		shower: better(5),
		rat: better(6, { appears: ["curtain"] }),
		mirror: better(7),
		towel: better(8),
		tub: better(9),
		window: better(10),
		slippers: better(11),
		bulb: better(12),
		plant: better(13),
		man: right(14, "delighted", { spineName: "man", skin: "hair", rest: "idle2" }),
		curtain: does(moveTo("curtain", 0.4, { scaleX: 0.25 })),
	});
	protected closing = [
		lookAt("man"),
		hear(17),
		show("landlord"),
		loop("landlord", "speaks"),
		say(15),
		loop("man", "faints"),
		say(16),
		wait(1),
	];
}
