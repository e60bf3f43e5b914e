import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

/** Opens the left side. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ x, y }) => x * 10 - y));
}

/** Opens the right side. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(6, () => playBoard(play, ({ x, y }) => -x * 10 - y));
}
