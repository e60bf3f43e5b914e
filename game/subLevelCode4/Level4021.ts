import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { loop, say, wait, wear } from "../scripts/frames/shared/cues";

/** Nine floors in a lift with the boss, and nobody knows what to say. */
export class Level4021 extends ItemTableFrame {
	protected total = 8;
	protected progress = "dian_ti_an_niu";
	config = itemTable("nan", {
		shouji: right([2, 3], "4021_2", { spineName: "nv" }),
		erji: right(5, "4021_4", { from: { figure: "nv", wears: "er_ji" }, skin: "er_ji" }),
		shuibei: right([8, 9], "4021_6"),
		jiafa: right([11, 12], "4021_8", { skin: "tou_fa" }),
		baozhi: right([13, 14], "4021_9"),
		lajidai: right([15, 16], "4021_10", { spineName: "nv" }),
		lingdai: right([17, 18], "4021_12", { skin: "ling_dai" }),
		xiangshui: right(19, "4021_13"),
		matongsai: losing(4, "4021_3", { spineName: "nv", begins: [wear("nan", "matongsai")] }),
		hanbao: losing(10, "4021_7", { spineName: "nv", begins: [wear("nan", "roubing")] }),
	});
	protected intro = [wear("nv", "er_ji"), say(1)];
	protected closing = [loop("nan", "4021_15"), say(20), loop("nv", "4021_15"), say(24), wait(1)];
	protected loss = [loop("nan", "4021_14"), say(21), wait(0.8)];
	protected revive = [];
}
