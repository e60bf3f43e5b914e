import { GameApp } from "../../app/GameApp";
import { meanwhile, say } from "../shared/cues";
import type { Voice } from "../shared/StageFrame";
import { keyOf } from "./itemTable";
import { PropBarFrame, type PropTableEntry } from "./PropBarFrame";

/** The tools of a level by their names, in the order of the tray; the name stands under each. */
export function toolTable<K extends string>(
	tools: Readonly<Record<K, PropTableEntry>>,
): Readonly<Record<K, PropTableEntry>> {
	const seen = new Set<string>();
	const named = Object.entries<PropTableEntry>(tools).map(([row, tool]) => {
		const name = keyOf(row);
		const isNew = !seen.has(name);
		seen.add(name);
		return [row, isNew ? { iconName: name, ...tool } : tool];
	});
	return Object.fromEntries(named);
}

/** Makes the rows of a level's tools: the answer, the figure that shows the tool at work, and what must come before. */
export const toolsOf =
	(level: number) =>
	(
		answerId: number,
		spineName: string,
		needs: readonly string[] = [],
		more: Partial<PropTableEntry> = {},
	): PropTableEntry => ({
		answerId,
		spineName,
		needs,
		spineAnim: [`${level}_${answerId + 1}`, `idle${level}_${answerId + 1}`],
		...more,
	});

/** How far above or below the place of work automatic play may drop a tool. */
const AI_REACH = 200;

/**
 * Tools are pulled out of a tray and used on a target, from the first moment on. Most of them need
 * others; one that must come last loses the level when it is used too early.
 */
export abstract class ToolTrayFrame extends PropBarFrame {
	/** A tool that is heard takes the word from whoever speaks. */
	protected override voice: Voice = "words";
	protected override introWaits = false;
	protected override shuffled = false;
	override readonly misses: PropBarFrame["misses"] = "heard";
	/** The place of work. */
	protected target = "jiao";
	/** Whether the level can play by itself. */
	protected playsItself = true;
	/** The line that asks for the first tool, if the player is stuck: those for the others follow. */
	protected wish = 0;

	protected override opening(): void {
		super.opening();
		// What comes before the tray can't be played automatically.
		if (!this.playsItself || !GameApp.dataManager.isAiPlay || !this.trays.length) return;
		this.showMask();
		GameApp.eventManager.emit("isStartEvent");
		this.aiLogic();
	}

	/** The line that asks for the next tool. */
	protected override help(): void {
		super.help();
		const answers = Object.values(this.config).map(({ answerId = 0 }) => answerId);
		const next = answers.filter((id) => id && !this.isFound(id)).sort((a, b) => a - b)[0];
		if (this.wish && next) this.helpWith(meanwhile(say(this.wish + next - 1)));
	}

	/** Automatic play: drops any tool about where it is needed, until none is left. */
	aiLogic(): void {
		const place = this.thing(this.target);
		if (!place || this.isDecided) return;
		const { x, y } = this.node.toLocal(place.toWorld());
		this.trays[0].dropAny({ x, y: y + (2 * Math.random() - 1) * AI_REACH }, () => this.aiLogic());
	}
}
