import { itemTable, losing } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { loop, moveBy, say, wait } from "../scripts/frames/shared/cues";

/** A princess in a tower has cut her long hair, and must find something else to climb down on. */
export class Level4297 extends WayFrame {
	protected total = 10;
	protected walker = "nv";
	protected step = { x: 0, y: -44 };
	config = itemTable("nv", {
		denglong: this.piece(11),
		yifu: this.piece(12, { from: { figure: "nan", wears: "yifu" } }),
		shenzi: this.piece(13),
		gongfu: this.piece(14),
		pashanhu: this.piece(15),
		yang: this.piece(16),
		goulian: this.piece(17),
		she: this.piece(18),
		shuzhi: this.piece(19),
		toufa: this.piece(20),
		chuanglian: losing(21, "4297_12"),
	});
	protected closing = [loop("nan", "4297_13"), say(4), loop("nv", "4297_13"), say(5), wait(1.2)];
	protected loss = [moveBy("nv", 0.6, { y: 230 }), say(3), wait(0.8)];
	protected revive = [];
}
