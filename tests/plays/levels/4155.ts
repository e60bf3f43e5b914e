import type { Play } from "../../support/play";

const HANDS = Array.from({ length: 12 }, (_, i) => `s${i + 1}`);

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/gloves", HANDS[0]);
	// Whoever has got something takes nothing more, not even hot water.
	await play.drag("Touch/pot", HANDS[0]);
	await play.tapInTurn("pillow", "drawer");
	await play.untilOpen();
	await play.drag("Touch/kettle", "cup");
	await play.untilOpen();
	await play.drag("Touch/pot", "mug");
	const gifts = [
		"polish",
		"ring",
		"yarn",
		"dumpling",
		"envelope",
		"bandage",
		"tile",
		"tea",
		"water",
		"lotion",
		"homework",
	];
	for (const [i, gift] of gifts.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${gift}`, HANDS[i + 1]);
	}
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/kettle", "s9");
}

export async function lostHotWater(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/pot", "s2");
}
