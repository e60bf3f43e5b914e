import { hide, moveTo, once, say, show, unseen, wait, wear } from "../scripts/frames/cues";
import { ItemTableFrame } from "../scripts/frames/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/itemTable";

/** A thief follows a girl home, and she wears him out with whatever lies about. */
export class Level4192 extends ItemTableFrame {
	protected total = 8;
	protected progress = "wenduji_1";
	protected intro = [say(1), unseen(hide("bg1", "4192_1"), show("4192_2", "4192_3", "wenduji_1")), say(2)];
	config = itemTable("4192_3", {
		xz: right(3, "4192_3"),
		xsy: right(4, "4192_4"),
		sg: right(5, "4192_5_1", { spineName: "4192_2" }),
		st: right(6, "4192_6"),
		mfw: right(7, "4192_7"),
		lz: right(8, "4192_8"),
		ggx: right(9, "4192_9", { before: [wear("4192_2", "ggx")] }),
		bk: right(10, "4192_10"),
		jg: losing(12, "4192_12_1"),
		gz: losing(13, "4192_13"),
	});
	protected closing = [once("4192_3", "4192_11"), say(11), moveTo("4192_2", 1, { x: 800 }), wait(1)];
	protected revive = [];
}
