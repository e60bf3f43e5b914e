import type { ItemTableEntry } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hearOut, hide, loop, moveAll, once, say, show, start } from "../scripts/frames/shared/cues";

/** A spot that is repaired: its answer, and what it changes. */
const repaired = (answerId: number, spineName: string, more: ItemTableEntry = {}): ItemTableEntry => ({
	speakId: answerId + 2,
	answerId,
	spineName,
	spineAnim: "idle2",
	...more,
});

/** Whoever comes in is seen beside them. */
const ASIDE = moveAll(0.3, { nv1: { x: -40 }, nv2: { x: -285 }, zhua: { x: 306 } });

/** A shabby chamber is put in order before its door is opened. */
export class Level4230 extends SpotTableFrame {
	protected override intro = [hearOut(18), say(1, 2)];
	override readonly refusals = {
		"11>7": 20,
		"10>6": 27,
		"10>": 31,
		"11>5": 28,
		"6>4": 24,
		"9>nv1": 25,
		"12>nv1": 25,
		"2>8": 26,
		nv2: 22,
		"13>nv1": 32,
		">": [21, 23],
	};
	protected override readonly trueUntil = { 20: "7", 24: "4", 26: "8", 27: "6", 28: "5" };
	config = {
		1: repaired(1, "hua"),
		2: repaired(2, "chuang_hu"),
		3: repaired(3, "dian_xin"),
		4: repaired(4, "can_zhuo"),
		5: repaired(5, "xiang_lu", {
			spineAnim: undefined,
			before: [hide("xiang_lu"), show("xiang_lu_2", "hides")],
		}),
		6: repaired(6, "chuang"),
		7: repaired(7, "di_ban"),
		8: repaired(8, "qiang"),
		9: repaired(9, "nv2", { spineAnim: undefined, skin: "yi_fu2" }),
		10: repaired(10, "qing"),
		11: repaired(11, "zhuo_zi"),
		12: repaired(12, "nv2"),
		13: {
			warns: 29,
			answerId: 13,
			spineName: "men",
			safeAfter: 12,
			first: [once("men", "4230_14")],
			before: [show("zhua"), loop("zhua", "idle"), ASIDE, loop("nv1", "greets")],
			speakId: 16,
			early: [loop("nv1", "4230_15"), say(15), show("zhua"), ASIDE, start("zhua", "zhua"), say(17)],
		},
	};
	protected override closing = [
		// She waves no longer: whoever has come in is seen while she speaks.
		loop("nv1", "later"),
		hide("hides"),
		show("glares"),
		say(19),
		loop("nv1", "4230_15"),
	];
	protected override revive = [];
}
