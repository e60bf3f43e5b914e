import type { Node } from "../../engine";
import { does, itemTable, right, tool } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, hurl, loop, moveTo, say, show } from "../scripts/frames/shared/cues";

/** A fish lives in the desert. Six coins, a sword and a soup make it feel at home; the campfire had better get no coin. */
export class Level2010 extends MapStepFrame {
	protected override keeps = true;
	protected override total = 0;
	protected override introWaits = false;
	override readonly refusals = {
		"coin>tai_yang2": 22,
		"coin>huo_shan": 25,
		"coin>qing_dao_fu": 26,
		"gong>": 23,
		"hai_dai>": 27,
		"jian>yu": 28,
		"jian>tai_yang2": 38,
		"jian>tai_yang": 38,
		"jian>": 37,
		"yu>": 29,
		"tang>ye_ye": 30,
	};
	/** The other sun isn't shot. */
	protected override readonly trueUntil = { 38: "gong>ye_ye" };
	config = itemTable("", {
		jian: right(2, "idle2"),
		ye_ye: right(7, "idle2", { skin: "mao" }),
		"jian>sha_qiu": right(8, "idle2", { waits: 1, needs: ["jian"], notYet: 9, stays: true, reply: 40 }),
		"qing_dao_fu>sha_qiu": right(3, undefined, {
			needs: ["jian>sha_qiu"],
			notYet: 10,
			before: [show("qing_jie")],
		}),
		shu: right(11, "idle2"),
		"jian>shu": right(12, undefined, { waits: 1, needs: ["jian", "shu"], notYet: 13, stays: true }),
		"gong>ye_ye": right(4, "idle3", {
			waits: 1.5,
			skin: "gong",
			appears: ["jian>shu"],
			needs: ["ye_ye"],
			notYet: 6,
			before: [
				hurl("jian_tou", "ye_ye", "tai_yang2"),
				hide("jian_tou"),
				moveTo("tai_yang2", 0.5, { y: 60, opacity: 0 }),
				hide("tai_yang2"),
			],
		}),
		yu: right(14, "idle2", { skin: "mao", before: [hide("rim"), show("tang_yi")] }),
		hai_dai: tool(say(24)),
		"jian>hai_dai": { answerId: 0, stays: true, speakId: 39, inVain: true },
		"hai_dai>huo_dui": does(loop("huo_dui", "idle2"), say(15)),
		huo_dui: right(16, "idle3", {
			safeAfter: ["hai_dai>huo_dui"],
			warns: 31,
			early: [loop("huo_shan", "idle2"), show("yan_jiang"), loop("ye_ye", "idle4"), say(17)],
		}),
		"tang>yu": right(5, "idle3", { appears: ["huo_dui"], before: [loop("huo_dui", "idle4")] }),
		tai_yang: right(18, "idle2"),
		// It moves when all is as it likes it, and says what isn't.
		"yu>sha_qiu": {
			answerId: 0,
			needs: ["jian>sha_qiu", "qing_dao_fu>sha_qiu", "yu", "gong>ye_ye", "tang>yu", "tai_yang"],
			notYet: [32, 21, 33, 34, 35, 36],
		},
	});
	protected override follows = [
		this.remindsOf(["jian>sha_qiu"], "qing_dao_fu>sha_qiu", 21),
		this.remindsOf(["shu"], "jian>shu", 41),
		this.remindsOf(["hai_dai>huo_dui"], "huo_dui", 42),
	];
	protected override closing = [
		hide("jian", "huo_dui", "qing_jie", "rack", "tang_yi"),
		show("rim"),
		moveTo("yu", 0.6, { x: 190, y: -200 }),
		loop("yu", "idle3"),
		loop("ye_ye", "idle2"),
		say(19),
		show("jia_ren"),
		moveTo("yu", 0.4, { x: 30, y: -340 }),
		loop("yu", "idle4"),
		say(20),
	];

	/** Whoever brings the bow to the sun wants it shot, and he is the one who shoots. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return key === "gong" && taker?.name === "tai_yang2" ? "gong>ye_ye" : super.rowOf(key, taker, data);
	}
}
