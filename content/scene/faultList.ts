import type { Picture } from "../../engine";
import { box, drawing } from "../kit/shapes";
import { signboard } from "../kit/things";
import { slotAt } from "./itemScene";
import { type Thing, thing } from "./thing";
import { words } from "./words";

const [COLUMNS, CELL] = [3, 73];

/** An empty place tells how many faults are still to be found. */
const PLACE = drawing("place on a list", CELL - 9, CELL - 9, () =>
	box(0, 0, CELL - 9, CELL - 9, "#6b432626", 12),
);

/**
 * A list "…List" of somebody's faults, with his head and a title on it. Its places show what speaks against him, in the
 * order in which it is found: rows of the table name the list as their `slots`.
 */
export function faultList(who: string, head: Picture, title: string, x: number, count: number): Thing {
	const height = Math.ceil(count / COLUMNS) * CELL + 92;
	const places = Array.from(
		{ length: count },
		(_, i) => [((i % COLUMNS) - 1) * CELL, height / 2 - 112 - Math.floor(i / COLUMNS) * CELL] as const,
	);
	return thing(`${who}List`, signboard({ width: 264, height, style: "wall" }))
		.at(x, 528 - height / 2)
		.holding(
			thing("", head).at(-88, height / 2 - 46),
			words(title, 32, [160, 44], 0x6b4326).at(34, height / 2 - 46),
			places.map(([x, y]) => thing("", PLACE).at(x, y)),
			places.map(([x, y]) => slotAt(x, y, CELL - 7)),
		);
}
