import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

/** Opens the sides first: what falls there passes the cat by. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ x }) => x < 3 || x > 7));
}

/** Lets everything fall onto the right end of the shelf. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ x }) => x > 4 && x < 8));
}
