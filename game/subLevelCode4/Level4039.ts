import type { Node } from "../../engine";
import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cue,
	dress,
	front,
	hide,
	loop,
	moveTo,
	say,
	show,
	start,
	swap,
	wait,
} from "../scripts/frames/shared/cues";

/** So many things must have been looked into before. */
const DOOR_OPENS = 11;

/** Shows what a thing really is. */
const reveals = (name: string) => ({ before: [swap(`${name}_1`, `${name}_2`)] });

const goOut = (mood: string): Cue[] => [
	start("spine_nan", mood),
	start("spine_nv", mood),
	start("men", "open2"),
];

/** Twelve strange things in a room are looked into; the door must be the last one. */
export class Level4039 extends MapStepFrame {
	protected override keeps = true;
	protected override intro = [say(1, 2)];
	override readonly refusals = {
		chuang_dan: 18,
		spine_nv: 19,
		spine_nan: 20,
		sign: 21,
		lie_feng: 23,
		zhu_wang: 24,
		sha_fa: 25,
		chuang: 26,
		men: 27,
		">": 22,
	};
	config = itemTable("", {
		tou_fa: right(3, undefined, { before: [dress("girl", "tou_fa")] }),
		ka_pian: right(4, undefined, { before: [swap("ka_pian", "bao_zhi")] }),
		la_zhu_1: right(5, undefined, reveals("la_zhu")),
		girl: right(6, "idle2"),
		xiang_zi: right(7, undefined, { before: [start("chuang", "idle3"), show("guan_cai")] }),
		guan_cai: right(8, undefined, { before: [start("chuang", "idle4")] }),
		hua: right(9, "idle2"),
		xiang_ji: right(10, "idle2"),
		wei_sheng_jian_1: right(11, undefined, reveals("wei_sheng_jian")),
		chuang_lian_1: right(12, undefined, reveals("chuang_lian")),
		fang_jian_1: right(13, undefined, reveals("fang_jian")),
		men: right(14, "idle2", { warns: 28, safeAfter: DOOR_OPENS, early: [...goOut("4039_15"), say(17)] }),
		chuang_dan: does(start("chuang", "idle2"), swap("chuang_dan", "xiang_zi")),
	});
	protected override closing = [
		hide("bao_zhi"),
		...goOut("4039_14"),
		front("girl"),
		loop("girl", "walks"),
		moveTo("girl", 0.7, { x: 92, y: -355, scale: 1.14 }),
		loop("girl", "gives"),
		say(15, 16),
		wait(0.8),
	];
	protected override loss = [wait(0.8)];

	/** Her hair hides what else is strange about her: wherever the first lens falls on her, it is about that. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		const row = super.rowOf(key, taker, data);
		if (row !== "girl" && row !== "tou_fa") return row;
		return this.given.has("tou_fa") ? "girl" : "tou_fa";
	}
}
