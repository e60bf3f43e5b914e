import { loop, say, wait } from "../scripts/frames/cues";
import { ItemTableFrame } from "../scripts/frames/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/itemTable";
import type { LineUp } from "../scripts/frames/lineUp";

/** Eight ladies wait in line to marry a hermit, who would rather go on living with his panda. */
export class Level4250 extends ItemTableFrame {
	protected total = 8;
	protected keeps = true;
	protected speakers = { nan: ["answers", "idle"] } as const;
	protected line = ["1", "2", "3", "4", "5", "6", "7", "8"];
	config = itemTable("", {
		huaxiang: right(2, "idle4250_2", { reply: 3 }),
		renshengguo: right(4, "4250_3", { reply: 5 }),
		wan: right(6, "idle4250_4", { reply: 7 }),
		xiannv: right(8, "idle4250_5", { reply: 9 }),
		xiandan: right(10, "idle4250_6_2", { appears: ["yun"] }),
		niu: right(11, "4250_7", { reply: 12 }),
		luwei: right(13, "idle4250_8"),
		xiongmao: right(14, "idle4250_9", { appears: ["caidao"], reply: 15 }),
		yifu: losing(16, "idle4250_10", { spineName: "nan", appears: ["xiandan"] }),
		dasuan: losing(17, "idle4250_11", { after: [loop("nan", "idle4250_11"), say(18)] }),
		yun: does(),
		caidao: { spineName: "nan", answerId: 0, skin: "diaomao", spineAnim: "4250_9" },
	});
	protected closing = [wait(0.5), loop("nan", "idle4250_12"), say(19), wait(1.5)];
	protected revive = [];

	/** One of them prefers the ox. */
	protected leaves({ answerId }: ItemTableEntry): LineUp {
		const x = answerId === this.config.niu.answerId ? -480 : 480;
		return { to: { x }, goes: "leaves", comes: "walks" };
	}
}
