import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The wrong way opens nothing.
	await play.swipe("fridge", "right");
	for (const cover of ["fridge", "red cloth", "cupboard"]) await play.swipe(cover, "left");
	await play.swipe("lid", "up");
	for (const cover of ["crate", "blue cloth"]) await play.swipe(cover, "right");
	await give(play, "fish", "greens", "shrimp", "carrot", "mushroom", "corn", "meat", "egg", "salt", "ginger");
}

export const lost = (play: Play) => give(play, "corn", "firecracker");

/** He tastes it before he falls. */
export const lostSoap = (play: Play) => give(play, "soap");
