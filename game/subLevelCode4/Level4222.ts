import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	aside,
	dress,
	grab,
	hear,
	hide,
	loop,
	moveTo,
	say,
	show,
	start,
	swap,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** A ghost that can only hop has come in, and she must hold out until daybreak. */
export class Level4222 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override intro = [say(1, 20)];
	override readonly refusals = { "mianao>jiangshi": 23, "beizi>jiangshi": 24 };
	config = itemTable("girl", {
		yigui: right(2, "idle4222_2", { before: [show("yi_gui")], after: [hide("yi_gui")], waits: 1.5 }),
		mianao: right(3, "4222_3", { skin: "padded" }),
		dianxianxiang: right(4, "idle4222_4", {
			before: [show("4guandeng"), start("jiangshi", "4222_7", "idle")],
			after: [hide("4guandeng")],
			waits: 3,
		}),
		wuguikei: right(5, "4222_5", { before: [show("gui_ke")], after: [hide("gui_ke")] }),
		wazi: right(6, "4222_6", { begins: [start("jiangshi", "4222_12", "idle")] }),
		// What has withered bears again, and he has to try it.
		shuihu: right(7, "idle4222_7", {
			begins: [aside("pour"), wait(0.4), swap("7kuzhi", "7lajiao"), start("jiangshi", "4222_8", "idle")],
		}),
		fangdajing: right(8, "idle4222_8", { begins: [start("jiangshi", "4222_12", "idle")] }),
		chuangtougui: right(9, "4222_9"),
		beizi: right(10, "4222_10", { before: [show("bei_zi")], after: [hide("bei_zi")] }),
		chaunglian: right(11, "idle4222_11", {
			waits: true,
			begins: [
				swap("11chuanglian1", "tian_liang"),
				show("dawn"),
				dress("jiangshi", "bare"),
				show("mao_zi"),
				loop("jiangshi", "idle4222_11"),
			],
		}),
		"11chuanglian": remark(25),
		huopen: losing(15, "4222_12", { warns: 21 }),
		chuifengji: losing(16, "4222_13", { warns: 26, effID: 12, begins: [dress("jiangshi", "free")] }),
	});
	protected override closing = [
		hide("chuangtougui stays"),
		loop("girl", "idle4222_11"),
		// She makes room for his umbrella.
		moveTo("girl", 1.2, { x: 232 }),
		show("comes back"),
		say(18),
	];
	protected override loss = [
		loop("jiangshi", "idle4222_12"),
		say(17),
		unseen(moveTo("jiangshi", 0, { x: -170 })),
		hear(14),
		grab("girl"),
		hear(13),
		show("hops along"),
	];
	protected override revive = [];

	/** Daybreak doesn't wait until she has told what she has done. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		if (this.count === 9) this.perform([swap("11chuanglian", "11chuanglian1")]);
	}
}
