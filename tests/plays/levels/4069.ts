import { SUSPECTS } from "../../../game/subLevelCode4/Level4069";
import type { Play } from "../../support/play";

/** Draws a portrait: variants are counted from the first one on. */
async function draw(play: Play, portrait: readonly number[]): Promise<void> {
	await play.until("the next witness", () => play.node("huamian").inPlay && play.node("que_ding").active);
	await play.untilOpen();
	for (const [feature, variant] of portrait.entries()) {
		// The shorter way round.
		const way = variant > 3 ? -1 : 1;
		const steps = way < 0 ? 6 - variant : variant - 1;
		for (let step = 0; step < steps; step++) await play.tap(`arrow ${feature} ${way}`);
	}
	await play.tap("que_ding");
	await play.wait(1);
}

export async function won(play: Play): Promise<void> {
	for (const one of SUSPECTS) await draw(play, one);
}

export async function lost(play: Play): Promise<void> {
	for (const [i, one] of SUSPECTS.entries()) await draw(play, i === 1 ? [1, 1, 1, 1] : one);
}
