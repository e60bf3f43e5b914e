import type { WatchedTableFrame } from "../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../support/play";
import { give } from "./giving";

/** Gives things, each as soon as nobody looks in. */
export async function giveSecretly(play: Play, ...keys: readonly string[]): Promise<void> {
	for (const key of keys) {
		await play.untilOpen();
		await play.until("nobody looks", () => !levelOf<WatchedTableFrame>(play).isWatched);
		await give(play, key);
	}
}
