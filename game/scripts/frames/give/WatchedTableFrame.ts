import { GameApp } from "../../app/GameApp";
import { type Cues, hide, loop, say, show, sound } from "../shared/cues";
import { ItemTableFrame } from "./ItemTableFrame";
import type { ItemTableEntry } from "./itemTable";

const TICK = 0.1;

/**
 * The figure "watcher" looks in now and then; steps can be heard before, and the thing "steps" is seen. The thing "leaving", if there
 * is one, is seen in its last second.
 * Rows made with `secret` are only safe while it is away. A popup stops it.
 */
export abstract class WatchedTableFrame extends ItemTableFrame {
	/** Seconds between two visits, and how long one lasts. */
	protected visits = { away: 6, here: 2.5 };
	/** The watcher's line when it sees a secret row. */
	protected caught = 0;
	/** The line against something secret that is held over its target while the watcher looks in. */
	protected hushes?: number;
	/** Since it went last. */
	protected time = 0;

	/** Whether the watcher looks in just now. */
	get isWatched(): boolean {
		return this.time > this.visits.away;
	}

	/** A row that must not be seen. */
	protected secret(entry: ItemTableEntry): ItemTableEntry {
		return {
			warns: this.hushes,
			...entry,
			safeWhile: () => !this.isWatched,
			early: [sound("yes"), ...this.seen],
		};
	}

	/** The watcher sees "nan" at a secret row. */
	protected get seen(): Cues {
		return [hide("steps"), show("watcher"), loop("watcher", "sees"), loop("nan", "caught"), say(this.caught)];
	}

	protected override opening(): void {
		super.opening();
		this.every(TICK, this.tick);
	}

	private readonly tick = () => {
		if (this.isDecided || GameApp.uiManager?.hasPopup()) return;
		const { away, here } = this.visits;
		const before = this.time;
		this.time = before >= away + here ? 0 : before + TICK;
		const passes = (moment: number) => before <= moment && this.time > moment;
		if (passes(away - 1)) this.perform([sound("steps"), show("steps")]);
		// "nan" holds nothing any more by then.
		if (passes(away))
			this.perform([hide("steps"), this.rest("nan"), show("watcher"), loop("watcher", "idle")]);
		if (passes(away + here - 1)) this.showLeaving(true);
		if (this.time === 0) {
			this.show("watcher", false);
			this.showLeaving(false);
		}
	};

	/** Not everybody who looks in shows that he is about to go. */
	private showLeaving(shown: boolean): void {
		const sign = this.node.descendants().find(({ name }) => name === "leaving");
		if (sign) sign.active = shown;
	}
}
