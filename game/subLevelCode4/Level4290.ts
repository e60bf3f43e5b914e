import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import {
	hide,
	loop,
	moveBy,
	now,
	once,
	run,
	say,
	show,
	sound,
	together,
	turn,
} from "../scripts/frames/shared/cues";

const ASIDE = 150;

/** A man has eaten the hottest hot pot in town, and can't stop breathing fire. */
export class Level4290 extends ItemTableFrame {
	protected override progress = "huo";
	/** Whether the pot has had the first piece of ice: there is one for him and one for the pot. */
	private hasPotHad?: boolean;
	/** The pot boils less with ice in it, and without its oil. */
	private readonly simmer = now(() => {
		const calmed = Number(this.hasIce) + Number(this.given.has("youshao"));
		return [loop("guo", calmed ? `idle${calmed}` : "idle")];
	});
	private hasIce = false;
	override readonly refusals = {
		nv: 23,
		"hua>nv": 29,
		"zhongyao>nan": 24,
		"loushao>nan": 26,
		"youshao>nan": 27,
	};
	config = itemTable("nan", {
		kele: right(11, "4290_2"),
		loushao: right(12, "4290_3", { effID: 8, before: [hide("chillies")] }),
		bin1: right(13, "4290_4"),
		bin2: right(14, "4290_4", { appears: ["bin1"] }),
		yifu: right(15, undefined, { spineName: "nv", skin: "yifu", rest: "idle2" }),
		chuang: right(16, "4290_7", { before: [turn("chuang")] }),
		niunai: right(17, "4290_8"),
		youshao: right(18, "4290_9", { before: [this.simmer] }),
		wenyi: right(19, "4290_10", { from: { figure: "nan", wears: "wenyi" } }),
		hua: right(3, "4290_11"),
		maozi: right(20, "4290_12", { before: [show("steam")], from: { figure: "nan", wears: "maozi" } }),
		xigua: right(21, "4290_13"),
		zhongyao: losing(5, "4290_15", { warns: 25 }),
	});
	/** Nobody thinks of a flower by himself when something burns. */
	protected override readonly asksFor = { hua: 28 };
	protected override closing = [loop("nan", "4290_14"), say(4), say(22), once("nv", "4290_14")];
	/** The pot makes room for her. */
	protected override loss = [
		hide("huo"),
		show("blaze"),
		sound("fire"),
		together([moveBy("guo", 0.3, { x: ASIDE })], [moveBy("chillies", 0.3, { x: ASIDE })]),
		once("nv", "4290_14"),
	];
	protected override revive = [];

	/** Whoever has had his ice leaves the other piece to the other one. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const isHad = key === "bin2" && this.isPot(target) === this.hasPotHad;
		return !isHad && super.takes(key, target, data);
	}

	/** Either piece does the same, in the pot or in his mouth. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, target);
		if (!row.startsWith("bin") || !target) return entry;
		const isPot = this.isPot(target);
		const begins = [
			run(() => {
				this.hasPotHad = isPot;
				this.hasIce ||= isPot;
			}),
		];
		return isPot
			? { ...entry, begins, speakId: 14, spineAnim: undefined, before: [this.simmer] }
			: { ...entry, begins, speakId: 13 };
	}

	/** Ice in the fire that he breathes is his. */
	private isPot(target: Node | null): boolean {
		return nameOf(target) === "guo";
	}
}
