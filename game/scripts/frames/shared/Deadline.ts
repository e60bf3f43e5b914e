import { GameApp } from "../../app/GameApp";
import type { LevelBase } from "./LevelBase";

const TICK = 0.1;

/** A limit of time within a level: it stands while a popup is open, and starts anew when the player has taken back a loss. */
export class Deadline {
	/** Seconds that are left. */
	private left: number;

	constructor(
		private readonly level: LevelBase,
		private readonly seconds: number,
		private readonly late: () => void,
	) {
		this.left = seconds;
		level.every(TICK, this.tick);
	}

	/** Takes the limit away. */
	stop(): void {
		this.level.cancel(this.tick);
	}

	private readonly tick = () => {
		if (this.level.isDecided) this.left = this.seconds;
		else if (!GameApp.uiManager?.hasPopup()) this.left -= TICK;
		if (this.left > 0) return;
		this.left = this.seconds;
		this.late();
	};
}
