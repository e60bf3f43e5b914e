import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Lying/potato", "huo");
	await play.untilOpen();
	await play.drag("Lying/roasted", "nz");
	await play.untilOpen();
	await play.swipe("bao", "up");
	await play.untilOpen();
	await play.drag("Touch/pepper", "huo");
	for (const item of [
		"Touch/coin",
		"Touch/phone",
		"Touch/mirror",
		"Touch/scale",
		"Lying/leg",
		"Lying/award",
	]) {
		await play.untilOpen();
		const inside = ["guest1", "guest2", "guest3", "guest4"].some((name) => play.node(name).x > -400);
		await play.drag(item, inside ? "zuo" : "you");
	}
}
