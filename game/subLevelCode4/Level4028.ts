import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { front, hear, hide, lookAt, loop, moveTo, say, wear } from "../scripts/frames/shared/cues";

/** Whoever gets a baby has his hands full from then on. */
const minds = (line: number, more: ItemTableEntry = {}) => right(line, "idle2", more);
/** It sits before the pouch until then. */
const BEFORE_POUCH = { begins: [hide("pa1", "holds1")] };

/** Fourteen babies for a family that would rather be busy: somebody, or something, must take each of them. */
export class Level4028 extends MapStepFrame {
	protected override keeps = true;
	protected override introWaits = false;
	config = itemTable("", {
		baba: minds(2, { appears: ["men"] }),
		tv_nv: minds(3, { appears: ["tv"] }),
		dog: minds(11),
		mu_ma: minds(12),
		ge_ge: minds(4),
		ye_ye: right(5, "idle2", { spineName: "ye_ye", begins: [hide("pa4", "holds4")] }),
		nai_nai: minds(6),
		nai_nai_2: right(7, "idle3", { spineName: "nai_nai", needs: ["nai_nai"] }),
		yu_gang: minds(13),
		zzw: minds(14),
		cat: minds(15),
		popo: minds(8, { appears: ["chuizi"] }),
		daishu: minds(16, { appears: ["chuang_hu"], ...BEFORE_POUCH }),
		ma_ma: right(9, "idle2", { spineName: "ma_ma", begins: [hide("pa1", "holds1", "pa2", "holds2")] }),
		men: does(hear(17), loop("men", "idle2")),
		tv: does(hide("tv")),
		chuang_hu: does(hear(18), hide("chuang_hu")),
		chuizi: does(hear(19), hide("liefeng")),
	});
	protected override readonly spends = {
		arm: ["nai_nai", "nai_nai_2"],
		// Whoever carries one already takes another.
		pa4: ["ye_ye"],
		pa1: ["ma_ma"],
		pa2: ["ma_ma"],
	};
	override readonly refusals = { liefeng: 23, ceiling: 24 };
	protected override closing = [
		lookAt("ye_ye"),
		say(10),
		wear("ye_ye", "baby"),
		loop("ye_ye", "idle3"),
		// He is seen beside her.
		moveTo("ma_ma", 0.4, { x: -125 }),
		front("ge_ge"),
		moveTo("ge_ge", 0.4, { x: -252, y: -390 }),
		loop("ma_ma", "idle3"),
		say(21, 22),
	];
}
