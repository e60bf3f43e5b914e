import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, moveBy, say, show } from "../scripts/frames/shared/cues";

/** A hippopotamus lies in her bath, and the water has got cold. */
export class Level4283 extends ItemTableFrame {
	protected introWaits = false;
	protected progress = "wenduji";
	config = itemTable("nv", {
		linyu: right(2, "idle4283_3", { effID: 15 }),
		chuifeng: right(3, "idle4283_4", { effID: 16 }),
		redekuai: right(4, "idle4283_5"),
		chuanglian: right(5, "idle4283_6", { effID: 17, spineName: "chuang_hu", rest: "idle4283_6" }),
		huoji: right(6, "idle4283_7", { effID: 18 }),
		radio: right(7, "idle4283_8"),
		shui: right(8, "idle4283_9"),
		shenyou: right(9, "idle4283_10"),
		muchai: does(show("chai")),
		penhuo: right(10, "idle4283_11", {
			effID: 19,
			needs: ["muchai"],
			notYet: 21,
			before: [show("huo_miao")],
		}),
		meigui: right(11, "idle4283_12"),
		deng: right(12, "idle4283_13"),
		shuihu: right(13, "idle4283_14"),
	});
	protected closing = [
		moveBy("nan", 0.3, { x: -30 }),
		loop("nan", "4283_15"),
		say(14),
		loop("nv", "4283_15"),
		say(20),
		show("meimei"),
		say(22),
	];
}
