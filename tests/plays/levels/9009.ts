import { expect } from "vitest";
import { Label } from "../../../engine";
import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(3, () => playBoard(play, ({ y }) => -y));
	expect(play.node("tally").get(Label)?.text).toBe("100/100");
}

/** Looks on. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.wait(40);
}
