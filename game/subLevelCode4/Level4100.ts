import type { Node } from "../../engine";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	type Cues,
	front,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	now,
	once,
	say,
	show,
	swap,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** There is time to look behind so many things. */
const LOOKS = 8;

/**
 * A guest gets into the kitchen of a crooked restaurant before the inspection. Behind eight things is dirt, and three are as
 * clean as they look.
 */
export class Level4100 extends SpotTableFrame {
	protected override intro = [say(1, 2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		rou: this.reveals("rou", 3),
		// Whoever cooks has it in his hand from then on.
		chanzi: {
			...this.reveals("chanzi", 4),
			begins: [wear("chu_shi_shou", "plunger"), wear("chu_shi_pang", "plunger")],
		},
		jidan: this.reveals("ji_dan", 5),
		chushi: {
			...this.reveals("", 6),
			spineAnim: undefined,
			before: [hide("leg"), swap("chu_shi_shou", "chu_shi_pang")],
		},
		cai: this.reveals("cai", 7),
		yuzhicai: this.reveals("bing_xiang", 8),
		youyanji: this.reveals("you_yan_ji", 9),
		zaotai: this.reveals("zao_tai", 10),
		kongtiao: this.wastes("kong_tiao", 11),
		qiang: this.wastes("qiang", 12),
		diban: this.wastes("di_ban", 13),
	});
	protected override closing = [
		...this.inspection(),
		loop("gu_ke", "cheers"),
		...this.cooks("caught"),
		loop("nan", "41100_14"),
		say(16),
		show("feng"),
		moveTo("feng", 0.2, { scale: 2 }),
		moveTo("feng", 0.2, { scale: 1 }),
	];
	protected override loss = [
		...this.inspection(),
		loop("nan", "41100_13_1"),
		loop("gu_ke", "begs"),
		say(14),
		...this.cooks("gloats"),
		now(() => [say(this.given.has("chushi") ? 17 : 15)]),
	];

	/** One of them is on the stage. */
	private cooks(does: string): Cues {
		return [loop("chu_shi_shou", does), loop("chu_shi_pang", does)];
	}

	/** Behind what is as clean as it looks time is lost, and the inspector gets too little to see. */
	override ruins(row: string): boolean {
		return !this.config[row]?.answerId;
	}

	/** A slip of the finger wastes no time. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		return this.ruins(this.rowOf(key, target)) ? "lost" : super.outcomeOf(key, target);
	}

	private get isLast(): boolean {
		return this.given.size === LOOKS - 1;
	}

	private reveals(spineName: string, line: number): ItemTableEntry {
		return right(line, "idle2", { spineName, safeWhile: () => !this.isLast || !this.isSpoilt });
	}

	private wastes(spineName: string, line: number): ItemTableEntry {
		return right(line, "idle2", { spineName, answerId: 0, safeWhile: () => !this.isLast });
	}

	private inspection(): Cues {
		// Whose shadow it was is seen now.
		return [
			wait(0.5),
			hear(1002),
			hide("shadow", "doorLight"),
			// Both make room for him.
			moveAll(0.3, {
				gu_ke: { x: -232, y: -540, scale: 1.08 },
				chu_shi_shou: { x: -12, y: -525, scale: 1.22 },
				chu_shi_pang: { x: -12, y: -525, scale: 1.22 },
			}),
			front("gu_ke", "nan"),
			show("nan"),
			once("nan", "come"),
			loop("nan", "idle"),
		];
	}
}
