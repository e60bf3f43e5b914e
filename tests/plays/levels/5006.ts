import { expect } from "vitest";
import type { Play } from "../../support/play";
import { tap } from "../../support/touch";
import { clickAll } from "../finding";

/** The cat turns over twice, and doesn't feel what is beside it. Each find counts once, and the last one is answered before the result comes. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (let taps = 0; taps < 3; taps++) tap(play.node("pg").toWorld({ x: -90, y: 115 }));
	for (let taps = 0; taps < 2; taps++) await play.tap("pg");
	await clickAll(play);
	expect([play.level.layerScript?.curCount, play.node("duihua/11").active]).toEqual([12, true]);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	for (let taps = 0; taps < 3; taps++) await play.tap("pg");
}
