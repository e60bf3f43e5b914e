import { does, itemTable, losing, reminding, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cue,
	either,
	hide,
	loop,
	moveTo,
	now,
	once,
	say,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Coins clean up a frozen beach; what they bring out goes to a mermaid, a zombie and grandpa, each to the right one. */
export class Level2007 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	protected override intro = [say(7)];
	override readonly refusals = {
		"coin>ye_ye": 9,
		"sang_shi>": 26,
		"rou>ye_ye": 27,
		"ling_zhi>ye_ye": 43,
		"coin>ren_yu": 35,
		"coin>mu_tou": 41,
		">ren_yu": 40,
		"ye_zi>sang_shi": 36,
		"rou>sang_shi": 37,
		"ye_zi_ji>sang_shi": 37,
	};
	config = itemTable("", {
		hai_shui: right(8, "idle2"),
		ren_yu_tou: right(undefined, undefined, { before: [this.mermaid()] }),
		sang_shi: right(2, "idle2", { skin: "qian" }),
		ren_yu_tui: right(undefined, undefined, { before: [this.mermaid()] }),
		xue_shan: right(11, "idle2"),
		mo_gu: does(hide("mo_gu")),
		"ling_zhi>sang_shi": right(12, "idle3", { appears: ["mo_gu"], needs: ["sang_shi"], notYet: 13 }),
		xue_di: right(14, "idle2", { before: [hide("xue", "tian"), show("gu_tou"), loop("ye_ye", "idle5")] }),
		shu_miao: right(15, "idle2", { needs: ["xue_di"], notYet: 22, before: [show("ye_zi1", "ye_zi2")] }),
		gu_tou: right(16, undefined, {
			before: [hide("gu_tou"), show("rou")],
			after: [either(() => !this.given.has("ling_zhi>sang_shi"), [say(28)])],
		}),
		"ye_zi>rou": { ...does(hide("rou")), needs: ["gu_tou"] },
		"rou>sang_shi": losing(17, "idle4", {
			warns: 33,
			begins: [hide("rou"), wear("sang_shi", "rou")],
			when: () => !this.given.has("ling_zhi>sang_shi"),
			after: [once("ye_ye", "idle4")],
		}),
		"ye_zi_ji>ye_ye": right(4, "idle2", { appears: ["ye_zi>rou"] }),
		"sang_shi>hai_shui": {
			// He washes so thoroughly that nothing is left of him.
			...does(hide("sang_shi"), show("xi_zao"), wait(1.6), hide("xi_zao")),
			speakId: 18,
			needs: ["ling_zhi>sang_shi"],
			notYet: 19,
		},
		"yao_shui>ren_yu": right(20, "idle5", {
			appears: ["sang_shi>hai_shui"],
			needs: ["ren_yu_tou", "ren_yu_tui"],
			notYet: 21,
		}),
		"yao_shui>ye_ye": losing(5, "idle4", { warns: 34 }),
		"ye_zi>ye_ye": right(6, "idle3"),
	});
	protected override follows = [
		this.remindsOf(["ren_yu_tou"], "ren_yu_tui", 38),
		this.remindsOf(["ren_yu_tui"], "ren_yu_tou", 39),
		this.remindsOf(["ling_zhi>sang_shi"], "sang_shi>hai_shui", 30),
		// Before he has had his bath, there is nothing that gives her legs.
		this.remindsOf(["ren_yu_tou", "ren_yu_tui", "sang_shi>hai_shui"], "yao_shui>ren_yu", 29),
		// Whoever still lacks something says so.
		reminding(
			11,
			now(() => {
				const { given } = this;
				if (!given.has("ye_zi>ye_ye")) return [say(31)];
				if (!given.has("ye_zi_ji>ye_ye")) return [say(given.has("ye_zi>rou") ? 42 : 32)];
				if (given.has("yao_shui>ren_yu")) return [];
				return [say(given.has("sang_shi>hai_shui") ? 29 : 30)];
			}),
		),
	];
	protected override closing = [
		loop("ye_ye", "idle2"),
		moveTo("ye_ye", 0.6, { x: -235, y: -390, scale: 1.15 }),
		say(3),
	];

	/** What she is by now, and still wants: a head for the one coin, a tail for the other. */
	private mermaid(): Cue {
		return now(() => {
			const [head, tail] = ["ren_yu_tou", "ren_yu_tui"].map((row) => this.given.has(row));
			if (head && tail) return [hide("at ren_yu_tou", "at ren_yu_tui"), loop("ren_yu", "idle4"), say(25)];
			return head
				? [show("at ren_yu_tui"), loop("ren_yu", "idle2"), say(23)]
				: [show("at ren_yu_tou"), loop("ren_yu", "idle3"), say(24)];
		});
	}
}
