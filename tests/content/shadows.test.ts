import { expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { beach, bedroom } from "../../content/kit/places";
import { board } from "../../content/kit/things";
import { mapOf } from "../../content/scene/findScene";
import { animal, moving, person } from "../../content/scene/people";
import { items, mapScene } from "../../content/scene/stage";
import { area, group, thing } from "../../content/scene/thing";
import { instantiate, type NodeSpec, Skeleton } from "../../engine";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";

const clock = icon("alarm-clock", 100);

/** How many shadows there are in a scene of these things. */
function shadowsOf(place: typeof bedroom | typeof beach, ...things: NodeSpec[]): number {
	return shadowsIn(mapScene({ place: place(), things })[0]);
}

function shadowsIn({ children: [map] = [] }: NodeSpec): number {
	const groups = map.children?.filter(({ components = [] }) =>
		components.some(({ type }) => type === GroundShadows || type.prototype instanceof GroundShadows),
	);
	return groups?.flatMap(({ children = [] }) => children).length ?? 0;
}

test.each([
	["on the wall", 1, () => [thing("", clock).at(0, 200)]],
	["on the floor", 1, () => [thing("", clock).at(0, -300)]],
	["that lies on its corner on the floor", 1, () => [thing("", clock).at(0, -300).turned(40)]],
	["that moves on the floor", 1, () => [moving("", clock).at(0, -300)]],
	[
		"on a board, as the board itself, and one on it",
		3,
		() => [thing("", board()).at(0, 200), thing("", clock).at(0, 260)],
	],
	["in a tray", 0, () => [items([thing("", clock)])]],
	["that flies", 0, () => [thing("", icon("butterfly", 100)).at(0, 200)]],
	["of a person, who has his own", 0, () => [person("", "man").at(0, -250)]],
	["in a group", 1, () => [group("", thing("", clock).at(0, 200))]],
] as const)("a thing %s throws %i shadows", (_where, count, things) => {
	expect(shadowsOf(bedroom, ...things())).toBe(count);
});

test("where things are to be found they throw shadows on walls and boards, too", () => {
	const things = [thing("", board()).at(0, 200), thing("", clock).at(0, 260)];
	expect(shadowsIn(mapOf(bedroom(), things, []))).toBe(3);
});

test("a mirror that nobody can use takes on a little of the wall's colour, and the others don't", () => {
	const mirror = icon("mirror", 100);
	const looksLike = (one: NodeSpec, ...others: NodeSpec[]) => {
		mapScene({ place: bedroom(), things: [one, ...others] });
		return one.components?.[0].settings.picture === mirror;
	};
	expect(looksLike(thing("", mirror).at(0, 200))).toBe(false);
	expect(looksLike(thing("jingzi", mirror).at(0, 200))).toBe(true);
	expect(looksLike(thing("", mirror).at(0, 200), area("jingzi", 0, 200, 100, 100))).toBe(true);
});

test("outdoors there is no wall", () => {
	expect(shadowsOf(beach, thing("", clock).at(0, 200))).toBe(0);
});

test.each([
	["a person", () => person("", "man")],
	["an animal", () => animal("", "cat")],
])("the shadow of %s falls to the same side when he looks the other way", (_, somebody) => {
	const sideOf = (spec: NodeSpec) => {
		const node = instantiate(spec);
		const shadow = node
			.get(Skeleton)
			?.posed()
			.find(({ name }) => name === "shadow");
		return shadow && node.toWorld(shadow).x - node.x;
	};
	const side = sideOf(somebody().at(40, 0));
	expect(side).toBeGreaterThan(5);
	expect(sideOf(somebody().at(40, 0).mirrored())).toBeCloseTo(side!);
});
