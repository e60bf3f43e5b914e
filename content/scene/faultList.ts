import type { Picture } from "../../engine";
import { at, box, drawing, faint, line, shape } from "../kit/shapes";
import { slotAt } from "./itemScene";
import { type Thing, thing } from "./thing";
import { words } from "./words";

const [COLUMNS, CELL] = [3, 73];

/** An empty place tells how many faults are still to be found. */
const PLACE = drawing("place on a list", CELL - 9, CELL - 9, () =>
	box(0, 0, CELL - 9, CELL - 9, "#6b432626", 12),
);

const WIDTH = 258;

/** A sheet of paper, held by two strips of tape; one of its corners has come loose. */
const sheet = (height: number) =>
	drawing({ name: `list on the wall ${height}`, flat: true }, WIDTH, height, () => {
		const low = height - 8;
		const tape = (x: number, turn: number) => at(x, 12, faint(0.8, box(-28, -9, 56, 18, "#f2d488")), 1, turn);
		return (
			shape(`M6 8H${WIDTH - 6}V${low - 26}L${WIDTH - 34} ${low}H6z`, "#fffaf0") +
			line(`M22 78H${WIDTH - 22}`, "#e58a7a", 3) +
			shape(`M${WIDTH - 6} ${low - 26}L${WIDTH - 34} ${low}L${WIDTH - 36} ${low - 28}z`, "#e3d3b8") +
			tape(34, -24) +
			tape(WIDTH - 34, 24)
		);
	});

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
	return thing(`${who}List`, sheet(height))
		.at(x, 528 - height / 2)
		.holding(
			thing("", head).at(-88, height / 2 - 46),
			words(title, 32, [160, 44], 0x6b4326).at(34, height / 2 - 46),
			places.map(([x, y]) => thing("", PLACE).at(x, y)),
			places.map(([x, y]) => slotAt(x, y, CELL - 7)),
		);
}
