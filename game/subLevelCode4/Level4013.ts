import type { Node } from "../../engine";
import { following, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	either,
	hide,
	lookAt,
	loop,
	once,
	run,
	say,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** How often he fetches tea, and the rows for it. */
const TEAS = ["tea", "second tea", "third tea"];

/** A day at the office: whatever keeps him from working is right, and the work itself comes last. */
export class Level4013 extends MapStepFrame {
	protected override total = 0;
	protected override introWaits = false;
	protected override progress = "zhong";
	config = itemTable("nan", {
		breakfast: right(2, "4013_2"),
		tea: right(3, "4013_3_1", { stays: true, after: this.errand() }),
		lunch: right(4, "4013_4", { appears: ["bing_xiang"] }),
		pillow: right(5, "4013_5", { from: { figure: "bao_zhen", full: "idle", empty: "idle2" } }),
		"second tea": right(13, "4013_3_1", { after: this.errand() }),
		phone: right(7, "4013_7", { begins: [loop("men", "idle2")], after: [loop("men", "idle")] }),
		paper: right(8, "4013_8_1", { after: this.errand() }),
		"third tea": right(14, "4013_3_1", { before: [hide("Touch/tea")], after: this.errand() }),
		work: right(10, "4013_11", {
			warns: 18,
			safeAfter: 8,
			early: [
				loop("nan", "4013_12"),
				say(11),
				loop("men", "idle2"),
				lookAt("both"),
				once("nan", "idle3"),
				say(15),
			],
		}),
		bing_xiang: opens("bing_xiang"),
		"clock hands": remark(19),
	});
	override readonly refusals = { "work>dian_nao": 18, ">zhong": 19 };
	/** Whoever works already needn't look busy. */
	protected override follows = [
		following(
			8,
			either(() => !this.given.has("work"), [say(9)]),
		),
	];
	protected override closing = [
		loop("men", "idle2"),
		lookAt("men"),
		say(12),
		lookAt("nan"),
		loop("nan", "idle2"),
		say(16),
		hide("nan"),
		lookAt("desk end"),
		loop("bao_zhen", "wakes"),
		say(17),
	];

	/** He is away for a while, unless he has been given something else to do. */
	private errand(): Cues {
		const does = (motion: string) => () =>
			!this.given.has("work") && this.getSpineAnim("nan") === (motion || this.idleOf("nan"));
		return [
			either(does(""), [
				once("nan", "leaves"),
				either(does("leaves"), [start("nan", "returns", "idle"), wait(2)]),
			]),
		];
	}

	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		const next = key === "tea" && TEAS.find((row) => !this.given.has(row));
		return next || super.rowOf(key, taker, data);
	}

	/** He puts things away again: his hands would be before the clock. */
	protected override between() {
		return [run(() => this.figure("nan")?.letGo())];
	}

	/** The computer is no place to hide work before the day is over. */
	override takes(key: string, taker: Node | null, data = ""): boolean {
		return super.takes(key, taker, data) && (taker?.name !== "dian_nao" || this.has(8));
	}
}
