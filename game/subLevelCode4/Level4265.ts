import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, once, say, show, wait } from "../scripts/frames/shared/cues";

/** A living statue in the street doesn't move, whatever a boy brings. */
export class Level4265 extends ItemTableFrame {
	protected total = 10;
	config = itemTable("nan1", {
		fancai: right(2, "4265_3", { reply: 3 }),
		jiu: right(4, "4265_4", { reply: 5 }),
		tang: right(6, "4265_5", { reply: 7 }),
		jiaodai: right(8, "4265_6", { reply: 9 }),
		niao: right(10, "4265_7", { reply: 11, after: [show("niao1")] }),
		zhizhuwang: right(12, "4265_8", { reply: 13 }),
		laoshu: right(14, "4265_9", { reply: 15 }),
		saozhou: right(16, "4265_10", { reply: 17 }),
		qiqiu: right(18, "4265_11", { reply: 19 }),
		bianzi: right(20, "4265_12", { reply: 21 }),
	});
	protected closing = [
		show("nan2"),
		once("nan2", "come"),
		say(22),
		loop("nv", "4265_13"),
		say(23),
		wait(1.2),
	];
}
