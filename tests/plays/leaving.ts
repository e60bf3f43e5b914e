import { clock } from "../../engine";
import { DoorChoiceFrame } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import { SliceFrame } from "../../game/scripts/frames/move/SliceFrame";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import type { Play } from "../support/play";
import { watchers } from "../support/touch";

/** What flows, comes through or passes over something can still go wrong after the last move. */
const GOES_ON = [PhysicsStageFrame, DoorChoiceFrame, SliceFrame];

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
				isSafe = play.level.isWon;
			});
		},
	};
	watchers.add(watcher);
	return {
		end() {
			watchers.delete(watcher);
			stop();
			return isSafe || GOES_ON.some((frame) => play.level instanceof frame);
		},
	};
}
