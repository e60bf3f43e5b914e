import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, say, show, sound } from "../scripts/frames/shared/cues";

/** What is said of a thing once the nurse sits behind, and the boss at the wheel. */
const FROM_BEHIND: Readonly<Record<string, number>> = { lian: 14, anquandai: 4, suolian: 15, nv: 16, xi: 17 };

/** With these given, the nurse has been called, and stands beside the car. */
const CALLS_HER = ["shou", "daizi", "xianglian", "shouji2"];

/**
 * A boss snatches a bride from her wedding, and both of them sit in the back of his car: nobody drives. Her old nurse comes, and
 * changes places with him.
 */
export class Level4253 extends ItemTableFrame {
	override readonly refusals = {
		"tousha>hou1": 24,
		"anquandai>hou1": 21,
		"shouji2>hou1": 23,
		"suolian>hou2": 28,
		"suolian>jiao": 28,
		"xianglian>hou1": 24,
		"daizi>hou2": 25,
		"shou>hou1": 32,
		"shou>fangxiang": 30,
		"hou2>hou1": 33,
		"naiShou>hou2": 37,
		">hou1": 30,
		">hou2": 34,
	};
	config = itemTable("hou1", {
		shou: right(1, "4253_1", { reply: 18 }),
		lian: right(2, "4253_2", { skin: "smiles", begins: [hide("lian")] }),
		anquandai: right(3, "4253_3", { spineName: "hou2" }),
		daizi: right(5, "4253_4", { skin: "daizi", appears: ["shou"] }),
		tousha: right(6, "4253_5", { spineName: "hou2", skin: "tousha" }),
		xianglian: right(7, "4253_6", { spineName: "hou2", skin: "xianglian", appears: ["daizi"], reply: 19 }),
		shouji2: right(8, "4253_7", { spineName: "hou2", appears: ["shou"] }),
		suolian: right(9, "4253_8", { reply: 20 }),
		nv: right(10, undefined, { begins: [hide("jiao")] }),
		xi: right(11, "4253_10", { before: [show("xi2")] }),
		naima: right(12, undefined, {
			spineName: "naima",
			begins: [
				hide("shou stays"),
				moveAll(0.5, { hou1: { x: 178 }, naima: { x: -250 } }),
				loop("hou1", "drives"),
				loop("naima", "sits"),
			],
			rest: "sits",
		}),
		fangxiang: remark(() => this.aboutTheWheel),
		che: remark(() => this.aboutTheWheel),
		// Whoever is put at the wheel can't help, but says so.
		hou1: remark(30),
		hou2: remark(33),
		naiShou: right(13, "4253_12", { appears: 11, rest: "drives" }),
	});
	protected override readonly lacks = {
		naima: [["naiShou", 26]],
		hou1: [
			["shou", 31],
			["lian", 35],
			["nv", 36],
			["naiShou", 27],
		],
	} as const;
	protected override readonly asksAtOnce = true;
	protected override intro = [];
	protected override follows = [following(CALLS_HER, show("naima"))];
	protected override closing = [
		sound("car"),
		show("feng"),
		loop("hou1", "off"),
		loop("hou2", "off"),
		loop("naima", "off"),
		say(22),
	];

	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		const speakId = this.given.has("naima") ? FROM_BEHIND[row] : undefined;
		return entry && speakId ? { ...entry, speakId, reply: undefined } : entry;
	}

	/** Nobody sits at it, then somebody who can't drive, and at last he would learn it, if his nurse had nothing to object to. */
	private get aboutTheWheel(): number {
		if (this.has(CALLS_HER) && !this.given.has("naima")) return 38;
		if (this.isNearlyOff) return this.wishOf("hou1") ?? 27;
		return this.given.has("naima") ? 30 : 29;
	}

	/** The tray is empty but for the last hand, or that isn't there yet. */
	private get isNearlyOff(): boolean {
		return this.count >= 11 || (this.count === 10 && ["lian", "nv"].some((row) => !this.given.has(row)));
	}

	/** What doesn't lie in the tray is hard to think of, and so are the hands. */
	protected override wishOf(somebody: string): number | undefined {
		return this.isNearlyOff || !this.given.has("shou") ? super.wishOf(somebody) : undefined;
	}

	protected override idleOf(figure: string): string {
		return figure === "hou1" && this.given.has("naima") ? "drives" : super.idleOf(figure);
	}
}
