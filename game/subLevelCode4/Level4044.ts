import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import {
	front,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	swap,
	takeOff,
	turn,
	wear,
} from "../scripts/frames/shared/cues";

/** He has been singing in the bath for two hours, and she has to go. */
export class Level4044 extends ItemTableFrame {
	protected override waits = false;
	protected override readonly asksFor = { pentou: 28 };
	override readonly refusals = {
		"jianjiaoji>nv1": 21,
		"jianjiaoji>": 24,
		"shuiyi>": 25,
		"shouji>": 26,
		"yashua>nv1": 27,
	};
	config = itemTable("nanSpine", {
		yashua: right(3, "4044_2"),
		zishuiqiang: right(4, "4044_3", { before: [wear("nv1", "gun")], after: [takeOff("nv1", "gun")] }),
		reshuiqi: right(5, "4044_4", { before: [swap("reshuiqi", "xueren")] }),
		jianjiaoji: right(6, "4044_5", { before: [show("ji")] }),
		pentou: right(7, "4044_6", { before: [turn("pentou")] }),
		tielian: right(8, "4044_7", {
			needs: ["jianjiaoji"],
			notYet: 17,
			before: [
				this.untilOver(
					moveBy("tielian", 0.3, { y: 50 }),
					turn("tielian"),
					moveBy("tielian", 0.3, { x: 20, y: -272 }),
					turn("yugang"),
				),
			],
		}),
		huasa: right(9, "4044_8", {
			effID: 18,
			begins: [turn("huasa")],
			after: [swap("huasa after", "huasa before")],
		}),
		shuiyi: right(10, "4044_9", { spineName: "nv1", skin: "shuiyi", waits: true, before: [turn("chuang")] }),
		shouji: right([11, 12], "4044_10", {
			spineName: "nv1",
			needs: ["shuiyi"],
			notYet: 16,
			after: [loop("nv1", "idle")],
		}),
		wifi: right(13, "4044_11", { before: [turn("wifi")] }),
		ta: { answerId: 0, stays: true, speakId: 22 },
		men: { answerId: 0, stays: true, speakId: 29 },
		yifu: { answerId: 0, stays: true, speakId: 23 },
		huatong: { answerId: 0, stays: true, speakId: 20 },
		chuanghu: { answerId: 0, stays: true, speakId: 21, when: () => !this.given.has("jianjiaoji") },
	});
	protected override intro = [say(1, 2)];
	protected override closing = [
		front("nanSpine"),
		moveTo("nanSpine", 0.4, { x: -20, y: -290 }),
		loop("nanSpine", "4044_14"),
		say(14),
		front("yugang", "tielian", "nv1"),
		moveTo("nanSpine", 0.4, { x: -95, y: -248 }),
		loop("nanSpine", "idle"),
		loop("nv1", "4044_15"),
		say(15),
		say(19),
	];
}
