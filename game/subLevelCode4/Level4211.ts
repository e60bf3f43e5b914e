import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	front,
	grab,
	hear,
	hearOut,
	hide,
	loop,
	moveTo,
	now,
	say,
	show,
	sound,
	start,
} from "../scripts/frames/shared/cues";

/** She ties something down, and there it stays. */
const tied = (line: number, place: string, more: ItemTableEntry = {}) =>
	right(line, `4211_${line}`, { after: [show(place)], ...more });

/** A lift goes down so fast that everything in it floats, and the manager paces up and down on its ceiling. */
export class Level4211 extends ItemTableFrame {
	protected override introWaits = false;
	override refusals = { nv1: 23, nan: 27, "xiangshui>straps": 26 };
	protected override progress = "dian_ti_an_niu";
	protected override intro = [say(1, 2)];
	config = itemTable("nv2", {
		lajitong: tied(3, "piao_lajidai"),
		zhiwu: tied(4, "zhi_wu"),
		jianxiukou: right(5, "4211_4", { begins: [start("jian_xiu_kou", "idle2", "shut")], reply: 6 }),
		haibao: tied(7, "piao_hai_bao"),
		maojin: tied(8, "mao_jing_2"),
		koudai: tied(9, "piao_paopaot"),
		yujiaku: tied(10, "piao_ku_zi", { from: { figure: "nv1", wears: "ku_zi" } }),
		baobao: right(11, "4211_9", { reply: 12, waits: "until the reply" }),
		maozi: tied(13, "piao_mao_zi", { from: { figure: "nv1", wears: "mao_zi" } }),
		shuiping: tied(14, "piao_ping_zi"),
		xiangshui: losing(17, "4211_12", { effID: 20, warns: 26, after: [say(18), grab("nv2")] }),
		dengpan: losing(undefined, "4211_13", {
			warns: 28,
			begins: [hearOut(21), show("4211_14")],
		}),
		// He floats as well, but nobody dares.
		nan: remark(25),
	});
	protected override closing = [
		loop("nan", "4211_12"),
		hide("Touch/xiangshui"),
		front("nan"),
		moveTo("nan", 0.4, { x: 5, y: -495, scale: 1.05 }),
		sound("boom"),
		say(15, 16),
	];
	protected override loss = [loop("nan", "4211_13"), say(19), hear(22)];
	/** What has lost is used up, and nobody misses it. */
	protected override revive = [now(() => [hide(this.pathOf(this._otherNode?.name ?? ""))])];
}
