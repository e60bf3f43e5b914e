import { expect, test } from "vitest";
import { folk } from "../../content/scene/crowd";
import { hid, type Placed, put } from "../../content/scene/findScene";
import { giveLead } from "../../content/scene/lead";
import type { Thing } from "../../content/scene/thing";

const crowd = () => [
	folk("man", -200, -200),
	folk("woman", 200, -200),
	folk("girl", 0, -400, { build: "small" }),
];

/** Who is larger than he was, by his place in the picture. */
function larger(people: Thing[], things: readonly (Placed | Thing)[]): number[] {
	const before = people.map(({ scaleY }) => scaleY);
	giveLead(things);
	return people.flatMap(({ scaleY }, i) => (scaleY === before[i] ? [] : [i]));
}

test.each<[string, readonly Placed[], readonly Placed[], number[]]>([
	["whoever stands nearest leads", [], [], [2]],
	["nobody hides a find", [hid(1, "cheese-wedge", 40, -250, 60)], [], []],
	["nobody grows out of his hat", [], [put("top-hat", 0, -180, 80)], []],
	["what lies before his feet stays there", [], [put("cheese-wedge", 0, -400, 60)], [2]],
])("%s", (_, behind, before, lead) => {
	const people = crowd();
	expect(larger(people, [...people.slice(0, 2), ...behind, people[2], ...before])).toEqual(lead);
});
