import { type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { lookAt, loop, moveTo, now, say, show } from "../scripts/frames/shared/cues";

/** Where the first rung is, and how far the next. */
const FOOT = -340;
const STEP = 50;
/** So many rungs up, the rails end below his hands. */
const HOLDS = 8;

/** A ladder without rungs: ten long things take their places, and a boy climbs up to see what he is looking at. */
export class Level4038 extends MapStepFrame {
	protected introWaits = false;
	config = itemTable("ti_zi", {
		pencil: this.rung("pencil", 2),
		guitar: this.rung("guitar", 3, { appears: ["men"] }),
		baguette: this.rung("baguette", 4),
		umbrella: this.rung("umbrella", 5),
		flute: this.rung("flute", 6),
		broom: this.rung("broom", 10),
		crutch: this.rung("crutch", 11, { appears: ["la_ji_tong"] }),
		she: this.rung("she", 7),
		carrot: this.rung("carrot", 12),
		skateboard: this.rung("skateboard", 13),
		men: opens("men"),
		la_ji_tong: opens("la_ji_tong"),
	});
	protected closing = [
		lookAt("nv"),
		say(8),
		show("padPop"),
		loop("nv", "stares"),
		say(9),
		loop("nv", "laughs"),
		say(14),
	];

	private rung(key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const climbs = now(() => {
			const y = FOOT + this.count * STEP;
			return [
				moveTo(`rung ${key}`, 0, { y }),
				show(`rung ${key}`),
				loop("nv", "climb"),
				// The higher he is, the farther away.
				moveTo("nv", 0.5, { y, scale: 1.6 - 0.05 * this.count }),
				loop("nv", this.count < HOLDS ? "idle" : "balances"),
			];
		});
		return right(line, undefined, { before: [climbs], ...more });
	}
}
