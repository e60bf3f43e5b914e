import type { Play } from "../../support/play";

async function check(play: Play, guest: number, ...things: readonly number[]): Promise<void> {
	for (const thing of things) await play.tap(`p${3 * (guest - 1) + thing}`);
	await play.tap(`fangxing${guest}`);
	await play.wait(1.2);
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("fine1");
	for (const guest of [1, 2, 3, 4, 5]) await check(play, guest, 1, 2, 3);
}

/** One thing has been overlooked. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	for (const guest of [1, 2, 3, 4, 5]) await check(play, guest, 1, ...(guest === 2 ? [] : [2]), 3);
}
