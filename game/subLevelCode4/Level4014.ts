import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, loop, moveTo, run, say, show } from "../scripts/frames/shared/cues";

/** The answer of whoever bathes a baby. */
const MOTHER = 10;
/** Whoever slept on her lies on her knees when she takes another one into her arms. */
const LAP_IS_FREE = moveTo("wa5", 0.3, { x: 44, y: -190, scale: 0.86 });

/** Twelve babies at once: everybody takes one, some only when they are ready for it. Father has to read something first. */
export class Level4014 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	override readonly refusals = {
		"wa>ba_ba": 3,
		"wa>chuang": 30,
		"wa>gui_zi": 31,
		"wa>pen_li": 32,
		"pen>": 27,
		"li_hun_zheng>": 28,
		"chan_zi>": 29,
	};
	protected override readonly lacks = {
		ba_ba: [["li_hun_zheng>ba_ba", 3]],
		nai_nai: [["chan_zi>nai_nai", 16]],
		ye_ye: [["chan_zi>ye_ye", 17]],
		ma_ma: [["pen>ma_ma", 13]],
	} as const;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		ji: right(2, "idle2"),
		"li_hun_zheng>ba_ba": right(4, "idle2", { appears: ["gui_zi"], before: [run(() => this.clearWaWa2())] }),
		dai_shu: right(5, "idle2"),
		gou: right(6, "idle2"),
		dai_yu: right(7, "idle2"),
		men: right(9, "idle2", { needs: ["men_kou"], notYet: 26 }),
		nai_nai: right(10, "idle3", { needs: ["chan_zi>nai_nai"], notYet: 16 }),
		ye_ye: right(11, "idle3", { needs: ["chan_zi>ye_ye"], notYet: 17 }),
		niao: right(12, "idle2"),
		ma_ma: right(14, "idle3", {
			answerId: MOTHER,
			needs: ["pen>ma_ma"],
			notYet: 13,
			begins: [LAP_IS_FREE],
		}),
		dong: right(15, "idle2", { answerId: MOTHER + 1 }),
		gui_zi: does(loop("gui_zi", "idle2")),
		men_kou: does(hide("men_kou"), say(8)),
		chuang: does(hide("chuang"), show("dai_shu", "niao")),
		"chan_zi>ye_ye": { ...does(loop("ye_ye", "idle2"), say(18)), stays: true },
		"chan_zi>nai_nai": {
			...does(loop("nai_nai", "idle2"), say(19)),
			needs: ["chuang"],
			notYet: 22,
			stays: true,
		},
		...this.asking(25),
		// From now on the water is hers: whoever falls into it is washed.
		"pen>ma_ma": does(hide("pen_li"), show("at ma_ma"), loop("ma_ma", "idle2"), say(20)),
	});
	protected override closing = [
		say(21),
		show("more"),
		loop("ba_ba", "shocked"),
		loop("ma_ma", "shocked"),
		say(23),
	];

	/** Once he is on leave, Father has his hands full. */
	override refuse(key: string, target: Node | null): void {
		if (target?.name === "ba_ba" && this.given.has("li_hun_zheng>ba_ba")) this.answerBy(24);
		else super.refuse(key, target);
	}

	/** Father takes the two topmost at once. */
	clearWaWa2(): void {
		const left = (this.thing("wa")?.children ?? []).filter(({ active }) => active);
		for (const baby of left.slice(-2)) baby.active = false;
	}
}
