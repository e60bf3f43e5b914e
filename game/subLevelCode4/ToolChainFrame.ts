import type { TrayItem } from "../scripts/frames/give/ItemTray";
import type { ItemTableEntry } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { type Cues, loop, start } from "../scripts/frames/shared/cues";
import type { Drop } from "../scripts/toolkit/LevelAnswers";
import { seenOf } from "../scripts/toolkit/Triggers";
import { isAlive } from "../scripts/toolkit/whatMatters";

/** What a tool of the chain says, sounds like, and shows. */
export type Link = readonly [name: string, line?: number, effect?: number, more?: ItemTableEntry];

/**
 * A woman does one thing after the other to a man, and what comes of each asks for the next. Tools out of their turn are
 * misses, and the eighth loses.
 */
export abstract class ToolChainFrame extends PropBarFrame {
	protected override introWaits = false;
	protected override revive = [];
	override readonly inOrder = true;
	override readonly misses = 8;
	/** The last tool that nobody has taken fell on a thing. */
	private isOnThing = false;

	/** The links of the chain, with the answers that they count as. */
	protected chain(links: readonly Link[], firstAnswer = 1): Readonly<Record<string, PropTableEntry>> {
		const id = this.constructor.name.slice(5);
		const rows = links.map(([iconName, speakId, effID, more], i): [string, PropTableEntry] => {
			const answerId = i + firstAnswer;
			const spineAnim = [`${id}_${answerId + 1}`, `idle${id}_${answerId + 2}`] as const;
			return [`${i + 1}`, { iconName, speakId, effID, answerId, spineName: "nan", spineAnim, ...more }];
		});
		return Object.fromEntries(rows);
	}

	/** She is all attention while something happens. */
	protected override actOf(entry: ItemTableEntry): Cues {
		return [start("nv", "idle_zhengjing", "idle"), ...super.actOf(entry)];
	}

	protected override notTaken(drop: Drop): void {
		this.isOnThing = !!drop.refuser && !isAlive(seenOf(drop.refuser));
		super.notTaken(drop);
	}

	/** What only lies about has had no tool tried on it. */
	protected override missed(item: TrayItem, hit: boolean): void {
		if (!hit || !this.isOnThing) super.missed(item, hit);
	}

	protected override next(): void {
		this.perform([loop("nv", "idle")]);
		super.next();
	}
}
