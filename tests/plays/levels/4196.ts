import type { Play } from "../../support/play";

async function pack(play: Play, ...things: readonly string[]): Promise<void> {
	await play.untilOpen();
	for (const thing of things) await play.tap(thing);
	await play.tap("over");
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("over");
	await play.tap("shouji");
	await play.drag("wifi", "shouji");
	await play.drag("pj", "bjl");
	await pack(play, "chuang", "kongtiao", "shejiao", "shiwu");
}

export const lost = (play: Play) => pack(play, "chuang", "nanyou", "nvyou", "diannao");
