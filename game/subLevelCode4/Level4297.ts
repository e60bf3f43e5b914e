import { loop, moveBy, say, wait } from "../scripts/frames/cues";
import { itemTable, losing } from "../scripts/frames/itemTable";
import { RopeFrame } from "./RopeFrame";

/** A princess in a tower has cut her long hair, and must find something else to climb down on. */
export class Level4297 extends RopeFrame {
	protected total = 10;
	protected climber = "nv";
	config = itemTable("nv", {
		denglong: this.ties(11),
		yifu: this.ties(12, { from: { figure: "nan", wears: "yifu" } }),
		shenzi: this.ties(13),
		gongfu: this.ties(14),
		pashanhu: this.ties(15),
		yang: this.ties(16),
		goulian: this.ties(17),
		she: this.ties(18),
		shuzhi: this.ties(19),
		toufa: this.ties(20),
		chuanglian: losing(21, "4297_12"),
	});
	protected closing = [loop("nan", "4297_13"), say(4), loop("nv", "4297_13"), say(5), wait(1.2)];
	protected loss = [moveBy("nv", 0.6, { y: 230 }), say(3), wait(0.8)];
	protected revive = [];
}
