import type { Play } from "../../support/play";

/** What sticks out of her dress is part of it. */
const THINGS = ["tail", "photo", "bed", "spider", "desk", "floor", "skull", "cabinet", "gourd", "door"];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// She hides her face: the coin comes back, and is good for her neck.
	await play.drag("coin12", "face");
	await play.drag("coin12", "body");
	await play.swipe("tongue", "up");
	for (const [i, thing] of ["face", ...THINGS].entries()) await play.drag(`coin${11 - i}`, thing);
}
