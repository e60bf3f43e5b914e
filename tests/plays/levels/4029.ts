import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// He has no hands yet.
	await play.drag("baby12", "photo");
	await play.drag("Touch/bi", "photo");
	await play.tap("men");
	await play.swipe("chuang_lian", "left");
	await play.untilOpen();
	await play.tap("gui_zi");
	const takers = [
		"mama",
		"gou",
		"cat",
		"yi_jia",
		"yu_gang",
		"photo",
		"baba",
		"mama",
		"mu_ma",
		"baomu",
		"nainai",
		"nainai2",
	];
	for (const [i, taker] of takers.entries()) {
		await play.untilOpen();
		await play.drag(`baby${12 - i}`, taker);
	}
}
