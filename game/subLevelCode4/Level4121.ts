import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { StepTableFrame } from "../scripts/frames/give/StepTableFrame";
import { hide, loop, once, say, show, turn, wait } from "../scripts/frames/shared/cues";

/** What cools the man: how he uses it, and what he thinks of it. */
const cools = (number: number, more: ItemTableEntry = {}) => right(10 + number, `4121_${number + 1}`, more);

/** The air conditioner has broken down, and a man tries to cool himself with twelve things. */
export class Level4121 extends StepTableFrame {
	protected override intro = [say(1, 2)];
	config = itemTable("nan", {
		shanzi: cools(1),
		chuanghu: cools(2, { begins: [once("chuang_hu", "4121_3")] }),
		curtain: remark(5),
		kong_tiao: remark(6),
		xigua: cools(3),
		bingbang: cools(4),
		diannao: cools(5),
		shouji: cools(6),
		maojin: cools(7),
		shagnyi: cools(8, { skin: "yifu", begins: [turn("hanger")] }),
		tuisao: cools(9),
		xiezhungshui: cools(10),
		jiandao: cools(11, { skin: "toufa" }),
		xilianpen: cools(12, { before: [show("xilianpen behind")] }),
	});
	/** Whoever looks for something to give him overlooks what he has on. */
	protected override readonly asksFor = { shagnyi: 7 };
	protected override closing = [
		hide("diannao stays", "hanger"),
		wait(0.3),
		once("kong_tiao", "4121_14"),
		loop("nan", "idle3"),
		say(4),
	];
}
