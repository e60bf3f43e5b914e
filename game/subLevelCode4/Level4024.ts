import { itemTable, opens, remark } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { loop, moveAll, moveTo, say, sound } from "../scripts/frames/shared/cues";

/** A girl wants to know what her boyfriend does up there, and so does everybody who helps her. */
export class Level4024 extends WayFrame {
	protected walker = "nv_1";
	protected step = { x: 15, y: 18 };
	/** The neighbours stay before her: she would step on their faces. */
	protected override stepsForward = false;
	config = itemTable("nv_1", {
		jian_jiao_ji: this.piece(2),
		shu_zhi: this.piece(3),
		gou: this.piece(4),
		zhi_bo_jia: this.piece(5),
		shui_guan1: this.piece(6),
		she_1: this.piece(7),
		guai_zhang: this.piece(8, { from: { figure: "da_ma", wears: "guai_zhang" } }),
		lao_shu: this.piece(9, { appears: ["dong"] }),
		chang_jinglu: this.piece(10, { appears: ["men"] }),
		zhi_jia: this.piece(11, { from: { figure: "nv_2", wears: "zhi_jia" } }),
		bei_dai: this.piece(12),
		yi_jia: this.piece(13, { appears: ["chui_zi>chuang"] }),
		ru_zhi: this.piece(14),
		xie: this.piece(15),
		chui_zi: this.piece(16, { needs: ["chui_zi>chuang"], notYet: 17 }),
		dong: opens("dong"),
		men: opens("men"),
		nan: remark(30),
		chuang: remark(35, { when: () => !this.given.has("chui_zi>chuang") }),
		// Tall phones show another floor.
		"left flat": remark(31),
		flat: remark(31),
		"right flat": remark(31),
		"chui_zi>chuang": { ...opens("chuang"), begins: [sound("hit")], stays: true },
	});
	protected override readonly asksFor = { lao_shu: 34 };
	override readonly refusals = {
		"left flat": 31,
		flat: 31,
		"right flat": 31,
		nan: 30,
		"lit window": 30,
		chuang: 32,
		men: 33,
		dong: 34,
	};
	protected override readonly trueUntil = { 32: "chui_zi>chuang", 34: "lao_shu" };
	protected override closing = [
		// The neighbours step back from under her feet.
		moveAll(0.3, { da_ma: { x: 126, y: -318 }, nv_2: { x: 300, y: -330 } }),
		// She hangs on below his balcony: there is a ring to be seen.
		moveTo("nv_1", 0.4, { x: -66, y: -50 }),
		loop("nan", "4024_17"),
		say(18),
		loop("nv_1", "4024_17"),
		say(19),
		moveTo("nv_1", 0.5, { x: -146, y: -148 }),
		loop("da_ma", "cheers"),
		loop("nv_2", "cheers"),
		say(20),
	];
}
