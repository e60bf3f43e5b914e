import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** A thief digs his way into a bank with whatever comes to hand. */
export class Level4257 extends ItemTableFrame {
	protected total = 10;
	protected introWaits = false;
	protected progress = "didao";
	config = itemTable("nan1", {
		langan: right(3, "4257_4"),
		lingpai: right(4, "4257_5"),
		fazan: right(5, "4257_6", { from: { figure: "nv2", wears: "fazan" } }),
		chanzi: right(6, "4257_7"),
		yanshu: right(7, "4257_8"),
		zhijiatao: right(8, "4257_9"),
		shougu: right(9, "4257_10"),
		shaozi: right(10, "4257_11"),
		kongwan: right(11, "4257_12"),
		dengzi: right(12, "4257_13"),
	});
	protected intro = [say(1, 2)];
	protected closing = [unseen(show("jing_cha_ju")), loop("nan1", "4257_14"), say(13, 14), wait(1.2)];
}
