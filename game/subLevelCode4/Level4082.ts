import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, moveTo, offGround, say, show, wait } from "../scripts/frames/shared/cues";

/** So many things are as high as the honey. */
const STEPS = 8;

/** A bear climbs to the honey on whatever he can get. The bees are at home. */
export class Level4082 extends ItemTableFrame {
	protected waits = false;
	readonly slots = "tizi";
	config = itemTable("nan", {
		shu: this.step(4),
		xigua: this.step(10),
		yizi: this.step(11),
		wugui: this.step(12),
		shitou: this.step(13),
		lunzi: this.step(14),
		xiangzi: this.step(15),
		maozi: right(5, "idle2", { skin: "maozi", rest: "veiled" }),
		bed: this.step(16),
		ciwei: losing(7, "4082_7", { warns: 18, effID: 1001, begins: [moveBy("nan", 0.5, { y: 41 })] }),
	});
	protected intro = [say(1), say(2)];
	protected closing = [
		hide("guanzi"),
		loop("nan", "4082_16"),
		say(9),
		moveTo("feng", 0.5, { x: 236, y: 270 }),
		loop("feng", "4082_16"),
		say(17),
		loop("nan", "4082_17"),
	];
	protected loss = [moveTo("nan", 0.5, { y: -280 }), loop("nan", "4082_15")];

	/** The last one brings him up to the bees, who spare nobody without a hat. */
	private step(line: number): ItemTableEntry {
		const climbs = moveBy("nan", 0.5, { y: 41 });
		return right(line, "climbs", {
			before: [offGround("nan"), show("shade"), climbs],
			safeWhile: () => this.given.has("maozi") || this.count < STEPS - 1,
			early: [climbs, loop("feng", "4082_14"), say(8), wait(0.6)],
		});
	}
}
