import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	either,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	once,
	say,
	show,
	wear,
} from "../scripts/frames/shared/cues";

/** A foreigner is proud of his Chinese, until he talks with the guests of a show. */
export class Level4098 extends ItemTableFrame {
	protected override progress = "ProgressBar";
	protected override intro = [loop("tal_mor", "4098_1"), say(1), loop("tal_mor", "idle"), say(13)];
	config = itemTable("", {
		coat: this.guest("tav_rin", 1, 2, "4098_2", {
			begins: [wear("lao_wai", "coat"), ...this.comes("tav_rin")],
		}),
		pingPong: this.guest("si_lang", 2, 3, "4098_3", {
			begins: [wear("lao_wai", "pingPong"), ...this.comes("si_lang")],
		}),
		bicycle: this.guest("sol_mek", 3, 4, "4098_4"),
		redEnvelope: right(5, "4098_5", {
			answerId: 7,
			spineName: "tal_mor",
			begins: this.listens,
			after: this.despairs,
		}),
		balloon: this.guest("pur_dix", 5, 8, "4098_6", {
			begins: [say(6, 7), ...this.comes("pur_dix")],
		}),
		shoppingBags: this.guest("ma_dong_mei", 6, 9, "4098_7"),
		trident: this.guest("yuan_hua", 4, [15, 12], "4098_8", {
			from: { figure: "guan_zhong3", wears: "scj" },
		}),
		neonLight: this.guest("gem_vol", 8, 10, "4098_9", {
			from: { figure: "guan_zhong3", wears: "mhd" },
			begins: [wear("lao_wai", "neonLight"), ...this.comes("gem_vol")],
		}),
	});
	protected override closing = [
		hide(...["bicycle", "balloon", "shoppingBags"].map(landingOf)),
		loop("lao_wai", "4098_11"),
		// Even the boy comes, and wants an autograph.
		loop("guan_zhong3", "asks"),
		front("guan_zhong3"),
		moveAll(0.6, {
			lao_wai: { x: -6 },
			guan_zhong3: { x: 176, y: -340, scale: 0.95 },
			tal_mor: { x: -230 },
			"listener 276": { x: 330 },
			"listener 180": { x: 246 },
		}),
		say(11, 14),
	];

	private get listens(): Cues {
		return [loop("lao_wai", "idle2")];
	}

	private get despairs(): Cues {
		// At the end he has something else to do by then.
		const isAtIt = () => this.figure("lao_wai")?.animation === "4098_10";
		return [hear(1002), once("lao_wai", "4098_10"), either(isAtIt, [this.rest("lao_wai")])];
	}

	private comes(who: string): Cues {
		return [show(who), once(who, "come"), ...this.listens];
	}

	/** Somebody comes along, says something that only locals understand, and goes on. */
	private guest(
		who: string,
		answerId: number,
		line: ItemTableEntry["speakId"],
		does: string,
		more: ItemTableEntry = {},
	): ItemTableEntry {
		return right(line, does, {
			answerId,
			spineName: who,
			begins: this.comes(who),
			after: [meanwhile(...this.despairs), once(who, "back"), hide(who)],
			...more,
		});
	}
}
