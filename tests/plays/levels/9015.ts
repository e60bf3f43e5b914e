import { expect } from "vitest";
import type { Component } from "../../../engine";
import { levelOf, type Play } from "../../support/play";

type Cards = Component & { marks: string; turn: number; isDecided: boolean };

/** Marks the cards one after the other, rightly or not. */
async function judge(play: Play, from: number, to: number, isRight = true): Promise<void> {
	const { marks } = levelOf<Cards>(play);
	for (let card = from; card <= to; card++) {
		const isBad = marks[card - 1] === "2";
		await play.tap(`choose${isBad === isRight ? 2 : 1}`);
		await play.tap(levelOf<Cards & { cards: string[] }>(play).cards[card - 1]);
	}
}

/** Two wrong marks are forgiven, and a judged card can't be judged again. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await judge(play, 1, 2, false);
	await judge(play, 1, 1, false);
	expect(levelOf<Cards>(play).isDecided).toBe(false);
	await judge(play, 3, levelOf<Cards>(play).marks.length);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await judge(play, 1, 3, false);
}
