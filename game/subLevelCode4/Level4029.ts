import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hear, hide, lookAt, loop, say, wear } from "../scripts/frames/shared/cues";

/** Whoever gets a baby keeps it. */
const minds = (line: number, more: ItemTableEntry = {}) => right(line, "idle2", more);

/** Those whose baby wakes up again at the end, beside the mother and the one in the photograph. */
const CARRIERS = ["gou", "cat", "yi_jia", "yu_gang", "baba", "mu_ma", "baomu", "nainai", "nainai2"];

/** Twelve babies are awake, and the whole family has gone into hiding. */
export class Level4029 extends MapStepFrame {
	protected override keeps = true;
	protected override introWaits = false;
	config = itemTable("", {
		mama: minds(2),
		gou: minds(3, { waits: true }),
		cat: minds(12),
		yi_jia: minds(13),
		yu_gang: minds(14),
		photo: right(4, "idle3", { needs: ["bi"], notYet: 15 }),
		baba: minds(5, { appears: ["men"] }),
		"mama 2": right(6, "idle3", { spineName: "mama", skin: "second" }),
		mu_ma: minds(16),
		baomu: minds(7, { appears: ["chuang_lian"] }),
		nainai: minds(8, { appears: ["gui_zi"] }),
		nainai2: minds(9, { begins: [hide("hideout")] }),
		bi: { ...does(loop("photo", "idle2")), speakId: 17 },
		men: does(hear(18), loop("men", "idle2")),
		chuang_lian: does(hear(19), hide("chuang_lian")),
		gui_zi: does(hear(18), loop("gui_zi", "idle2")),
	});
	override readonly refusals = { ">yu_gang": 23 };
	/** Nobody sees by himself that she has room for a second one. */
	protected override readonly asksFor = { "mama 2": 22 };
	protected override closing = [
		lookAt("mama"),
		say(10),
		hear(20),
		loop("photo", "rings"),
		loop("mama", "starts"),
		wear("mama", "wakes"),
		...CARRIERS.map((one) => loop(one, "idle3")),
		say(11, 21),
	];
}
