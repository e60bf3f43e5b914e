import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

/** Empties the columns in the middle first. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(5, () => playBoard(play, ({ x, y }) => Math.abs(x - 2.6) * 10 + y));
}
