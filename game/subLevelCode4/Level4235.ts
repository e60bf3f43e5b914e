import { loop, moveBy, once, say, wait } from "../scripts/frames/cues";
import { itemTable, losing } from "../scripts/frames/itemTable";
import { RopeFrame } from "./RopeFrame";

/** A prince is locked up in a tower, and everything that he gets is tied to his rope. */
export class Level4235 extends RopeFrame {
	protected total = 10;
	protected climber = "wangye1";
	config = itemTable("wangye1", {
		paibian: this.ties(2),
		saoba: this.ties(3),
		tengman: this.ties(4),
		mugun: this.ties(5),
		gutou: this.ties(6),
		shuzhi: this.ties(7),
		beizi: this.ties(8),
		yaodai: this.ties(9, { from: { figure: "wangye1", wears: "yaodai" } }),
		bianzi: this.ties(10, { from: { figure: "wangye1", wears: "bianzi" } }),
		pibian: this.ties(11),
		gutouLose: losing(12, "4235_12", { effID: 14, begins: [loop("gou", "4235_12")] }),
	});
	protected closing = [say(13), loop("wangye1", "4235_13"), once("gou", "4235_13"), wait(1.2)];
	protected loss = [moveBy("wangye1", 0.6, { y: 260 }), wait(0.8)];
	protected revive = [];
}
