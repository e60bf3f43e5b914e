import type { Play } from "../../support/play";

const HANDS = Array.from({ length: 12 }, (_, i) => `s${i + 1}`);

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("pillow", "drawer");
	await play.untilOpen();
	await play.drag("Touch/kettle", "cup");
	await play.untilOpen();
	await play.drag("Touch/pot", "mug");
	const gifts = [
		"gloves",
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
		await play.drag(`Touch/${gift}`, HANDS[i]);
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
