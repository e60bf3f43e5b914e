import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { dress, hear, once, say, start, wait } from "../scripts/frames/shared/cues";

/** What is quiet now, by its number; the mother talks in her sleep. */
const quiet = (id: number, effID?: number, more: ItemTableEntry = {}) =>
	right(20 + id, `4219_${id + 1}`, { effID, ...more });

/** A mother sleeps at last, and her child keeps everything quiet that would wake her. */
export class Level4219 extends ItemTableFrame {
	protected total = 10;
	protected introWaits = false;
	readonly refusals = { ma_ma: 5 };
	config = itemTable("ma_ma", {
		jianjiaoji: quiet(1, 8),
		shouji: quiet(2, 9),
		tanzi: quiet(3, undefined, { begins: [dress("ma_ma", "tan_zi")] }),
		suliaojiazi: quiet(4, 16),
		milagao: quiet(5, 10),
		jimaodanzi: quiet(6),
		chuanglian: quiet(7, undefined, { begins: [start("chuang_hu", "idle2")] }),
		dianshigui: quiet(8, 11),
		hua: quiet(9, 12),
		dianshi: quiet(10, 14, { begins: [start("dian_shi", "idle2")] }),
		zhongluo: losing(3, "4219_13", { effID: 13 }),
		naozhong: losing(4, "4219_14", { effID: 15 }),
	});
	protected closing = [once("ma_ma", "4219_12"), say(2), wait(1.5)];
	protected loss = [hear(17), wait(1.2)];
	protected revive = [];
}
