import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const things = ["aqiang", "lamp", "cactus", "tv", "wardrobe", "broom", "bear", "clock", "sofa", "door"];
	for (const [i, thing] of things.entries()) await play.drag(`eyes${10 - i}`, thing);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("eyes10", "lamp");
	await play.drag("eyes9", "door");
}
