import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import { engine, type Node, type Point, Skeleton, topmost } from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { Differing } from "../../game/scripts/frames/find/Differing";
import type { PropConfigRow } from "../../game/scripts/frames/find/PropStrip";
import { StandsFor } from "../../game/scripts/frames/find/StandsFor";
import { isDrawnAt } from "../../game/scripts/toolkit/drawnAt";
import { render } from "../../tools/stills/png";
import { takeStill } from "../../tools/stills/still";
import { levelOf, Play } from "../support/play";
import { middleFree, placesOf } from "../support/seen";
import { pointOf, tap } from "../support/touch";

/** So many units of the scene are a dot; a channel that is so far off is another colour; so many dots together are seen. */
const [GRAIN, OTHER, SEEN] = [4, 50, 30];

/** What the screen shows, in dots: the colours at a place. */
async function screen(): Promise<(at: Point) => readonly number[]> {
	const { markup, view } = takeStill();
	const [columns, rows] = [Math.round(view.width / GRAIN), Math.round(view.height / GRAIN)];
	// Faded things beside the picture need room.
	const box = [view.x - view.width, -view.y - 2 * view.height, 3 * view.width, 3 * view.height].join(" ");
	const { pixels } = await render(
		`<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${3 * columns}" height="${3 * rows}" viewBox="${box}">${markup}</svg>`,
		{ left: columns, top: rows, right: 2 * columns, bottom: 2 * rows },
	);
	return ({ x, y }) => {
		const dot = Math.floor((view.y + view.height - y) / GRAIN) * columns + Math.floor((x - view.x) / GRAIN);
		return [...pixels.slice(4 * dot, 4 * dot + 3)];
	};
}

/** The patches of two pictures that differ, and where a tap finds nothing in either. */
async function unfound(over: Node, pictures: readonly Node[]): Promise<string[]> {
	const colors = await screen();
	const [upper, lower] = pictures.map((one) => one.child("seen")!);
	const { x: left, y: bottom, width, height } = upper.ownWorldBox();
	const [columns, rows] = [Math.floor(width / GRAIN), Math.floor(height / GRAIN)];
	const placesOf = (i: number): [Point, Point] => {
		const at = {
			x: left + ((i % columns) + 0.5) * GRAIN,
			y: bottom + (Math.floor(i / columns) + 0.5) * GRAIN,
		};
		return [at, lower.toWorld(upper.toLocal(at))];
	};
	const differing = new Set<number>();
	for (let i = 0; i < columns * rows; i++) {
		const [above, below] = placesOf(i).map(colors);
		if (above.some((channel, one) => Math.abs(channel - below[one]) > OTHER)) differing.add(i);
	}
	const beside = (i: number) =>
		[-1, 1].flatMap((aside) => [
			i + aside,
			i + aside * columns,
			i + aside * (columns - 1),
			i + aside * (columns + 1),
		]);
	const isFound = (i: number) =>
		placesOf(i).some((at) => over.children.some((target) => target.holdsPoint(at)));
	// Edges that lie half a dot apart don't count.
	const lost = [...differing].filter((i) => beside(i).every((next) => differing.has(next)) && !isFound(i));
	const free = new Set(lost);
	const patches: string[] = [];
	for (const first of free) {
		const patch = [first];
		free.delete(first);
		for (const i of patch) for (const next of beside(i)) if (free.delete(next)) patch.push(next);
		const { x, y } = upper.toLocal(placesOf(patch[Math.floor(patch.length / 2)])[0]);
		if (patch.length >= SEEN) patches.push(`${patch.length} dots round ${Math.round(x)}, ${Math.round(y)}`);
	}
	return patches;
}

/** Where a player presses what belongs to a place. */
function pressedFor(place: Node): Point {
	const { thing, isPart } = place.get(StandsFor) ?? {};
	return thing && !isPart ? middleFree(thing) : pointOf(place);
}

/** What a tap in the middle of each thing finds instead, before anything else has been found. */
function mistaken(places: readonly Node[]): string[] {
	return places.flatMap((place) => {
		const found = place.inPlay ? topmost(engine.scene, pressedFor(place)) : place;
		return found === place ? [] : [`${place.name}: ${found?.name}`];
	});
}

const levels = levelIds.filter((id) => Math.floor(id / 1000) === 5);

test.each(levels)("level %i: a tap finds what is seen there, whatever has been found before", async (id) => {
	const play = await Play.open(id);
	const over = play.level.node.find("mask/map/click");
	const pictures = over?.get(Differing)?.pictures;
	if (!pictures) await play.untilOpen();
	const faults = pictures ? await unfound(over!, pictures) : mistaken(over?.children ?? []);
	await play.close();
	expect(faults).toEqual([]);
});

test.each([5013, 5015, 5020, 5023, 5027, 5028, 5030, 5031, 5032])(
	"level %i: whoever taps a find twice has found nothing else with it",
	async (id) => {
		const play = await Play.open(id);
		await play.untilOpen();
		const level = levelOf<ClickFindFrame>(play);
		const places = level.targets.filter(({ active }) => active);
		const names = [...new Set(places.map(({ name }) => name))].slice(0, -1);
		const left = [level.isAnswer];
		for (const name of names) {
			const twins = places.filter((one) => one.name === name);
			const at = pressedFor(twins.find((one) => one.get(StandsFor)) ?? twins[0]);
			for (const _ of [1, 2]) tap(at);
			left.push(level.isAnswer);
			// Who stands nearby has marvelled.
			await play.wait(2);
		}
		await play.close();
		expect(left).toEqual(left.map((_, found) => left[0] - found));
	},
);

test.each([
	["the cook's trembling fist", 5005, { x: 650, y: 680 }, "手抖"],
	["the telephone that looks out behind the mask", 5051, { x: 345, y: 655 }, "手机"],
	["the corner of the basket of a bicycle that hangs on its side", 5020, { x: 612, y: 902 }, "钓上单车"],
	["the snout of a pig before a hidden house", 5030, { x: 311, y: 1031 }, "飞天猪"],
	["the trousers of an ape that has taken the keeper's place", 5015, { x: 428, y: 405 }, "换岗了"],
	["a bucket that hides something, and not the car beneath it", 5019, { x: 179, y: 440 }, undefined],
])("a press on %s is meant for that", async (_what, id, at, find) => {
	const play = await Play.open(id);
	await play.untilOpen();
	const level = levelOf<ClickFindFrame & { itemOf(place: Node): PropConfigRow | undefined }>(play);
	const meant = level.targets.find((place) => place.holdsPoint(at));
	const name = meant && level.itemOf(meant)?.name;
	await play.close();
	expect(name).toBe(find);
});

test("whoever goes on pressing the mouse that he has found on the sleeping cat doesn't wake the cat", async () => {
	const play = await Play.open(5006);
	await play.untilOpen();
	const mouse = play.node("map/found0");
	const onTheCat = placesOf(mouse).filter((at) => isDrawnAt(mouse, at) && isDrawnAt(play.node("pg"), at));
	expect(onTheCat.length).toBeGreaterThan(3);
	for (const at of onTheCat.slice(0, 6)) tap(at);
	await play.wait(1);
	const isAsleep = play.node("pg").get(Skeleton)?.animation === "idle";
	expect([levelOf<ClickFindFrame>(play).isAnswer, isAsleep]).toEqual([11, true]);
	await play.close();
});
