import type { SliceFrame } from "../../game/scripts/frames/move/SliceFrame";
import { levelOf, type Play } from "../support/play";

/** Chops so many times, no faster than a finger does, while the knife goes. */
export async function chop(play: Play, times: number): Promise<void> {
	await play.until("the knife", () => levelOf<SliceFrame>(play).isStart);
	for (let chops = 0; chops < times; chops++) {
		await play.tap("chop");
		await play.wait(0.08);
	}
}
