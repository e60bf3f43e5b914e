import { does, type ItemTableEntry, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { swiped } from "../scripts/frames/shared/autoPlay";
import { aside, hide, loop, moveTo, say, show, turn, wait } from "../scripts/frames/shared/cues";

/** A man hides what he has saved from his wife, each thing where it looks like something else. */
export class Level4239 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [say(1), wait(0.3), say(2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(3, "guan_zi", "shu", "tian_quan", "ri_li", "tu_dou", "pai", "bing", "nai_lao"),
		9: right(11, "strokes", { spineName: "nan", skin: "belly" }),
		10: right(12, "idle2", {
			spineName: "dong",
			after: [show("gai_zi"), aside("latch")],
			safeAfter: ["laoshu"],
			warns: 20,
			early: [
				loop("dong", "4239_11"),
				loop("nan", "robbed"),
				wait(0.9),
				loop("dong", "robbed"),
				// She has seen it as well.
				turn("outside"),
				say(13),
				wait(0.8),
			],
		}),
		dong: remark(20, { when: () => !this.given.has("laoshu") }),
		shu_dong: opens("shu_dong"),
		// That one is seen from outside, too.
		laoshu: {
			...does(loop("dong", "mine"), turn("outside")),
			spineName: "dong",
			speakId: 16,
			appears: ["shu_dong"],
		},
	});
	/** A bundle is too thick for a book, a single note too little for the bank. */
	override readonly refusals = { "10>shu": 17, "4>shu": 19, ">": 23, "10>": 21, "2>dong": 18 };
	protected override readonly asksFor = { "10": 22, "9": 24 };
	protected override closing = [
		hide("guan_zi", "outside"),
		show("nv"),
		say(14),
		moveTo("nan", 0.4, { x: 186 }),
		loop("nan", "4239_12"),
		say(15),
	];
	protected override revive = [];
	protected override autoPlay = {
		moves: [
			...this.giving("1", "2", "3", "4", "5", "6", "7", "8", "9"),
			[swiped("shu_dong", "down"), wait(1), this.bringing("laoshu"), wait(2), this.bringing("10")],
		],
		every: [3, 5],
		first: [1, 3],
	} as const;
}
