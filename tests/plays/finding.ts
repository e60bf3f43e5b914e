import type { Play } from "../support/play";
import { tap } from "../support/touch";

/** Finds every spot that is shown, in any order that brings out the others. */
export async function findAll(play: Play): Promise<void> {
	await play.untilOpen();
	for (const spot of play.node("touchBoard").children)
		if (spot.active) await play.tap(`touchBoard/${spot.name}`);
}

/** Taps every target of a click level that is shown; where two stand for the same find, now the one, now the other. */
export async function clickAll(play: Play): Promise<void> {
	await play.untilOpen();
	const targets = play.node("click").children;
	const names = [...new Set(targets.map((target) => target.name))];
	for (const [i, name] of names.entries()) {
		const twins = targets.filter((target) => target.name === name && target.active);
		tap(twins[i % twins.length]);
		await play.wait(0.1);
	}
}
