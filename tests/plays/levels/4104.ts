import type { Play } from "../../support/play";

const THINGS = ["skirt", "photo", "bed", "spider", "desk", "floor", "skull", "cabinet", "gourd", "door"];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// She lacks a chain, wherever on her the coin is put.
	await play.drag("coin12", "face");
	await play.wait(1);
	// She hides her face.
	await play.drag("coin11", "face");
	await play.swipe("tongue", "up");
	for (const [i, thing] of ["face", ...THINGS].entries()) await play.drag(`coin${11 - i}`, thing);
}
