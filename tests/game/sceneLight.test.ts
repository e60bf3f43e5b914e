/*
 * Builds small scenes, lets them run for a moment and reads the colours in which their nodes are
 * shown. The path is the same throughout: things go through withLight into a map, the map is
 * instantiated and put into the scene, and seconds lets the light take effect. WHITE means that a
 * node is shown untinted, more blue than red means night, and more red than blue means lamplight.
 * After a node is moved or a place is switched, time has to run again before its colour is read.
 */
import { expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bedroom, park, policeStation } from "../../content/kit/places";
import { partlyLit } from "../../content/kit/places/place";
import { drawing } from "../../content/kit/shapes";
import { SCREEN, STREETLIGHT, shining, unlit } from "../../content/kit/shining";
import { lamp } from "../../content/kit/things";
import { drawerTray } from "../../content/scene/drawer";
import { person, turning } from "../../content/scene/people";
import { withLight } from "../../content/scene/sceneLight";
import { items } from "../../content/scene/stage";
import { group, type Thing, thing } from "../../content/scene/thing";
import { engine, instantiate, type Node, type Picture, Skeleton, WHITE } from "../../engine";
import { MORE } from "../../game/scripts/toolkit/SceneLight";
import { freshScene, seconds } from "../engine/stage";

freshScene();

/**
 * A maker and not a single thing, so each scene gets its own; tests find it again by the name
 * "clock".
 */
const clock = () => thing("clock", icon("alarm-clock", 100));
const night = () => park({ time: "night", without: ["lamp"] });

function sceneOf(place: Picture, ...things: Thing[]): Node {
	const map = instantiate(thing("map", place).holding(withLight(things)));
	engine.scene.addChild(map);
	seconds(0.3);
	return map;
}

/**
 * Colours are 0xRRGGBB, so the shift leaves red and the mask in the next function leaves blue.
 */
const red = (color: number) => color >> 16;
const blue = (color: number) => color & 255;

// Night tints a thing only if it stands in the scene itself. Things in a tray or chooser, shining
// or unlit ones, those in the MORE group and those in front of a small day picture keep their own
// colour.
test.each([
	["in a park at night", night, clock, true],
	["in a park by day", park, clock, false],
	["of a level's tray at night", night, () => items([clock()]), false],
	["to choose from at night", night, () => drawerTray("select", 600, 200).holding(clock()), false],
	["that shines at night", night, () => thing("clock", icon("full-moon", 100)), false],
	[
		"left out of the light at night",
		night,
		() => thing("clock", unlit(drawing("snow", 90, 90, () => ""))),
		false,
	],
	["that goes on above the place at night", night, () => group(MORE, clock()), false],
	["in a picture of a day", night, () => group("", thing("", park()).scaled(0.2), clock()), false],
])("a thing %s", (_where, place, made, isCool) => {
	const { shownColor } = sceneOf(place(), made())
		.descendants()
		.find(({ name }) => name === "clock")!;
	if (isCool) expect(red(shownColor)).toBeLessThan(blue(shownColor));
	else expect(shownColor).toBe(WHITE);
});

test("whoever goes to a lamp gets warm light, and loses it when day comes", () => {
	// Hidden at first; it lies over the night park once it is made active.
	const day = thing("day", park()).hidden();
	const man = person("man", "man").at(-350, -250);
	const map = sceneOf(night(), thing("", lamp()).at(300, -100), day, man);
	const node = map.child("man")!;
	const warmth = () => red(node.shownColor) - blue(node.shownColor);
	expect(warmth()).toBeLessThan(0);
	// From 650 away to 40 beside the lamp at x 300.
	node.x = 260;
	seconds(0.3);
	expect(warmth()).toBeGreaterThan(0);
	// The skeleton has a shade of its own besides the node's colour, and it is compared with the
	// daytime one below.
	const atNight = node.get(Skeleton)!.shade;
	expect(atNight).not.toBe(WHITE);
	map.child("day")!.active = true;
	seconds(0.3);
	expect(node.shownColor).toBe(WHITE);
	// His feet are still a little dimmer than his face.
	expect(red(node.get(Skeleton)!.shade)).toBeGreaterThan(red(atNight));
	expect(node.get(Skeleton)!.shade).not.toBe(WHITE);
});

test("what comes out of the tray at night has the light of the scene only while it is there", () => {
	const map = sceneOf(night(), items([clock()]));
	const node = map.descendants().find(({ name }) => name === "clock")!;
	// Kept so that the node can go back to the very parent it came from.
	const tray = node.parent!;
	map.addChild(node);
	seconds(0.3);
	expect(node.shownColor).not.toBe(WHITE);
	tray.addChild(node);
	seconds(0.3);
	expect(node.shownColor).toBe(WHITE);
});

test("by day no lamp is seen to shine", () => {
	const map = sceneOf(
		park(),
		thing(
			"",
			shining(
				drawing("lit", 90, 90, () => ""),
				SCREEN,
			),
		),
	);
	// Even a shining screen adds no "glow" node by day.
	expect(map.descendants().filter(({ name }) => name === "glow")).toEqual([]);
});

test("whoever comes along from the night to a lit place has its light, also where that stands in a group", () => {
	const station = group("station", thing("", policeStation())).hidden();
	// Both stand in front of the night park and, later, of the station, which covers them once it
	// is shown.
	const [thief, time] = [person("thief", "man").at(0, -250), clock().at(0, 400)];
	const map = sceneOf(night(), thing("", lamp()).at(40, -100), station, thief, time);
	const shown = () => ["thief", "clock"].map((name) => map.child(name)!.shownColor);
	expect(shown()).not.toContain(WHITE);
	map.child("station")!.active = true;
	seconds(0.3);
	expect(shown()).toEqual([WHITE, WHITE]);
});

test("a storey of a house covers only itself", () => {
	// Only the storey is drawn as night, inside a park by day. Neither clock is moved, so it is
	// belonging to the house, and not position, that tells them apart.
	const storey = partlyLit(
		drawing("storey", 900, 400, () => ""),
		night(),
	);
	const map = sceneOf(park(), group("house", thing("", storey), clock().called("within")), clock());
	expect(map.find("house/within")!.shownColor).not.toBe(WHITE);
	expect(map.child("clock")!.shownColor).toBe(WHITE);
});

test("a bedroom's lamp is on its wall, and lights what is below it", () => {
	const map = sceneOf(
		bedroom({ time: "night", seed: 1 }),
		clock().at(0, 400),
		clock().called("far").at(0, -500),
	);
	const [near, far] = ["clock", "far"].map((name) => map.child(name)!.shownColor);
	expect(red(near)).toBeGreaterThan(red(far));
});

test("each lamp of a wide park lights up what is near it", () => {
	const lamps = [-710, 190, 1090];
	// Three clocks stand near the lamps, which are 900 apart. The fourth is halfway between two of
	// them, at x 640, and 1.75 times a streetlight's reach lower, so it must stay cool.
	const places = [...lamps.map((x) => [x, 200] as const), [640, 200 - 1.75 * STREETLIGHT.reach] as const];
	const map = sceneOf(park({ time: "night", width: 2700 }), ...places.map(([x, y]) => clock().at(x, y)));
	const clocks = map.descendants().filter(({ name }) => name === "clock");
	expect(clocks.map(({ shownColor }) => red(shownColor) > blue(shownColor))).toEqual([
		true,
		true,
		true,
		false,
	]);
});

test("a lamp that is switched on is as bright as it can be, and lights up who is near", () => {
	// The first picture is the lamp switched off and the second the lit one, which playing "idle2"
	// brings up.
	const light = turning("lamp", lamp({ on: false }), lamp()).at(0, -100);
	const map = sceneOf(night(), light, clock().at(100, 0));
	const [lampNode, near] = ["lamp", "clock"].map((name) => map.child(name)!);
	const before = red(near.shownColor);
	// Switched off, the lamp is tinted by the night like other things; lit, it is shown in full
	// colour.
	expect(lampNode.shownColor).not.toBe(WHITE);
	lampNode.get(Skeleton)!.play("idle2", true);
	seconds(0.3);
	expect(lampNode.shownColor).toBe(WHITE);
	expect(red(near.shownColor)).toBeGreaterThan(before);
});

test("a glow lies over a wide wall, but behind a wide screen that shines", () => {
	const wide = (name: string) => drawing(name, 700, 400, () => "");
	// Both are equally wide, so shining alone decides on which side of the light they end up.
	const [wall, screen] = [wide("hall"), shining(wide("cinema"), SCREEN)];
	const order = withLight([thing("wall", wall), thing("screen", screen), person("guest", "man")]).map(
		({ name }) => name,
	);
	expect(order).toEqual(["wall", "light", "screen", "guest"]);
});

test("a lantern in somebody's hand lights up what is near him", () => {
	// Without a picture the man's hand is empty, which gives the cool value to compare with.
	const warmth = (holds?: Picture) => {
		const map = sceneOf(night(), person("man", "man", { holds }).at(0, -250), clock().at(120, -150));
		const { shownColor } = map.child("clock")!;
		return red(shownColor) - blue(shownColor);
	};
	expect(warmth()).toBeLessThan(0);
	expect(warmth(icon("red-paper-lantern", 130))).toBeGreaterThan(0);
});
