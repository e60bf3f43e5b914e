import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, () => playBoard(play, ({ y }) => -y));
}
