import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (const gift of [
		"honey>bear",
		"shoes>swan",
		"salad>swan",
		"quilt>bear",
		"rope>swan",
		"mirror>swan",
		"meat>bear",
		"sign>bear",
		"crown>swan",
	]) {
		const [thing, guest] = gift.split(">");
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, guest);
	}
	await play.untilOpen();
	await play.drag("bear", "swan");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	for (const thing of ["honey", "shoes", "salad", "quilt", "rope", "mirror", "meat", "sign", "crown"]) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, "swan");
	}
	await play.untilOpen();
	await play.drag("swan", "bear");
}

/** Who has given something to the wrong one needn't go on to the end. */
export async function lostSoon(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/honey", "swan");
	await play.untilOpen();
	await play.drag("bear", "swan");
}
