import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** A woman is stuck in a lift with a nervous skunk, and needs something to breathe. */
export class Level4217 extends ItemTableFrame {
	protected override waits = false;
	protected override introWaits = false;
	protected override intro = [say(1, 2)];
	protected override speakers = { guai: ["speaks", "idle"] } as const;
	override readonly refusals = { "sb>nv": 27, "anmianyao>guai": 32, "CO2>guai": 31, guai: 30 };
	config = itemTable("nv", {
		qiqiu: right(3, "4217_2", { reply: 4 }),
		shouji: right(5, "4217_3", { reply: 6 }),
		naichabei: right(7, "4217_4", { reply: 8 }),
		toukui: right(9, "4217_5", { reply: 10, skin: "toukui" }),
		zhiwu: right(11, "4217_6", { reply: 12 }),
		shu: right(13, "4217_7", { reply: 6 }),
		hongyao: right(14, "4217_8", { reply: 15 }),
		O2: right(16, "4217_9", { reply: 17 }),
		anniu: right(18, "4217_10", { reply: 19, before: [meanwhile(moveBy("feng_shan", 6, { angle: 3600 }))] }),
		sb: right(20, "4217_11", { reply: 21 }),
		CO2: losing(23, "4217_13", {
			warns: 34,
			begins: [meanwhile(moveTo("nv", 1, { x: -170, y: -172, scale: 0.95 })), show("more")],
		}),
		anmianyao: losing(22, "4217_12", { warns: 28 }),
		// Whoever is stuck tries these first.
		doors: remark(29),
		buttons: remark(29),
		guai: remark(33),
	});
	protected override closing = [
		wait(0.5),
		sound("ding"),
		show("men_kai", "jin_cha"),
		start("nv", "relieved"),
		say(24),
		hide("men_kai", "jin_cha"),
		sound("door"),
		start("nv", "stunned"),
		start("guai", "4217_14"),
		say(26),
	];
	protected override revive = [];
}
