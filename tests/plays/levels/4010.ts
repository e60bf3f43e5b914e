import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Somebody has lost it outside.
	await play.drag("Touch/coin", "outside", { x: 0.7, y: 0.6 });
	for (const item of ["phone", "mirror", "scale"]) {
		await play.untilOpen();
		await play.drag(`Touch/${item}`, "you");
	}
	await play.untilOpen();
	await play.swipe("bao", "up");
	await play.untilOpen();
	await play.drag("Lying/award", "you");
	await play.untilOpen();
	// On the right nobody is left, but he is seen as far as there.
	await play.drag("Lying/leg", "guest4", { x: 0.8, y: 0.6 });
	await play.untilOpen();
	await play.drag("Lying/potato", "huo");
	await play.untilOpen();
	await play.drag("Lying/roasted", "nz");
	await play.untilOpen();
	await play.drag("Touch/pepper", "huo");
}
