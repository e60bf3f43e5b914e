import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	grab,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	once,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What she does, by whether she has her coat and her mittens. */
const MANNERS: Readonly<Record<string, string>> = { "11": "idle2", "2": "idle3", "2 11": "idle4" };

/** It is June, and there are holidays when it snows: a consort makes it winter before the emperor looks in. */
export class Level4240 extends SpotTableFrame {
	override readonly refusals = { "7>": 28 };
	protected override introWaits = true;
	protected override intro = [hear(19), say(1), wait(0.5), say(2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(3, "chuang", "nv1", "beizi", "nv1", "shu", "bj2", "di", "zhuo_zi", "chuang_hu", "chuang_hu"),
		2: right(4, undefined, { spineName: "nv1", skin: "yi_fu" }),
		4: right(6, undefined, { spineName: "nv1", skin: "qiu_ku" }),
		9: right(11, undefined, { spineName: "chuang_hu", before: [show("lian_zi")] }),
		11: right(13, undefined, { spineName: "nv1", before: [show("nv1/mitten1", "nv1/mitten2")] }),
		12: right(14, ["4240_13", "dazed"], {
			spineName: "taiyi",
			from: { figure: "nv1", wears: "wa_zi" },
			begins: [hide("smell")],
		}),
		13: right(15, undefined, {
			spineName: "chuang_hu",
			effID: 20,
			needs: ["12", "10"],
			notYet: [24, 25],
			begins: [hide("taiyi")],
		}),
		14: right(16, "idle2", {
			warns: 26,
			spineName: "men",
			safeAfter: 13,
			early: [
				loop("men", "idle2"),
				moveAll(0.4, { nv1: { x: -20 }, taiyi: { x: -250 } }),
				show("huangshang"),
				loop("huangshang", "4240_16"),
				say(17, 21),
				hide("smell"),
				grab("nv1"),
				wait(0.3),
			],
		}),
	});
	protected override follows = [this.remindsOf(["10", "12"], "13", 27)];
	protected override closing = [
		moveTo("nv1", 0.4, { x: -40 }),
		show("huangshang"),
		once("huangshang", "4240_17"),
		say(18),
		show("jing_li"),
		loop("nv1", "gapes"),
		say(22),
		loop("huangshang", "begs"),
		say(23),
	];
	protected override revive = [];

	/**
	 * With a coat and mittens she stands otherwise than with one of them. Once the room is all winter, only the doctor is in the way of
	 * the door.
	 */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		if (row === "14" && this.count === this.total - 2 && !this.given.has("13"))
			return { ...entry, warns: 27 };
		if (!entry || !(row in MANNERS)) return entry;
		const worn = Object.keys(MANNERS).filter((one) => one === row || this.given.has(one));
		return { ...entry, rest: MANNERS[worn.sort().reverse().join(" ")] };
	}
}
