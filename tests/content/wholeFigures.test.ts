import { expect, test } from "vitest";
import { person } from "../../content/scene/people";
import { wholeFigures } from "../../content/scene/wholeFigures";

const WHOLE = [-350, 350] as const;
/** Everybody is 95 wide to both sides. */
const seen = (...places: readonly number[]) =>
	wholeFigures(
		places.map((x, i) => person(`${i}`, "man").at(x, 0)),
		[-100, 100],
		500,
		WHOLE,
	);

test("a part of a picture goes aside or grows rather than cut somebody in two", () => {
	expect(seen(0)).toEqual([-250, 250]);
	const [from, to] = seen(0, 215);
	expect(from).toBeLessThanOrEqual(-100);
	expect(to).toBeGreaterThanOrEqual(300);
	const [left, right] = seen(-215, 0, 215);
	expect(left).toBeLessThanOrEqual(-300);
	expect(right).toBeGreaterThanOrEqual(300);
});

test("what has to be seen is seen, though somebody else is cut by it", () => {
	const [from, to] = wholeFigures([person("", "man").at(0, 0)], [20, 340], 300, WHOLE);
	expect([from <= 30, to >= 330]).toEqual([true, true]);
});
