import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	swap,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Is the new flatmate a vampire? Eight tests, and she has an answer to each. */
export class Level4268 extends ItemTableFrame {
	protected override intro = [hear(23), say(1, 2)];
	config = itemTable("nv", {
		zhanglang: right(3, "idle4268_3", {
			begins: [show("roach")],
			after: [meanwhile(moveTo("roach", 0.8, { x: -470 }), hide("roach")), answer(4)],
		}),
		tuoba: right(5, "idle4268_4", { reply: 6 }),
		laoshu: right(7, "idle4268_5", { reply: 8 }),
		shouzhuo: right(9, "idle4268_6", { reply: 10 }),
		chuang: right(11, "idle4268_7", {
			reply: 12,
			begins: [loop("chuang_hu", "idle2")],
			// Whoever reads her words still sees the sun.
			after: [meanwhile(wait(2), loop("chuang_hu", "idle"))],
		}),
		youhua: right(13, "idle4268_8", { skin: "youhua", reply: 14 }),
		// It burns again as soon as she has seen him without it.
		deng: right(15, "idle4268_9", {
			reply: 16,
			begins: [swap("deng", "deng out")],
			after: [swap("deng out", "deng")],
		}),
		"jingzi>gou_zi": right(17, "idle4268_10", {
			spineName: "nv",
			skin: "xie",
			reply: 18,
			before: [show("gua_jing")],
		}),
		"jingzi>nv": losing([26, 19], "idle4268_11", {
			before: [sound("glass"), show("sui_pian")],
			warns: 29,
		}),
		guan_cai: remark(30),
	});
	override readonly refusals = { "jingzi>nan": 28, nan: 27 };
	protected override readonly asksFor = { chuang: 31, "jingzi>gou_zi": 32 };
	protected override closing = [
		hear(24),
		loop("nv", "idle4268_12"),
		say(21),
		wear("nan", "bai"),
		loop("nan", "idle4268_12"),
		say(22),
	];
	protected override loss = [loop("nv", "hungry"), moveTo("nv", 0.8, { x: 10 }), hear(25), say(20)];
	protected override revive = [];
}
