import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { closeView, hide, loop, moveAll, moveBy, openView, say } from "../scripts/frames/shared/cues";

/** How long the bar of somebody's anger is. */
export const BAR = 160;

/** Two who live together have had enough of each other. Every proof goes onto the list of the one it speaks against. */
export class Level4040 extends ItemTableFrame {
	protected override total = 0;
	config = itemTable("", {
		wa_zi: this.his(3, { from: { figure: "boy", wears: "wa_zi" } }),
		chuang_dan: this.his(4),
		men: opens("men"),
		wc_matong: this.his(5, { appears: ["men"] }),
		you_xi_ji: this.his(6),
		re_shui: this.his(7),
		chou_zhao: this.his(8),
		kou_hong: this.his(9),
		fu_hao: this.his(10, { from: { figure: "boy", wears: "fu_hao" } }),
		kuai_di: this.hers(11),
		hua_zhuang_pin: this.hers(12),
		yi_fu: this.hers(13),
		tou_fa: this.hers(14),
		ling_shi: this.hers(15),
		kan: { ...does(openView("lu_xiang")), stays: true },
		guan: { ...does(closeView("lu_xiang")), stays: true },
		shan: { ...does(closeView("lu_xiang"), hide("kan")), speakId: 21 },
		shouji_nv: this.hers(16, { appears: ["shan"] }),
		chou_ti: opens("chou_ti"),
		kan_zhang: { ...does(openView("zhang")), appears: ["chou_ti"] },
		he_shang: { ...does(closeView("zhang"), hide("kan_zhang")), speakId: 22 },
		zhang_ben: this.hers(17, { appears: ["he_shang"] }),
		shouji_nan: this.hers(18),
	});
	/** Nobody lets himself be blamed for what the other one has done. */
	override readonly refusals = { boyList: 23, boy: 23, girlList: 24, girl: 24 };
	protected override intro = [say(1), say(2)];
	protected override closing = [
		loop("girl", "4040_19"),
		say(19),
		moveAll(0.6, { girl: { x: -150, y: -390, scale: 1.2 }, boy: { x: 160, y: -390, scale: 1.2 } }),
		loop("boy", "4040_20"),
		say(20),
		loop("girl", "4040_26"),
		loop("boy", "4040_shy"),
		say(26),
	];

	private his(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("boy", "girl", line, more);
	}

	private hers(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("girl", "boy", line, more);
	}

	/** What speaks against him goes onto his list, and the other one has an eighth of his anger less. */
	private blames(who: string, other: string, line: number, more: Partial<ItemTableEntry>): ItemTableEntry {
		return right(line, undefined, {
			slots: `${who}List`,
			before: [
				loop(who, "4040_shy"),
				loop(other, "speak"),
				moveBy(`${other}Bar`, 0.3, { x: -BAR / 16, scaleX: -1 / 8 }),
			],
			after: [loop(who, "idle"), loop(other, "idle")],
			...more,
		});
	}
}
