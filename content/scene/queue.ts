import type { HeadName, Look, Motions } from "../kit/figures";
import { person } from "./people";
import { nearestLast, type Thing } from "./thing";

/** How people wait: where the first one stands, and how far the next one is behind him. */
interface QueueForm {
	readonly at: readonly [x: number, y: number];
	readonly step: readonly [x: number, y: number];
	/** How large the first one is; each is a little smaller than the one before. */
	readonly size: number;
	readonly motions?: Motions;
}

/**
 * People in a line, called `name` and their numbers from 1 on. Whoever is like all the others is told by his head and his
 * look; somebody else takes the place that he gets.
 */
export function queue(
	name: string,
	people: readonly (readonly [HeadName, Look] | Thing)[],
	{ at: [x, y], step: [stepX, stepY], size, motions }: QueueForm,
): Thing[] {
	return people
		.map((one, i) =>
			("name" in one ? one : person(`${name}${i + 1}`, one[0], one[1], motions))
				.at(x + i * stepX, y + i * stepY)
				.scaled(size * 0.96 ** i),
		)
		.reverse();
}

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
 * Who goes leaves the last place empty, which is behind all others.
 */
export function inColumns(people: readonly Thing[], { at: [x, y], step, deep, size }: ColumnForm): Thing[] {
	const [first, ...others] = people;
	const placed = others.map((one, i) => {
		const behind = i % deep;
		// Nobody stands just behind another one, as on a poster.
		const aside = behind % 2 ? -ASIDE : ASIDE;
		return one
			.at(x + (Math.floor(i / deep) + aside) * step[0], y + behind * step[1])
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
