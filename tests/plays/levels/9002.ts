import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

/** Opens the sides first: what falls there passes the duck by. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ x }) => -Math.abs(x - 5)));
}

/** Lets everything fall onto the right end of the shelf. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ x }) => Math.abs(x - 6.6)));
}
