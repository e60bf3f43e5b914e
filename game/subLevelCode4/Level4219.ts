import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, once, say, show, start } from "../scripts/frames/shared/cues";

/** What is quiet now, by its number; the mother talks in her sleep. */
const quiet = (id: number, effID?: number, more: ItemTableEntry = {}) =>
	right(20 + id, `4219_${id + 1}`, { effID, ...more });

/** What is noisy, and looks out of the box from then on. */
const boxed = (key: string): ItemTableEntry => ({ before: [show(`${key} in the box`)] });

/** What is too loud, in the box or beside her ear: her child knows it at once. */
const wakes = (...shown: readonly string[]): ItemTableEntry => ({
	before: [hide("deep sleep"), show(...shown), loop("hai_zi", "startles")],
});

/** A mother sleeps at last, and her child keeps everything quiet that would wake her. */
export class Level4219 extends ItemTableFrame {
	protected override introWaits = false;
	override readonly refusals = {
		ma_ma: 5,
		bei_zi: 5,
		hai_zi: 44,
		chuang_hu: 43,
		">folded": 49,
		"butter>hai_zi": 45,
		"zhongluo>": 46,
		"naozhong>": 46,
	};
	config = itemTable("ma_ma", {
		jianjiaoji: quiet(1, 8, boxed("jianjiaoji")),
		shouji: quiet(2, 9, boxed("shouji")),
		tanzi: quiet(3, undefined, { begins: [hide("heat", "tan_zi"), show("folded")] }),
		suliaojiazi: quiet(4, 16, boxed("suliaojiazi")),
		milagao: quiet(5, 10, { before: [hide("hungry")] }),
		jimaodanzi: quiet(6, undefined, boxed("jimaodanzi")),
		chuanglian: quiet(7, undefined, {
			begins: [start("chuang_hu", "idle2"), hide("sunbeam", "sun on her"), show("dim")],
		}),
		butter: quiet(8, 11, { begins: [start("dian_shi_gui", "idle2")] }),
		hua: quiet(9, 12, boxed("hua")),
		dianshi: quiet(10, 14, { begins: [start("dian_shi", "idle2")] }),
		zhongluo: losing(3, "4219_13", { warns: 47, effID: 13, ...wakes("zhongluo in the box") }),
		"zhongluo>ma_ma": losing(3, "4219_13", { warns: 47, effID: 13, ...wakes() }),
		naozhong: losing(4, "4219_14", { warns: 48, effID: 15, ...wakes("naozhong in the box") }),
		"naozhong>ma_ma": losing(4, "4219_14", { warns: 48, effID: 15, ...wakes() }),
	});
	protected override closing = [
		hide("deep sleep", landingOf("milagao")),
		once("ma_ma", "4219_12"),
		say(2),
		loop("hai_zi", "sleeps"),
		say(18),
	];
	protected override loss = [hear(17)];
	protected override revive = [];
}
