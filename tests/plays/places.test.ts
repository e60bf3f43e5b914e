import { afterEach, expect, test } from "vitest";
import { kitchen } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { area } from "../../content/scene/thing";
import { draggable } from "../../content/scene/toolkit";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { PlacesFrame } from "../../game/scripts/frames/move/PlacesFrame";
import { Play } from "../support/play";
import { drag } from "../support/touch";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => play.close());

/** Three people, each in another one's place. */
class Level9937 extends PlacesFrame {
	protected override intro = [];
	protected readonly people = ["near", "far", "farther"];
	config = itemTable("", {
		near: right(undefined, undefined, { spineName: "near" }),
		far: right(undefined, undefined, { spineName: "far" }),
		farther: right(undefined, undefined, { spineName: "farther" }),
	});
}

const PLACES = { farther: [-220, 0, 0.4], far: [200, -120, 0.5], near: [0, -400, 0.8] } as const;

test("whoever changes places is as large there as the other one was, and as near", async () => {
	const stands = { farther: "near", far: "farther", near: "far" } as const;
	const items = { near: { onto: "at near" }, far: { onto: "at far" }, farther: { onto: "at farther" } };
	play = await openTrial(Level9937, () =>
		itemScene(Level9937, {
			place: kitchen(),
			things: () => [
				Object.entries(PLACES).map(([name, [x, y, size]]) =>
					area(`at ${name}`, x, y, 190 * size, 420 * size).anchor(0.5, 0),
				),
				(["farther", "far", "near"] as const).map((place) => {
					const [x, y, size] = PLACES[place];
					return draggable(person(stands[place], "man").at(x, y).scaled(size), stands[place]);
				}),
			],
			items,
			voices: {},
			lines: {},
		}),
	);
	const order = () =>
		["near", "far", "farther"]
			.map((name) => play.node(name))
			.sort((a, b) => a.siblingIndex - b.siblingIndex)
			.map(({ name, scaleX }) => [name, scaleX]);
	// Where he doesn't belong nobody changes with him, even if the other one belongs where he has come from.
	await play.drag("far", "at farther");
	await play.wait(1);
	expect(order()).toEqual([
		["near", 0.4],
		["farther", 0.5],
		["far", 0.8],
	]);
	// The head of the one who stands there is his place, too.
	await play.drag("near", "at near", { x: 0.5, y: 1.02 });
	await play.wait(1);
	expect(order()).toEqual([
		["far", 0.4],
		["farther", 0.5],
		["near", 0.8],
	]);
	// Picked up and put back, he still stands before the others.
	await play.drag("far", "at far");
	await play.wait(1);
	expect(order()).toEqual([
		["farther", 0.4],
		["far", 0.5],
		["near", 0.8],
	]);
});

test("whoever is held by his head belongs to the place under the finger, though he hangs over the row before it", async () => {
	play = await Play.open(4134);
	await play.untilOpen();
	const [one, other, place] = ["nan1", "jiao_dao_zhu_ren", "at nan1"].map((name) => play.node(name));
	drag(one.toWorld({ x: 0, y: 330 }), other.toWorld({ x: 0, y: 200 }));
	await play.wait(2);
	expect(one.position).toEqual(place.position);
});

test("whoever is lifted and let go beside his place goes nowhere, though another one reaches over him", async () => {
	play = await Play.open(4111);
	await play.untilOpen();
	const [one, home] = [play.node("sleeper"), play.node("sleeper").position];
	const head = one.toWorld({ x: -50, y: 330 });
	drag(head, { x: head.x - 60, y: head.y });
	await play.wait(2);
	expect(one.position).toEqual(home);
});
