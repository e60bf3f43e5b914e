import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// A closed door takes nobody.
	await play.drag("baby14", "men", { x: 0.5, y: 0.8 });
	await play.swipe("men", "left");
	await play.tap("tv");
	await play.tap("chuang_hu");
	await play.drag("Touch/chuizi", "liefeng");
	const takers = [
		"baba",
		"tv_nv",
		"dog",
		"mu_ma",
		"ge_ge",
		"ye_ye",
		"nai_nai",
		"nai_nai_2",
		"yu_gang",
		"zzw",
		"cat",
		"popo",
		"daishu",
		"ma_ma",
	];
	for (const [i, taker] of takers.entries()) await play.drag(`baby${14 - i}`, taker);
}
