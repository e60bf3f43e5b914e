import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, opens, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, moveTo, say, show, turn, wait, wear } from "../scripts/frames/shared/cues";

/** A squirrel wakes a bear from his winter sleep. */
export class Level4046 extends ItemTableFrame {
	config = itemTable("girl", {
		naozhong: right(2, "4046_2", { before: [loop("naozhong", "idle2")] }),
		shuihu: right(3, "4046_3"),
		gou: right(4, "4046_4"),
		shouji0: does(hide("shouji0"), show("shouji")),
		shouji: right(5, "4046_5", { appears: ["shouji0"], effID: 12, before: [hide("shouji")] }),
		chuanghu: right(6, "4046_6", { before: [turn("chuanghu")] }),
		beizi: right(7, "4046_7", { before: [moveBy("beizi", 0.4, { x: 420 }), hide("beizi", "soles")] }),
		guizi: opens("guizi"),
		rili: remark(15),
		lazhu: remark(16),
		dream: remark(17),
		yumao: right(8, "4046_8", { appears: ["guizi"] }),
		xiezi: right(9, "4046_9", { from: { figure: "boy", wears: "xiezi" } }),
	});
	protected readonly asksFor = { xiezi: 14 };
	/** The bear fills the picture as it is. */
	protected comesNear = false;
	protected intro = [wear("boy", "xiezi"), say(1)];
	protected closing = [
		hide("dream", ...["shuihu", "shouji", "yumao", "xiezi"].map(landingOf)),
		// He jumps down before the bear gets up.
		moveTo("boy", 0.3, { x: 240, y: -335, scale: 1 }),
		loop("girl", "4046_10"),
		say(10),
		loop("boy", "4046_11"),
		moveTo("rili", 0.5, { angle: 0 }),
		say(11),
		say(13),
		loop("girl", "idle"),
		show("beizi", "soles", "dream"),
		moveBy("beizi", 0.4, { x: -420 }),
		wait(0.8),
	];
}
