import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	takeOff,
	unseen,
	wear,
} from "../scripts/frames/shared/cues";

/** The two young women: the granddaughter, and her grandmother, who has wished for it. */
type Woman = "nv_1" | "nv_2";

/** A grandmother is as young as her granddaughter for a day. What belongs to whom? */
export class Level4070 extends ItemTableFrame {
	protected override waits = false;
	protected override intro = [
		hide("Touch"),
		say(1),
		once("nai_nai", "4070_1"),
		unseen(
			hide("nai_nai", "dangao"),
			show("nv_1", "nv_2", "Touch"),
			moveTo("nai_nai", 0, { x: 262 }),
			loop("nai_nai", "idle2"),
		),
		meanwhile(say(25)),
	];
	config = itemTable("", {
		...this.belongs("jiaya", "nv_2", 2),
		...this.belongs("zuoye", "nv_1", 4),
		...this.belongs("ran_fa_gao", "nv_1", 6),
		...this.belongs("qunzi", "nv_2", 8),
		...this.belongs("gou", "nv_2", 10),
		...this.belongs("huaban", "nv_1", 12),
		...this.belongs("maoxian", "nv_2", 14),
		...this.belongs("shanzi", "nv_2", 16),
		// Whoever has sent it waits below in his car, and she has dyed her hair for him.
		...this.belongs("qing_shu", "nv_1", 18, {
			before: [moveBy("pao_che", 0.5, { x: -70 }), hide("pao_che"), takeOff("nv_1", "ran_fa_gao")],
		}),
		"lazhu>nv_2": right(21, "4070_lazhu", {
			warns: 29,
			safeAfter: 9,
			early: [run(() => this.updateTipsArray(10)), say(21), this.older, loop("nai_nai", "sulks"), say(23)],
		}),
		"lazhu>nv_1": losing(20, "4070_lazhu", {
			warns: 31,
			after: [unseen(hide("nv_1"), show("lao_nv")), say(28)],
		}),
	});
	protected override closing = [
		this.older,
		show("ba_ba"),
		once("ba_ba", "4070_11"),
		loop("ba_ba", "idle"),
		say(22, 24),
	];

	/** She is as old as before, but still wears what she has got. */
	private get older(): Cue {
		return now(() => [
			unseen(
				hide("nv_2"),
				show("nai_nai"),
				...["qunzi", "shanzi"]
					.filter((one) => this.given.has(`${one}>nv_2`))
					.map((one) => wear("nai_nai", one)),
			),
		]);
	}

	/** Whom she has dyed it for may have driven off already. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		const isGone = row === "ran_fa_gao>nv_1" && this.given.has("qing_shu>nv_1");
		return isGone ? { ...entry, speakId: 30 } : entry;
	}

	/** A thing that is right for one of them; the other one gives it back. */
	private belongs(
		thing: string,
		owner: Woman,
		line: number,
		more: Partial<ItemTableEntry> = {},
	): Record<string, ItemTableEntry> {
		const other: Woman = owner === "nv_1" ? "nv_2" : "nv_1";
		return {
			[`${thing}>${owner}`]: right(line, `4070_${thing}`, { skin: thing, ...more }),
			[`${thing}>${other}`]: { answerId: 0, speakId: line + 1, spineAnim: "4070_no", stays: true },
		};
	}
}
