import { itemTable, losing, opens } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { loop, moveBy, moveTo, say } from "../scripts/frames/shared/cues";

/** An astronaut hangs from a satellite. Whatever she gets makes her rope longer, down to her ship. */
export class Level4033 extends WayFrame {
	protected walker = "nv";
	protected step = { x: 32, y: -22 };
	config = itemTable("nv", {
		dian_xian_gan_2: this.piece(2),
		sheng_zi_1: this.piece(3),
		ku_cha: this.piece(11),
		liang_yi_sheng: this.piece(4, { appears: ["ku_cha"] }),
		she: this.piece(5),
		si_wa: this.piece(6, { from: { figure: "nan", wears: "si_wa" } }),
		tal_mor: this.piece(7),
		tie_gun: this.piece(8),
		shu_zhi: this.piece(9),
		pibian: this.piece(10, { appears: ["xiangzi"] }),
		chuang_lian: losing(13, "4033_13", { skin: "balloon" }),
		xiangzi: opens("xiangzi"),
	});
	protected closing = [
		moveTo("nv", 0.6, { x: 88, y: -300 }),
		loop("nv", "4033_14"),
		loop("nan", "4033_14"),
		say(14, 15),
	];
	protected loss = [moveBy("nv", 1, { x: -200, y: 560 }), say(12)];
}
