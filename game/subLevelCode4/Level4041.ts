import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import { closeView, hide, loop, moveTo, openView, say, show } from "../scripts/frames/shared/cues";

/** Broom and vacuum cleaner tell each other's faults, until a machine comes that needs neither of them. */
export class Level4041 extends ItemTableFrame {
	protected total = 0;
	readonly refusals = { "fan>": 19 };
	config = itemTable("", {
		xian: this.electric(3),
		xuhang: this.electric(4),
		candle: this.electric(5),
		baodan: { ...does(openView("shuoming")), stays: true },
		closeBaodan: this.electric(6, { begins: [closeView("shuoming"), hide("baodan")] }),
		chouti: opens("chouti"),
		shouji: { ...does(openView("zhangdan")), appears: ["chouti"], stays: true },
		closeShouji: this.electric(7, { begins: [closeView("zhangdan"), hide("shouji")] }),
		sock: this.electric(8),
		straws: this.plain(9),
		deng: this.plain(10),
		hook: this.plain(11),
		chepai: this.plain(12),
		spider: this.plain(13),
		zidong: this.plain(14),
		fan: right(17, undefined, {
			needs: 12,
			notYet: 24,
			before: [show("cheng_ke"), moveTo("mi_che", 0.8, { x: -180 }), moveTo("mi_che", 0.8, { x: 0 })],
		}),
	});
	protected follows = [
		this.remindsOf(11, "closeShouji", 25),
		following(
			12,
			say(15),
			show("mi_che"),
			moveTo("mi_che", 0.5, { x: -320 }),
			hide("deng"),
			moveTo("mi_che", 0.5, { x: -100 }),
			hide("straws"),
			moveTo("mi_che", 0.4, { x: 20 }),
			hide("sock"),
			say(16, 20, 23),
		),
	];
	protected intro = [say(1), say(2)];
	protected closing = [
		say(18),
		moveTo("mi_che", 0.8, { x: -560 }),
		show("mao"),
		loop("you_che", "glad"),
		say(21),
		loop("dian_che", "glad"),
		say(22),
	];

	private electric(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("dian_che", "you_che", line, more);
	}

	private plain(line: number): ItemTableEntry {
		return this.blames("you_che", "dian_che", line);
	}

	/** What is wrong with it goes onto its list while the other one talks. */
	private blames(
		who: string,
		other: string,
		line: number,
		more: Partial<ItemTableEntry> = {},
	): ItemTableEntry {
		return right(line, undefined, {
			slots: `${who}List`,
			before: [loop(other, "speak"), loop(who, "gan_ga")],
			after: [loop(who, "idle"), loop(other, "idle")],
			...more,
		});
	}
}
