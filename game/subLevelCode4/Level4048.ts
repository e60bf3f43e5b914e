import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, once, say, show, sound, unseen, wait } from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

const MEN = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Eight handsome men show a girl their backs. Each turns round for a gift, one after the other. */
export class Level4048 extends ItemTableFrame {
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		ling_dai: this.turns(1),
		er_ji: this.turns(2),
		shui_jing: this.turns(3),
		dan_gao: { ...does(say(20)), spineName: "boy_4", needs: 3, notYet: 54, skin: "dan_gao" },
		ti_xu_dao: {
			...does(say(21)),
			spineName: "boy_4",
			needs: ["dan_gao"],
			notYet: 34,
			skin: "ti_xu_dao",
			from: { figure: "boy_7", wears: "ti_xu_dao" },
		},
		yi_fu: this.turns(4, {
			needs: ["dan_gao", "ti_xu_dao"],
			notYet: [34, 20],
			from: { figure: "boy_5", wears: "yi_fu" },
		}),
		dan_bai_fen: this.turns(5),
		yaoshi_1: { ...does(hide("nai_you")), spineName: "nai_you" },
		yaoshi_2: this.turns(6, { appears: ["yaoshi_1"] }),
		"qian>girl": does(loop("girl", "pays"), say(22), loop("girl", "bare")),
		...Object.fromEntries(MEN.map((man) => [`qian>boy_${man}`, this.refuses(man)])),
		jin_lian_2: this.turns(7, {
			appears: ["qian>girl"],
			from: { figure: "girl", wears: "jin_lian_2" },
		}),
		bang_bang_tang: this.turns(8),
	});
	override readonly refusals = {
		">girl": 24,
		"yaoshi_1>boy_6": 25,
		...Object.fromEntries(MEN.map((man) => [`boy_${man}`, 30 + man])),
	};
	protected override closing = [
		loop("girl", "smiles"),
		say(13),
		sound("4048_camera"),
		unseen(loop("girl", "blinks"), show("xiangkuang")),
		wait(1.6),
		hide("xiangkuang"),
		loop("girl", "looks"),
		say(14),
		...MEN.map((man) => loop(`boy_${man}`, "idle")),
		say(15),
	];

	/** A man gets what he lacks and turns round. */
	private turns(man: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const spineName = `boy_${man}`;
		return right(2 + man, undefined, {
			answerId: man,
			spineName,
			needs: man - 1,
			notYet: man > 1 ? 50 + man : undefined,
			skin: "gift",
			...more,
			before: [once(spineName, "turns"), loop(spineName, "idle2")],
		});
	}

	/** None of them can be bought. */
	private refuses(man: number): ItemTableEntry {
		return { ...does(say(40 + man)), stays: true };
	}

	/** Whoever has turned round lacks nothing any more. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const why = super.whyNot(key, target);
		const hasTurned = MEN.some((man) => target?.name === `boy_${man}` && this.isFound(man));
		return hasTurned ? { ...why, reason: "done", lines: [] } : why;
	}

	/** Once she has sold her necklace it can be taken off. */
	protected override idleOf(figure: string): string {
		return figure === "girl" && this.given.has("qian>girl") ? "bare" : super.idleOf(figure);
	}
}
