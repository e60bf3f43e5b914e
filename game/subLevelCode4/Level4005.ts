import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, meanwhile, moveTo, now, say, show, sound, wear } from "../scripts/frames/shared/cues";

/** The door of the new year has ten locks, and each wants a lucky word that sounds like something in the house. */
export class Level4005 extends ItemTableFrame {
	protected override total = 0;
	protected override progress = "men";
	config = itemTable("girl", {
		// Beyond the gate a carp is a dragon.
		yu_1: this.wish(1, 2, {
			before: [
				meanwhile(
					show("long"),
					sound("magic"),
					moveTo("long", 0.9, { x: 0, y: 140 }),
					moveTo("long", 0.7, { y: 420, scale: 0.4, opacity: 0 }),
					hide("long"),
				),
			],
		}),
		yu_2: this.wish(2, 3, { appears: ["ran_liao>yu_gang"] }),
		ji_xiang: this.wish(3, 4, { appears: ["bai_cai>ji"] }),
		sui_pian: this.wish(4, 5, { appears: ["yu_gang"], before: [hide("yu_gang")] }),
		gou_yifu: this.wish(5, 6, { from: { figure: "gou", wears: "gou_yifu" } }),
		fudai: this.wish(5, 46, { appears: ["cha_ji"] }),
		xu_fu_ji: this.wish(5, 56),
		fu_1: this.wish(5, 66),
		fu_2: this.wish(5, 76),
		gao_dian: this.wish(6, 7),
		shiliu: this.wish(7, 8),
		// Without it she is cold.
		nainaiTu: this.wish(8, 10, { appears: ["nai_nai"], begins: [wear("nai_nai", "cap")] }),
		bai_cai: this.wish(9, 11, { appears: ["bing_xiang"] }),
		xi: this.wish(10, 12, { appears: ["shiliu"] }),
		"ran_liao>yu_gang": { ...does(sound("splash"), hide("blue fish")), needs: 1, notYet: 14 },
		ji: {
			answerId: 0,
			stays: true,
			waits: false,
			when: () => !this.given.has("bai_cai>ji"),
			spineName: "ji",
			speakId: 31,
		},
		"bai_cai>ji": {
			answerId: 0,
			stays: true,
			when: () => !this.given.has("bai_cai>ji"),
			spineAnim: ["4005_4", "idle"],
		},
		yu_gang: { ...opens("yu_gang"), needs: ["yu_2"], notYet: 15, begins: [sound("boom")] },
		cha_ji: opens("cha_ji"),
		bing_xiang: opens("bing_xiang"),
		cha_hu: remark(36, { when: () => !this.given.has("yu_gang") }),
		men: { answerId: 0, stays: true, before: [now(() => [say(21 + this.count)])] },
		girl: {
			answerId: 0,
			stays: true,
			waits: false,
			before: [now(() => [meanwhile(say(this.isHairWanted ? 35 : 21 + this.count))])],
		},
		nai_nai: { answerId: 0, spineName: "nai_nai", needs: 7, notYet: 16, speakId: 9 },
	});
	override readonly refusals = { tou_kan: 32, ji: 34 };
	protected override intro = [say(1, 21)];
	protected override closing = [
		// The paper beside the door is seen over her head.
		meanwhile(moveTo("girl", 0.4, { x: -150, y: -366, scaleX: 1, scaleY: 1 })),
		meanwhile(moveTo("ji", 0.4, { x: -25, y: -485 })),
		loop("nai_nai", "laughs"),
		moveTo("nai_nai", 0.4, { x: 246, y: -296 }),
		hide("tou_kan", "locks", "cha_ji", "cha_hu"),
		show("cai_shen_2"),
		sound("magic"),
		loop("girl", "4005_2"),
		say(13),
		say(17),
	];

	/** The eighth lock wants "hair", and nobody has loosened any. */
	private get isHairWanted(): boolean {
		return this.count === 7 && !this.given.has("nai_nai");
	}

	/** A thing for the lock of that number; the next one says what it wants. */
	private wish(lock: number, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "4005_2", { answerId: lock, needs: lock - 1, notYet: 14, ...more });
	}

	/** Cabbage sounds like half of what the eighth lock wants. */
	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		return row === "bai_cai" && this.count === 7 ? 33 : super.notYetOf(row, entry);
	}

	protected override between() {
		return [meanwhile(say(21 + this.count))];
	}
}
