import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const spot of [
		"jiezhi",
		"koudai",
		"shou_ji",
		"lao_jiu",
		"you",
		"zuo",
		"xia",
		"youhunsha",
		"zuohunsha",
		"diaodeng",
	]) {
		await play.until(spot, () => play.node(spot).active);
		await play.untilOpen();
		await play.tap(spot);
	}
}

/** The uncle is left alone with the duck. */
export async function lost(play: Play): Promise<void> {
	for (const spot of ["jiezhi", "koudai", "shou_ji"]) {
		await play.until(spot, () => play.node(spot).active);
		await play.untilOpen();
		await play.tap(spot);
	}
	await play.wait(30);
}
