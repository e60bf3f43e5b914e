import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	answer,
	aside,
	type Cues,
	grab,
	hear,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";
import { seenOf } from "../scripts/toolkit/Triggers";

/** A princess wants to see the lanterns in town, and her room must look as if she were asleep in it. */
export class Level4236 extends SpotTableFrame {
	protected override intro = [hear(18), say(1, 2, 3)];
	/** What she is offered herself belongs to somebody else tonight, or beside her bed. */
	override readonly refusals = {
		"3>nv1": 23,
		"6>nv1": 24,
		"5>nv2": 25,
		"9>nv1": 26,
		"4>nv2": 27,
		"4>nv1": 28,
		">chuang_hu": 32,
	};
	protected override readonly trueUntil = { 32: "9" };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(4, "hua", "chuang", "nv2", "can_zhuo", "fancai", "di_ban"),
		3: right(6, "4236_8", {
			spineName: "nv2",
			skin: "yi_fu2",
			// A drumstick is stronger than joy.
			after: [now(() => [loop("nv2", this.given.has("8") ? "4236_9" : "proud")])],
		}),
		// It gets dark on the wall, too, where the parrot sits.
		// Her boots are gone into the drawer, which may be open.
		6: right(9, "idle2", {
			spineName: "di_ban",
			begins: [now(() => (this.given.has("chouti") ? [loop("chouti", "idle3")] : []))],
		}),
		chouti: does(
			aside("latch"),
			now(() => this.drawer()),
		),
		7: right(10, "idle2", { spineName: "chuang_hu", begins: [loop("qiang", "idle2")] }),
		8: right(11, "4236_9", { spineName: "nv2" }),
		9: right(12, "idle3", {
			...this.rope,
			safeAfter: 8,
			warns: 20,
			early: [
				now(() => [loop("chuang_hu", this.given.has("7") ? "idle3" : "idle4")]),
				...this.caught(15, 17),
			],
		}),
		// She sits in the window: by then she takes it as well.
		"9>nv1": right(12, "idle3", { ...this.rope, answerId: 9, either: true, needs: 8 }),
		deng: remark(29),
		10: right(13, "idle2", { spineName: "men", safeAfter: 9, warns: 21, early: this.caught(16, 18) }),
	});
	protected override follows = [this.remindsOf(8, "9", 22)];
	protected override closing = [
		loop("nv1", "waves"),
		hear(17),
		show("piao"),
		moveTo("piao", 0.6, { x: -40, y: -265 }),
		say(14),
		loop("nv1", "caught"),
		say(19),
	];
	protected override revive = [];

	/** Spots lie over figures: what is offered at one is offered to whoever is there. */
	protected override rowOf(key: string, target: Node | null, data = ""): string {
		return super.rowOf(key, target && seenOf(target), data);
	}

	override refuse(key: string, target: Node | null): void {
		super.refuse(key, target && seenOf(target));
	}

	/** Somebody has put a slip of paper there; later her boots are on top of it. */
	private drawer(): Cues {
		const [look, line] = this.given.has("6") ? ["idle3", 31] : ["idle2", 30];
		return [loop("chouti", `${look}`), meanwhile(answer(+line))];
	}

	/** It hangs out of the window, and she is on her way. */
	private get rope(): ItemTableEntry {
		return { spineName: "chuang_hu", before: [moveBy("nv1", 0.5, { x: 60, y: 70 })] };
	}

	private caught(line: number, sound: number): Cues {
		// Nobody is left whom her maid could hold.
		return [loop("nv1", "caught"), say(line), hear(sound), loop("nv2", "alone"), grab("nv1"), wait(0.6)];
	}
}
