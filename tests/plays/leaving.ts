import { clock } from "../../engine";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import type { Play } from "../support/play";
import { watchers } from "../support/touch";

/** Milliseconds in which a player finds the pause button, and then the way home. */
const WAY_HOME = 100;

/** Watches a play, and tells in the end whether a player who had left right after his last move would have won. */
export function watchLastMove(play: Play): { end(): boolean } {
	let isSafe = false;
	let stop = () => {};
	const watcher = {
		down: () => stop(),
		up: () => {
			stop();
			isSafe = false;
			stop = clock.after(WAY_HOME, () => {
				isSafe = play.level.isAsGoodAsWon;
			});
		},
	};
	watchers.add(watcher);
	return {
		end() {
			watchers.delete(watcher);
			stop();
			// What flows and falls can still go wrong.
			return isSafe || play.level instanceof PhysicsStageFrame;
		},
	};
}
