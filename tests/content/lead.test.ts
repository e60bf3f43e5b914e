import { expect, test } from "vitest";
import { folk } from "../../content/scene/crowd";
import { hid, type Placed, put } from "../../content/scene/findScene";
import { withLead } from "../../content/scene/lead";
import type { Thing } from "../../content/scene/thing";

const crowd = () => [
	folk("man", -200, -200),
	folk("woman", 200, -200),
	folk("girl", 0, -400, { build: "small" }),
];

/** Who is larger than he was, by his place in the picture. */
function larger(people: Thing[], things: readonly (Placed | Thing)[]): number[] {
	const before = people.map(({ scaleY }) => scaleY);
	withLead(things);
	return people.flatMap(({ scaleY }, i) => (scaleY === before[i] ? [] : [i]));
}

test.each<[string, readonly Placed[], readonly Placed[], number[]]>([
	["whoever stands nearest leads", [], [], [2]],
	["nobody hides a find", [hid(1, "cheese-wedge", 40, -250, 60)], [], []],
	["what lies before his feet stays there", [], [put("cheese-wedge", 0, -400, 60)], [2]],
])("%s", (_, behind, before, lead) => {
	const people = crowd();
	expect(larger(people, [...people.slice(0, 2), ...behind, people[2], ...before])).toEqual(lead);
});

test("the lead keeps his hat on", () => {
	const people = crowd();
	const hat = put("top-hat", 0, -190, 80);
	const shown = withLead([...people, hat]).at(-1) as Placed;
	const { y = 0, height = 0, scaleY = 1 } = people[2];
	expect(shown.y).toBeGreaterThan(y + 0.85 * height * scaleY);
	expect(shown.y).toBeGreaterThan(hat.y);
});
