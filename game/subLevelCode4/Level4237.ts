import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, once, say } from "../scripts/frames/shared/cues";

/** An actor should cry, and can't. Eight things bring him nearer to it. */
export class Level4237 extends ItemTableFrame {
	protected intro = [say(1, 2)];
	config = itemTable("nan", {
		mosquito: right(3, "4237_3", { effID: 16 }),
		yangcong: right(4, "4237_4"),
		diaopai: right(5, "4237_5"),
		huaibiao: right(6, "4237_6"),
		jimao: right(7, "4237_7"),
		wuyun: right(8, "4237_8", { effID: 17 }),
		hongshu: right(9, "4237_9", { effID: 18 }),
		pepper: right(10, "4237_10"),
		shui: losing(11, "4237_11", { warns: 21 }),
		niunai: losing(12, "4237_12", { warns: 22 }),
		hammer: losing(13, "4237_13", { warns: 23 }),
		shou_ji: remark(25),
	});
	protected readonly asksFor = { wuyun: 26 };
	readonly refusals = { ji: 24, shou_ji: 25 };
	protected progress = "lei";
	protected closing = [
		hide("scenery"),
		loop("nan", "4237_14"),
		say(14),
		once("jie", "4237_14"),
		say(15),
		loop("nan", "4237_15"),
		say(20),
	];
	protected loss = [loop("jie", "angry"), hear(19)];
	protected revive = [];
}
