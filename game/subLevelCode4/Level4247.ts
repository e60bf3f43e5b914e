import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import {
	type Cues,
	either,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What lies in the tray; he has the other two on him. */
const AT_HAND = ["shuitong", "jiandao", "gou", "shouji", "laba", "banlang", "dianshan", "lingshi"];

/** Ten guests stand between a bridegroom and his bride, and each wants to be talked into going. */
export class Level4247 extends ItemTableFrame {
	override line = ["ren1", "ren2", "ren3", "ren4", "ren5", "ren6", "ren7", "ren8", "ren9", "ren10"];
	override readonly refusals = { nan: 22, xin_niang: 23 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		shuitong: right(2, "sees"),
		jiandao: right(3, "sees"),
		gou: right(4, "sees", {
			begins: [show("gou_pao"), meanwhile(moveTo("gou_pao", 2.4, { x: 540 }), hide("gou_pao"))],
		}),
		shouji: right(5, "sees", { reply: 6 }),
		laba: right(7, "likes", { reply: 8 }),
		banlang: right(9, "likes"),
		dianshan: right(19, "sees", {
			skin: "tu",
			begins: [show("feng_shan"), hear(17), now(() => this.blowsOff(`jia_fa ${this.player}`))],
			after: [hide("feng_shan")],
		}),
		dahongbao: right(10, "likes", { appears: ["kou_dai"], from: { figure: "nan", wears: "hongbao" } }),
		xianhua: right(11, "likes", { effID: 18, from: { figure: "nan", wears: "hua" } }),
		lingshi: right(12, "likes"),
		hongbao: losing(13, "hates", { warns: 25 }),
		hongbaodi: losing(16, "hates", { warns: 26 }),
		kou_dai: { answerId: 0, spineName: "nan", before: [hide("kou_dai")], speakId: 20 },
		...Object.fromEntries(this.line.map((one) => [`asks ${one}`, remark(24, { spineName: one })])),
	});
	protected override follows = [
		reminding(
			AT_HAND,
			either(() => this.count < 10, [meanwhile(say(21))]),
		),
	];
	protected override closing = [
		front("nan"),
		loop("nan", "walks"),
		moveTo("nan", 0.6, { x: -60, y: -172, scale: 0.8 }),
		loop("nan", "4247_13"),
		say(14),
		loop("xin_niang", "4247_15"),
		say(15),
		loop("nan", "4247_14"),
		// Until he lies there.
		wait(1),
	];
	/** Nobody wants that coin a second time; what lies on the ground lies there again. */
	protected override revive = [either(() => this._otherNode?.name === "hongbao", [hide("Touch/hongbao")])];

	/** The wind takes it along. */
	private blowsOff(wig: string): Cues {
		return [
			show(wig),
			meanwhile(
				wait(0.2),
				moveTo(wig, 1.6, { x: 250, y: 330, angle: -200 }),
				moveTo(wig, 1, { x: 520 }),
				hide(wig),
			),
		];
	}

	/** Whoever goes doesn't run into the bridegroom. */
	protected override leaves(): LineUp {
		return { to: { x: 640 }, goes: "goes", comes: "walks", inFront: true };
	}
}
