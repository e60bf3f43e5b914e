import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** The emperor eats hot pot, and is nearly done himself: cool him down. */
export class Level4277 extends ItemTableFrame {
	override readonly refusals = {
		"doufu>nan": 20,
		"shaozi>nan": 20,
		"shuihu>nan": 20,
		"xue>huoguo": 21,
		"cha>huoguo": 22,
		"tang>huoguo": 22,
	};
	config = itemTable("nan", {
		tang: right(2, "4277_2"),
		shaozi: right(8, "4277_3", { spineName: "huoguo", before: [hide("you_hua")] }),
		doufu: right(9, "4277_4", { spineName: "huoguo", before: [show("li_doufu")] }),
		nv: right(10, "idle2", { spineName: "nv", rest: "idle2" }),
		men: right(11, undefined, { before: [turn("men")] }),
		chuang: right(3, undefined, { before: [turn("chuanghu")] }),
		shuihu: right(12, "4277_8", {
			effID: 7,
			spineName: "huoguo",
			before: [hide("you_hua"), show("qing_tang")],
			rest: "idle2",
		}),
		maozi: right(13, undefined, { skin: "bare", begins: [show("zheng_qi")], after: [hide("zheng_qi")] }),
		yifu: right(14, undefined, { skin: "shirt" }),
		meihua: right(4, "4277_10", { appears: ["chuang"] }),
		cha: right(16, "4277_11"),
		xue: right(17, "4277_13", { appears: ["chuang"] }),
		niubie: losing(6, "4277_15", { warns: 24, begins: [show("ku_tang")] }),
		flames: remark(23),
		denglong: remark(30),
		"shuihu>flames": remark(23),
	});
	/** Whatever is missing at last, he says what he still suffers from. */
	protected override readonly asksFor = { meihua: 25, nv: 26, maozi: 27, yifu: 28, men: 29 };
	protected override closing = [hide("qi"), loop("nan", "4277_14"), say(5), loop("nv", "4277_14"), say(18)];
	protected override loss = [sound("fire")];
	protected override revive = [hide("ku_tang")];
}
