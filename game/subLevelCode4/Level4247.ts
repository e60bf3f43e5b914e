import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { either, front, hide, loop, meanwhile, moveTo, now, say, wait } from "../scripts/frames/shared/cues";

/** What lies in the tray; he has the other two on him. */
const AT_HAND = ["shuitong", "jiandao", "gou", "shouji", "laba", "banlang", "snowflake", "lingshi"];

/** Ten people stand in line for milk tea before him, and each must find a reason to go. */
export class Level4247 extends ItemTableFrame {
	protected keeps = true;
	line = ["ren1", "ren2", "ren3", "ren4", "ren5", "ren6", "ren7", "ren8", "ren9", "ren10"];
	/** Whoever is offered a reason goes himself. */
	protected readonly isCrowd = true;
	protected intro = [say(1), say(20)];
	readonly refusals = { nan: 22, dian_yuan: 23 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		shuitong: this.goes(2, "sees"),
		jiandao: this.goes(3, "sees"),
		gou: this.goes(4, "likes"),
		shouji: this.goes(5, "sees", { reply: 6 }),
		laba: this.goes(7, "likes", { reply: 8 }),
		banlang: this.goes(9, "sees"),
		snowflake: this.goes(16, "sees", { effID: 17 }),
		ticket: this.goes(10, "likes", { appears: ["piao_jiao"], from: { figure: "nan", wears: "piao" } }),
		xianhua: this.goes(11, "sees", { from: { figure: "nan", wears: "hua" } }),
		lingshi: this.goes(12, "likes"),
		hongbao: losing(13, "hates", { warns: 25 }),
		hongbaodi: losing(18, "hates", { warns: 26 }),
		piao_jiao: { answerId: 0, spineName: "nan", before: [hide("piao_jiao")], speakId: 19 },
		...Object.fromEntries(this.line.map((one) => [`asks ${one}`, { ...remark(24), spineName: one }])),
	});
	protected follows = [
		reminding(
			AT_HAND,
			either(() => this.count < 10, [meanwhile(say(21))]),
		),
	];
	protected closing = [
		hide("notice"),
		front("nan"),
		moveTo("nan", 0.5, { x: -70, y: -180, scale: 0.85 }),
		loop("nan", "orders"),
		say(14),
		loop("nan", "idle"),
		loop("dian_yuan", "he"),
		say(15),
		loop("nan", "4247_13"),
		// Until he lies there.
		wait(1),
	];
	protected revive = [];

	/** Who goes leaves room for all behind him: he himself comes nearer to the stall, along the edge of the street. */
	private goes(line: number, act: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const steps = now(() => [
			loop("nan", "walks"),
			moveTo("nan", 0.5, {
				y: -318 + 7 * this.count,
				scale: 1.1 - 0.01 * this.count,
			}),
			loop("nan", "idle"),
		]);
		return right(line, act, { ...more, after: [meanwhile(steps)] });
	}
}
