import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, opens, remark, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	sound,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** He has knocked for half an hour, and she sleeps on: her boyfriend tries it from the door. */
export class Level4046 extends ItemTableFrame {
	config = itemTable("girl", {
		naozhong: right(2, "4046_2", { before: [loop("naozhong", "idle2")] }),
		shuihu: right(3, "4046_3"),
		gou: right(4, "4046_4"),
		shouji0: does(hide("shouji0"), show("shouji")),
		shouji: right(5, "4046_5", {
			appears: ["shouji0"],
			effID: 12,
			before: [hide("shouji"), loop("boy", "calls")],
			after: [loop("boy", "idle")],
		}),
		chuanghu: right(6, "4046_6", { before: [turn("chuanghu")] }),
		beizi: right(7, "4046_7", { before: [moveBy("beizi", 0.4, { x: 420 }), hide("beizi")] }),
		guizi: opens("guizi"),
		rili: remark(15),
		yumao: right(8, "4046_8", { appears: ["guizi"] }),
		xiezi: right(9, "4046_9", { from: { figure: "boy", wears: "xiezi" }, begins: [hide("reek")] }),
	});
	override readonly refusals = { ">boy": 16 };
	protected override readonly trueUntil = { 16: "xiezi" };
	/** The bed fills the picture as it is. */
	protected override comesNear = false;
	protected override intro = [wear("boy", "xiezi"), sound("knock"), say(1)];
	protected override closing = [
		hide(...["shuihu", "gou", "xiezi"].map(landingOf)),
		loop("girl", "4046_10"),
		say(10),
		say(11),
		moveTo("rili", 0.5, { angle: 0 }),
		loop("girl", "stares"),
		say(13),
		loop("boy", "4046_11"),
		say(14),
		loop("girl", "idle"),
		show("beizi"),
		moveBy("beizi", 0.4, { x: -420 }),
		wait(0.8),
	];
}
