import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	grab,
	hearOut,
	hide,
	inTheDark,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	sound,
	start,
	turn,
} from "../scripts/frames/shared/cues";

/** Something that looks like a castle from now on. */
const done = (line: number, more: ItemTableEntry = {}): ItemTableEntry => right(line, "idle2", more);

/** A shabby room is made into a castle for a live stream. What was in the way is in the wardrobe. */
export class Level4198 extends SpotTableFrame {
	config = itemTable("", {
		qiang: done(2, { spineName: "qiang_1" }),
		diban: done(3, { spineName: "di_ban_1" }),
		chuanghu: done(4, { spineName: "chuang_hu" }),
		deng: done(5, { spineName: "deng" }),
		laoshu: done(6, { spineName: "lao_shu" }),
		kuangquanshui: done(7, { spineName: "kuang_quan_shui" }),
		nvhai: right(8, undefined, {
			spineName: "nv",
			skin: "yi_fu",
			before: [meanwhile(moveBy("burst", 0.45, { x: 120, y: -520 }), hide("burst"))],
		}),
		diannao: done(9, { spineName: "dian_nao" }),
		zzch: right(10, "idle3", { spineName: "chuang_hu", needs: ["chuanghu"], notYet: 14 }),
		nvhaiOver: right(11, "4198_11", { spineName: "nv", appears: 8 }),
		// It answers nothing: nobody will see that corner.
		zhizhuwang: { ...does(turn("zhu_wang_1")), speakId: 18 },
		yigui: losing(12, "4198_13", { warns: 19, spineName: "nv", begins: [turn("yigui_1")] }),
	});
	override readonly refusals = {
		"zhizhuwang>lao_shu": 15,
		"zhizhuwang>di_ban_1": 16,
		"zhizhuwang>chuang_hu": 17,
	};
	protected override readonly trueUntil = { 16: "diban", 17: "chuanghu" };
	protected override closing = [inTheDark(show("4198_14")), start("nv", "4198_13"), say(13)];
	protected override loss = [
		hearOut(1003),
		// A sleeve takes her, and all that was in there with it comes down.
		grab("nv"),
		show("heap"),
		sound("boom"),
		moveTo("heap", 0.35, { y: -25 }),
	];
	protected override revive = [this.rest("nv")];
}
