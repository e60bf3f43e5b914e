import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Too early for the computer: it goes back.
	await play.drag("Touch/work", "dian_nao");
	await play.tap("fridge top");
	for (const item of ["tea", "breakfast", "tea", "phone", "paper", "tea"])
		await play.drag(`Touch/${item}`, "nan");
	for (const item of ["lunch", "pillow"]) await play.drag(`Lying/${item}`, "nan");
	await play.drag("Touch/work", "dian_nao");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/breakfast", "nan");
	await play.drag("Touch/work", "nan");
}
