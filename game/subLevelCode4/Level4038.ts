import { type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, moveTo, now, offGround, say, show, turn } from "../scripts/frames/shared/cues";

/** Where the first rung is, and how far the next. */
const FOOT = -340;
const STEP = 50;
/** So many rungs up, the rails end below her hands. */
const HOLDS = 8;

/** A ladder without rungs: ten long things take their places, and a girl climbs up to see what a man is looking at. */
export class Level4038 extends MapStepFrame {
	protected override introWaits = false;
	config = itemTable("ti_zi", {
		liang_yi_gan: this.rung("liang_yi_gan", 2),
		bian_zi: this.rung("bian_zi", 3, { appears: ["la_ji_tong"] }),
		bang_qiu_gun: this.rung("bang_qiu_gun", 4),
		lu_deng: this.rung("lu_deng", 5),
		guan_zi: this.rung("guan_zi", 6),
		gun_zi: this.rung("gun_zi", 10),
		tuo_ba: this.rung("tuo_ba", 11, { appears: ["men"] }),
		she: this.rung("she", 7),
		zhao_pai: this.rung("zhao_pai", 12),
		men_pai: this.rung("men_pai", 13),
		men: opens("men"),
		la_ji_tong: opens("la_ji_tong"),
	});
	protected override closing = [
		lookAt("nv"),
		say(8),
		turn("jing_zi"),
		hide("lan_zi"),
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
				offGround("nv"),
				loop("nv", "climb"),
				// The higher she is, the farther away.
				moveTo("nv", 0.5, { y, scale: 1.6 - 0.05 * this.count }),
				loop("nv", this.count < HOLDS ? "idle" : "balances"),
			];
		});
		return right(line, undefined, { before: [climbs], ...more });
	}
}
