import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { front, hide, loop, moveTo, say, wait } from "../scripts/frames/shared/cues";

/** Ten people stand in line for milk tea before him, and each must find a reason to go. */
export class Level4247 extends ItemTableFrame {
	protected keeps = true;
	line = ["ren1", "ren2", "ren3", "ren4", "ren5", "ren6", "ren7", "ren8", "ren9", "ren10", "nan"];
	config = itemTable("", {
		shuitong: right(2, "sees"),
		jiandao: right(3, "sees"),
		gou: right(4, "likes"),
		shouji: right(5, "sees", { reply: 6 }),
		laba: right(7, "likes", { reply: 8 }),
		banlang: right(9, "sees"),
		snowflake: right(16, "sees", { effID: 17 }),
		ticket: right(10, "likes", { appears: ["piao_jiao"], from: { figure: "nan", wears: "piao" } }),
		xianhua: right(11, "sees", { from: { figure: "nan", wears: "hua" } }),
		lingshi: right(12, "likes"),
		hongbao: losing(13, "hates"),
		hongbaodi: losing(18, "hates"),
		piao_jiao: { answerId: 0, spineName: "nan", before: [hide("piao_jiao")], speakId: 19 },
	});
	protected closing = [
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
}
