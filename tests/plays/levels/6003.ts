import { expect } from "vitest";
import type { Component } from "../../../engine";
import { levelOf, type Play } from "../../support/play";

/** A wrong thing costs time alone; what has been given can't be pressed again. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const level = levelOf<Component & { turn: number; isWaiting: boolean }>(play);
	for (let hero = 1; hero <= 12; hero++) {
		await play.until(`hero ${hero}`, () => level.turn === hero && level.isWaiting);
		if (hero === 2) for (const wrong of [1, 3]) await play.tap(`weapon${wrong}`);
		expect(level.turn).toBe(hero);
		await play.tap(`weapon${hero}`);
	}
}
