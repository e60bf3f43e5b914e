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
} from "../scripts/frames/shared/cues";

/** There is time for so many repairs. */
const REPAIRS = 8;

/** The inspector's line about answer 1 is the next one, and so on. */
const FOUND = 20;

/** The new owner of a filthy kitchen has time for eight repairs before the inspection; three things need none. */
export class Level4100 extends SpotTableFrame {
	protected intro = [say(1, 2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		rou: this.repairs("rou", 3),
		chanzi: this.repairs("chanzi", 4),
		jidan: this.repairs("ji_dan", 5),
		chushi: { ...this.repairs("", 6), spineAnim: undefined, before: [swap("chu_shi_shou", "chu_shi_pang")] },
		cai: this.repairs("cai", 7),
		yuzhicai: this.repairs("bing_xiang", 8),
		youyanji: this.repairs("you_yan_ji", 9),
		zaotai: this.repairs("zao_tai", 10),
		kongtiao: this.wastes("kong_tiao", 11),
		qiang: this.wastes("qiang", 12),
		diban: this.wastes("di_ban", 13),
	});
	protected closing = [
		...this.inspection(),
		loop("lao_ban", "cheers"),
		loop("nan", "41100_14"),
		say(16),
		show("feng"),
		moveTo("feng", 0.2, { scale: 2 }),
		moveTo("feng", 0.2, { scale: 1 }),
	];
	protected loss = [
		...this.inspection(),
		loop("nan", "41100_13_1"),
		loop("chu_shi_shou", "caught"),
		loop("chu_shi_pang", "caught"),
		loop("lao_ban", "begs"),
		now(() => [say(this.leftDirty, 15)]),
	];

	/** What the inspector says of the first thing that is still dirty. */
	private get leftDirty(): number {
		const row = Object.keys(this.config).find((one) => !this.given.has(one) && !this.isNeedless(one));
		return FOUND + (row ? (this.config[row].answerId ?? 0) : 0);
	}

	/** Whether a thing needs no repair. */
	isNeedless(row: string): boolean {
		return !this.config[row]?.answerId;
	}

	/** Time has been lost on such a thing: whatever comes now, the inspector will find dirt. */
	get isSpoilt(): boolean {
		return [...this.given].some((row) => this.isNeedless(row));
	}

	private get isLast(): boolean {
		return this.given.size === REPAIRS - 1;
	}

	private repairs(spineName: string, line: number): ItemTableEntry {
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
				lao_ban: { x: -232, y: -540, scale: 1.08 },
				chu_shi_shou: { x: -12, y: -525, scale: 1.22 },
				chu_shi_pang: { x: -12, y: -525, scale: 1.22 },
			}),
			front("lao_ban", "nan"),
			show("nan"),
			once("nan", "come"),
			loop("nan", "idle"),
		];
	}
}
