import { afterEach, expect, test } from "vitest";
import { posing } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { scarf } from "../../content/kit/things/scarf";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { engine, type Point, topmost } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { isDrawnAt } from "../../game/scripts/toolkit/drawnAt";
import { levelOf, Play } from "../support/play";
import { placesOf } from "../support/seen";
import { drag } from "../support/touch";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => play.close());

const from = (wears: string) => right(undefined, undefined, { from: { figure: "nan", wears } });

/** Everything that can be taken is on one man. */
class Level9931 extends ItemTableFrame {
	protected override intro = [];
	config = itemTable("nv", { coat: from("coat"), scarf: from("scarf"), hat: from("hat"), bag: from("bag") });
}

test("whatever somebody wears is taken where it is seen, also while he leans, and after he has been moved", async () => {
	play = await openTrial(Level9931, () =>
		itemScene(Level9931, {
			place: bareWall(),
			things: () => [
				person(
					"nan",
					"man",
					{},
					{ idle: posing({ handR: [120, 60], lean: 16, head: 12 }, { watches: "right" }) },
					{
						coat: { clothes: "robe", top: "red" },
						scarf: { wears: scarf() },
						hat: { hat: icon("top-hat", 150) },
						bag: { holds: icon("handbag", 120) },
					},
				).at(-150, -250),
				person("nv", "woman").at(200, -250),
			],
			items: {
				coat: { look: "coat" },
				scarf: { look: "scarf" },
				hat: { look: "top-hat" },
				bag: { look: "handbag" },
			},
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	for (const x of [-150, 40]) {
		play.node("nan").x = x;
		await play.wait(0.1);
		for (const name of ["coat", "scarf", "hat", "bag"]) {
			const places = placesOf(play.node(`Touch/${name}`));
			const felt = places.filter((place) => topmost(engine.scene, place)?.name === name);
			// They lie one over the other, and so do his arms.
			expect(felt.length / places.length, `${name} at ${x}`).toBeGreaterThan(name === "coat" ? 0.5 : 0.75);
		}
	}
	await play.drag("Touch/hat", "nv");
	expect(play.node("Touch/hat").active).toBe(false);
});

test.each([
	["pulled down by her headphones, bows", 4021, "erji", 150],
	["pulled down by her headphones, squats", 4201, "erji", 150],
	["pressed where she has her handkerchief, weeps", 4229, "shoupa", 0],
] as const)("who can't be given what she has is meant herself: she is %s", async (_what, id, thing, down) => {
	play = await Play.open(id);
	await play.untilOpen();
	const places = placesOf(play.node(`Touch/${thing}`));
	const at = places.find((place) => topmost(engine.scene, place)?.name === thing)!;
	drag(at, { x: at.x, y: at.y - down });
	const { count } = levelOf<ItemTableFrame>(play);
	expect([count, play.node(`Touch/${thing}`).active]).toEqual([1, true]);
});

test("nobody feels her coat through the door of the cab in which she sits", async () => {
	play = await Play.open(4212);
	await play.untilOpen();
	const coat = play.node("Touch/coat");
	const places = placesOf(coat);
	const isBehind = (at: Point) => ["cab", "board"].some((name) => isDrawnAt(play.node(name), at));
	const feltOf = (some: readonly Point[]) =>
		some.filter((at) => topmost(engine.scene, at) === coat).length / some.length;
	expect(feltOf(places.filter(isBehind))).toBeLessThan(0.1);
	expect(feltOf(places.filter((at) => !isBehind(at)))).toBeGreaterThan(0.5);
});
