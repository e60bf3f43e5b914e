import { hear, loop, moveTo, say, wait } from "../scripts/frames/cues";
import { itemTable, right } from "../scripts/frames/itemTable";
import { RopeFrame } from "./RopeFrame";

/** A roller coaster has stopped at the top, and a girl climbs down on whatever the others can spare. */
export class Level4284 extends RopeFrame {
	protected total = 10;
	protected climber = "nv";
	protected length = 42;
	config = itemTable("nv", {
		siwa: this.ties(2),
		yifu: this.ties(3, { from: { figure: "nan", wears: "yifu" } }),
		daizi: this.ties(4),
		regou: this.ties(5),
		henfu: this.ties(6),
		dfmz: this.ties(7),
		chazi: this.ties(8),
		shuzhi: this.ties(9),
		weiba: this.ties(10),
		zhuozi: right(14, "climb", { appears: 9, effID: 12 }),
	});
	protected closing = [
		hear(13),
		moveTo("nv", 0.5, { y: -250 }),
		loop("nv", "4284_12"),
		say(11),
		loop("nan", "4284_12"),
		say(15),
		wait(1),
	];
}
