import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("door");
	for (const coin of [1, 2, 3, 4, 5]) {
		await play.untilOpen();
		await play.drag(`Touch/qian${coin}`, "girl");
	}
	await play.tapInTurn("zhong", "men1");
	await give(
		play,
		"yeye2",
		"nai2",
		"qiang2",
		"deng2",
		"dianshi2",
		"hua2",
		"wan2",
		"feng2",
		"chuang2",
		"lu2",
		"zhuozi2",
		"gou2",
	);
}

export async function lostOnShoes(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("door");
	await play.untilOpen();
	await play.drag("Touch/qian2", "yeye");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("door");
	await play.untilOpen();
	await play.drag("Touch/qian1", "shaoji");
}
