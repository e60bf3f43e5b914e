import { type Component, engine, serviceTimer } from "../../../../engine";
import { GameApp } from "../../app/GameApp";

/** Seconds in which a press still belongs to the game: the last move's own, or one too many. */
const STRAY = 0.6;

/** Whoever presses while the last scene of a level is shown has seen enough of it. */
export class SeenEnough {
	private cancel = () => {};

	constructor(
		private readonly level: Component,
		private readonly enough: () => void,
	) {}

	/** The last scene begins. */
	begin(): void {
		this.end();
		this.cancel = serviceTimer(this.level, STRAY, () => engine.scene.on("fingerdown", this.pressed, this));
	}

	/** It is over, or isn't the last one. */
	end(): void {
		this.cancel();
		engine.scene.off("fingerdown", this.pressed, this);
	}

	private pressed(): void {
		if (GameApp.uiManager?.hasPopup()) return;
		this.end();
		this.enough();
	}
}
