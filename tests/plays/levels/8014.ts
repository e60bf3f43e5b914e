import { expect } from "vitest";
import type { Play } from "../../support/play";
import { turnOf } from "../replying";

/** Names count only once the song has been asked for, which nobody writes out; two errors are forgiven. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("content/1");
	expect(turnOf(play), "not yet heard").toBe(1);
	for (let question = 1; question <= 10; question++) {
		await play.tap("play");
		if (question === 2) {
			await play.tap("play");
			expect(play.node("duihua").children.filter(({ active }) => active)).toEqual([]);
			for (const wrong of [5, 7]) await play.tap(`content/${wrong}`);
		}
		await play.tap(`content/${question}`);
		expect(turnOf(play)).toBe(question + 1);
	}
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("play");
	for (const wrong of [2, 3, 4, 5, 6]) await play.tap(`content/${wrong}`);
}
