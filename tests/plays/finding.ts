import { expect } from "vitest";
import { StandsFor } from "../../game/scripts/frames/find/StandsFor";
import type { Play } from "../support/play";
import { middleFree } from "../support/seen";
import { type Direction, pointOf, swipe, tap } from "../support/touch";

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
			// Nobody is reached through.
			if (reveal[0] === "tap") tap(middleFree(play.node(reveal[1]), play.random));
			else if (reveal[0] === "swipe") swipe(middleFree(play.node(reveal[1]), play.random), reveal[2]);
			else await play.drag(reveal[1], reveal[2]);
			await play.wait(4);
		}
		await findAll(play);
	};
}

/** Takes away what lies over a target of a click level, one after the other: with a tool, by a tap, or by a swipe. */
async function uncover(play: Play, target: string): Promise<void> {
	const covers = play.node("map").children.filter(({ name }) => name.replace(/\++$/, "") === target);
	for (const { name } of covers.reverse()) {
		const cover = `map/${name}`;
		if (play.has(`tool${name}`)) await play.drag(`tool${name}`, cover);
		else await play.tap(cover);
		for (const way of ["up", "down", "left", "right"] as const)
			if (play.node(cover).active) await play.swipe(cover, way);
	}
	// What has been taken away is seen for a moment.
	await play.wait(0.7);
}

/** Whoever presses the middle of what a hint rings finds that: the name of what he finds. */
function meantByHint(play: Play, name: string): string | undefined {
	const entry = [`Tips/${name}_1`, `Tips/${name}`, `click/${name}`].find((path) => play.has(path));
	const rung = play.node(entry ?? name);
	const middle = pointOf(rung.child("ringed") ?? rung);
	return play.node("click").children.find((one) => one.active && one.shape?.(middle, true))?.name;
}

/** Taps every target of a click level; where two stand for the same find, now the one, now the other. */
export async function clickAll(play: Play): Promise<void> {
	await play.untilOpen();
	const targets = play.node("click").children;
	const names = [...new Set(targets.map((target) => target.name))];
	for (const [i, name] of names.entries()) {
		const twins = targets.filter((target) => target.name === name);
		if (!twins[0].active) await uncover(play, name);
		expect(meantByHint(play, name), `what is in the middle of the ring round ${name}`).toBe(name);
		// What one picture lacks is seen in the other one.
		const seen = twins.filter((target) => target.get(StandsFor));
		const target = (seen.length ? seen : twins)[i % (seen.length || twins.length)];
		const { thing, isPart } = target.get(StandsFor) ?? {};
		tap(thing && !isPart ? middleFree(thing, play.random) : target);
		// Whoever has marvelled at it stands as before.
		await play.wait(1.5);
	}
}
