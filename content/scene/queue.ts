import { nearestLast, type Thing } from "./thing";

/** How those wait behind whom nobody else would be seen: where the next one stands, and how. */
interface ColumnForm {
	readonly at: readonly [x: number, y: number];
	/** To the next column, and up to whoever stands behind in the same one. */
	readonly step: readonly [x: number, y: number];
	/** How many stand behind each other. */
	readonly deep: number;
	readonly size: number;
}

/** Whoever stands behind looks out between those before him, so many columns aside, and is a little smaller. */
const ASIDE = 0.2;
const SMALLER = 0.95;

/**
 * A line too long for the screen: behind the first one the others stand in columns like a choir, so that all faces are seen.
 * Who goes leaves the last place empty, which is in the back row: nobody is left up there without those who hide his feet.
 */
export function inColumns(people: readonly Thing[], { at: [x, y], step, deep, size }: ColumnForm): Thing[] {
	const [first, ...others] = people;
	const columns = Math.ceil(others.length / deep);
	const placed = others.map((one, i) => {
		const behind = Math.floor(i / columns);
		// Nobody stands just behind another one, as on a poster.
		const aside = behind % 2 ? -ASIDE : ASIDE;
		return one
			.at(x + ((i % columns) + aside) * step[0], y + behind * step[1])
			.scaled(size * SMALLER ** behind);
	});
	return [...nearestLast(placed), first];
}

/** A long line, from the first one on: every second one stands a step behind, so that all faces are seen. */
export function inTwoRows(
	people: readonly Thing[],
	[x, y]: readonly [x: number, y: number],
	step: number,
	behind: number,
): Thing[] {
	const placed = people.map((one, i) => one.at(x + i * step, y + (i % 2) * behind));
	return [...placed.filter((_, i) => i % 2), ...placed.filter((_, i) => i % 2 === 0)];
}
