import type { Node } from "../../engine";
import { itemTable, right, tool } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { either, front, hide, loop, once, say, show, start } from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** Pilgrims have a party. Some of them want a coin, the others time; whoever gets the wrong one hands it back. */
export class Level2002 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	protected override stepsForward = false;
	protected override intro = [];
	override readonly refusals = {
		"time>bai_long_ma": 16,
		"time>ba_jie": 17,
		"coin>tang_seng": 18,
		"coin>tu_zi": 19,
		"coin>sun_wu_kong": 7,
		"coin>xing_li": 29,
		"coin>tian": 30,
		"time>tian": 31,
		"time>sha_seng": 26,
		"time>tai_yang": 27,
		"hua_zhuang_he>ba_jie": 32,
		"hua_zhuang_he>tang_seng": 33,
		"hua_zhuang_he>sha_seng": 34,
	};
	config = itemTable("", {
		"coin>bai_long_ma": right(1, "idle2"),
		"coin>ba_jie": right(3, "idle2", { skin: "xi_zhuang" }),
		"time>tang_seng": right(9, "idle2", { skin: "tou_fa" }),
		"coin>sha_seng": right(10, "idle2", { skin: "mai" }),
		"coin>tai_yang": right(20, "idle2"),
		"time>xing_li": right(21, "idle2"),
		"time>tian": right(22, undefined, {
			before: [
				hide("clouds"),
				show("ye_wan"),
				either(() => !this.given.has("coin>tai_yang"), [loop("tai_yang", "sleeps")]),
			],
		}),
		"time>tu_zi": right(6, "idle2"),
		"time>sun_wu_kong": right(8, "idle2", { skin: "xin_yi", before: [show("qun_zi")] }),
		"time>qun_zi": right(11, undefined, { before: [hide("qun_zi")] }),
		"qun_zi2>tu_zi": right(12, "idle3", { appears: ["time>qun_zi"], needs: ["time>tu_zi"], notYet: 23 }),
		"qun_zi2>sun_wu_kong": tool(once("sun_wu_kong", "refuses"), loop("sun_wu_kong", "idle2"), say(25)),
		"tu_zi>xing_li": right(13, "idle3", { needs: ["time>xing_li", "qun_zi2>tu_zi"], notYet: [24, 28] }),
		"hua_zhuang_he>sun_wu_kong": right(14, "idle3", { appears: ["tu_zi>xing_li"], skin: "hua_zhuang" }),
	});
	protected override closing = [
		front("sun_wu_kong", "xing_li"),
		loop("sha_seng", "idle3"),
		loop("ba_jie", "idle3"),
		loop("tang_seng", "idle3"),
		say(15),
	];

	/** Nobody asks again for the time that he has had, nor for his wages. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const refusal = super.whyNot(key, target);
		const other = key === "coin" ? "time" : "coin";
		return this.given.has(`${other}>${nameOf(target)}`) ? { ...refusal, lines: [] } : refusal;
	}

	/** Whoever is as he was, and gets the wrong one, shows for a moment what it would make of him. */
	override refuse(key: string, target: Node | null): void {
		super.refuse(key, target);
		const figure = this.figure(target?.name ?? "");
		if (figure?.data?.motions.refuses && figure.animation === "idle")
			this.perform([start(figure.node.name, "refuses", "idle")]);
	}
}
