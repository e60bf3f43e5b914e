import type { Play } from "../support/play";
import { type Direction, tap } from "../support/touch";

/** Finds every spot that is shown; one may bring out others. */
export async function findAll(play: Play): Promise<void> {
	await play.untilOpen();
	for (const spot of play.node("touchBoard").children)
		if (spot.active) await play.tap(`touchBoard/${spot.name}`);
}

/** What brings out a hidden thing. */
type Reveal = ["tap", string] | ["swipe", string, Direction] | ["drag", string, string];

/** Brings out what is hidden, one thing after the other, then finds everything. */
export function revealing(...reveals: Reveal[]): (play: Play) => Promise<void> {
	return async (play) => {
		for (const reveal of reveals) {
			await play.untilOpen();
			if (reveal[0] === "tap") await play.tap(reveal[1]);
			else if (reveal[0] === "swipe") await play.swipe(reveal[1], reveal[2]);
			else await play.drag(reveal[1], reveal[2]);
			await play.wait(4);
		}
		await findAll(play);
	};
}

/** Taps every target of a click level that is shown; where two stand for the same find, now the one, now the other. */
export async function clickAll(play: Play): Promise<void> {
	await play.untilOpen();
	const targets = play.node("click").children;
	const names = [...new Set(targets.map((target) => target.name))];
	for (const [i, name] of names.entries()) {
		const twins = targets.filter((target) => target.name === name && target.active);
		if (!twins.length) continue;
		tap(twins[i % twins.length]);
		await play.wait(0.1);
	}
}
