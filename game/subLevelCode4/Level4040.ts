import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { closeView, hide, loop, moveAll, openView, say, sound, wait } from "../scripts/frames/shared/cues";

/** Cat and dog share a flat and have had enough of each other. Every proof goes onto the list of the one it speaks against. */
export class Level4040 extends ItemTableFrame {
	protected total = 0;
	config = itemTable("", {
		wa_zi: this.dogs(3, { from: { figure: "boy", wears: "wa_zi" } }),
		chuang_dan: this.dogs(4),
		men: opens("men"),
		wc_matong: this.dogs(5, { appears: ["men"] }),
		you_xi_ji: this.dogs(6),
		re_shui: this.dogs(7),
		chou_zhao: this.dogs(8),
		kou_hong: this.dogs(9),
		fu_hao: this.dogs(10),
		kuai_di: this.cats(11),
		hua_zhuang_pin: this.cats(12),
		yi_fu: this.cats(13),
		tou_fa: this.cats(14),
		ling_shi: this.cats(15),
		kan: { ...does(openView("lu_xiang")), stays: true },
		shan: { ...does(closeView("lu_xiang"), hide("kan")), speakId: 21 },
		shouji_nv: this.cats(16, { appears: ["shan"] }),
		chou_ti: opens("chou_ti"),
		kan_zhang: { ...does(openView("zhang")), appears: ["chou_ti"] },
		he_shang: { ...does(closeView("zhang"), hide("kan_zhang")), speakId: 22 },
		zhang_ben: this.cats(17, { appears: ["he_shang"] }),
		shouji_nan: this.cats(18),
	});
	/** Nobody lets himself be blamed for what the other one has done. */
	readonly refusals = { boyList: 23, boy: 23, girlList: 24, girl: 24 };
	protected intro = [say(1), say(2)];
	protected closing = [
		loop("girl", "4040_19"),
		say(19),
		moveAll(0.6, { girl: { x: -184, y: -390, scale: 1.25 }, boy: { x: 190, y: -390, scale: 1.25 } }),
		loop("boy", "4040_20"),
		say(20),
		loop("girl", "4040_19"),
		loop("boy", "4040_19"),
		wait(1.6),
		sound("bell"),
		loop("boy", "4040_25"),
		say(25),
		loop("girl", "4040_26"),
		say(26),
	];

	private dogs(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("boy", "girl", line, more);
	}

	private cats(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("girl", "boy", line, more);
	}

	/** What speaks against him goes onto his list, and the other one is pleased. */
	private blames(who: string, other: string, line: number, more: Partial<ItemTableEntry>): ItemTableEntry {
		return right(line, undefined, {
			slots: `${who}List`,
			before: [loop(who, "4040_shy"), loop(other, "speak")],
			after: [loop(who, "idle"), loop(other, "idle")],
			...more,
		});
	}
}
