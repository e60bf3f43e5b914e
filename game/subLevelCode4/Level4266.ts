import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say, wait } from "../scripts/frames/shared/cues";

/** A man of the ice age has been found in a block of ice, and is thawed with great care. */
export class Level4266 extends ItemTableFrame {
	protected total = 10;
	protected introWaits = false;
	protected progress = "bing";
	config = itemTable("nv", {
		baoxiandai: right(11, "4266_2"),
		yifu: right(12, "4266_3"),
		yijiayifu: right(13, "4266_4"),
		ditan: right(14, "4266_5"),
		dayi: right(15, "4266_6"),
		niao: right(16, "4266_7"),
		nv2: right(17, "4266_8"),
		maoyifu: right(18, "4266_9"),
		maopi: right(19, "4266_10"),
		xizhi: right(20, "4266_11"),
	});
	protected intro = [say(1, 2)];
	protected closing = [loop("nan", "4266_12"), say(3), loop("nv", "4266_12"), say(4), wait(1.2)];
}
