import { CODE, TEETH } from "../../../game/subLevelCode4/Level4180";
import type { Play } from "../../support/play";
import { give } from "../giving";

/** Types the code that is stuck to the safe, whatever has been typed before. */
export async function openSafe(play: Play): Promise<void> {
	const cleared = [...CODE].map(() => "delect");
	for (const key of [...cleared, ...CODE, "yes"]) {
		await play.tap(`mimasuo/${key}`);
		await play.wait(0.1);
	}
}

/** All teeth but the last one lie about; that one is in the safe. */
export async function won(play: Play): Promise<void> {
	await give(play, ...TEETH.slice(0, -1));
	await play.untilOpen();
	await play.tap("baoxiangui");
	// Every digit counts as soon as the keys are there.
	await play.wait(0.4);
	await openSafe(play);
	await play.wait(0.6);
	await give(play, ...TEETH.slice(-1));
}
