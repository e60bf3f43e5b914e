import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, say, show, swap, wait } from "../scripts/frames/shared/cues";

/** He has been singing in the bath for two hours, and she has to go. */
export class Level4044 extends ItemTableFrame {
	protected total = 10;
	config = itemTable("nanSpine", {
		yashua: right(3, "4044_2"),
		zishuiqiang: right(4, "4044_3"),
		reshuiqi: right(5, "4044_4", { before: [swap("reshuiqi", "xueren")] }),
		jianjiaoji: right(6, "4044_5", { before: [show("ji")] }),
		pentou: right(7, "4044_6", { before: [hide("pentou")] }),
		tielian: right(8, "4044_7", {
			needs: ["jianjiaoji"],
			notYet: 17,
			before: [moveBy("tielian", 0.3, { y: 60 }), hide("tielian")],
		}),
		huasa: right(9, "4044_8", { effID: 18 }),
		shuiyi: right(10, "4044_9", { spineName: "nv1", skin: "shuiyi" }),
		shouji: right([11, 12], "4044_10", { spineName: "nv1", needs: ["shuiyi"], notYet: 16 }),
		wifi: right(13, "4044_11", { before: [hide("wifi")] }),
	});
	protected intro = [say(1, 2)];
	protected closing = [
		moveBy("nanSpine", 0.4, { y: 90 }),
		loop("nanSpine", "4044_14"),
		say(14),
		moveBy("nanSpine", 0.3, { y: -90 }),
		loop("nanSpine", "idle"),
		loop("nv1", "4044_15"),
		say(15),
		say(19),
		wait(1),
	];
}
