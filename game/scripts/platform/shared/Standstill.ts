import { clock, engine } from "../../../../engine";

/** Milliseconds after its begin in which a touch was still meant for what the video covers. */
const COVERING = 3000;
/** Milliseconds that the host has to say how a video ended, once the player is back. */
const CLOSING = 1000;

/** Nothing in the game moves, runs out or ends while a video covers it. */
export class Standstill {
	private stopListening = () => {};

	constructor(private readonly what: "scene" | "all" = "scene") {}

	/**
	 * The game stands from now on. No limit of time tells that a video has been closed: its last picture may stay open
	 * for long. But a touch that reaches the game does: then `uncovered` is called, unless the host speaks first.
	 */
	begin(uncovered?: () => void): void {
		this.stopListening();
		engine.pause(this.what);
		if (!uncovered) return;
		const covered = clock.now + COVERING;
		let stopWaiting: (() => void) | null = null;
		const touched = () => {
			if (clock.now >= covered) stopWaiting ??= clock.after(CLOSING, uncovered);
		};
		engine.scene.on("touched", touched, this);
		this.stopListening = () => {
			engine.scene.off("touched", touched, this);
			stopWaiting?.();
		};
	}

	/** The game goes on. */
	end(): void {
		this.stopListening();
		engine.resume(this.what);
	}
}
