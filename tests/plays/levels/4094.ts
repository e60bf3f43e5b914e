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
		"feather>swan",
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
	for (const thing of ["honey", "shoes", "salad", "quilt", "rope", "mirror", "meat", "sign", "feather"]) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, "swan");
	}
	await play.untilOpen();
	await play.drag("swan", "bear");
}
