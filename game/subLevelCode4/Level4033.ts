import { itemTable, losing, opens } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { hide, loop, moveTo, say } from "../scripts/frames/shared/cues";

/** An astronaut hangs from a satellite. Whatever spaghetti gets makes her rope longer, down to her ship. */
export class Level4033 extends WayFrame {
	protected walker = "nv";
	protected step = { x: 10, y: -31 };
	/** She holds on with both hands. */
	protected readonly walks = undefined;
	refusals = { nan: 16 };
	config = itemTable("nv", {
		antenna: this.piece(2),
		sheng_zi_1: this.piece(3),
		ku_cha: this.piece(11),
		chains: this.piece(4, { appears: ["ku_cha"] }),
		spaghetti: this.piece(5),
		si_wa: this.piece(6, { from: { figure: "nan", wears: "si_wa" } }),
		paperRoll: this.piece(7),
		telescope: this.piece(8),
		baguetteBread: this.piece(9),
		scarf: this.piece(10, { appears: ["xiangzi"] }),
		balloon: losing(13, "4033_13", { warns: 17, skin: "balloon", before: [hide("rail", "fingers")] }),
		xiangzi: opens("xiangzi"),
	});
	protected closing = [
		hide("xiangzi", "rail", "fingers"),
		moveTo("nv", 0.6, { x: -12, y: -288, scale: 0.92 }),
		moveTo("nan", 0.3, { x: 212 }),
		loop("nv", "4033_14"),
		loop("nan", "4033_14"),
		say(14, 15),
	];
	protected loss = [moveTo("nv", 1.4, { x: 0, y: 290, scale: 0.42 }), say(12)];
}
