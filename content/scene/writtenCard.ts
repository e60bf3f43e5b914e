import { box, drawing, times } from "../kit/shapes";
import { view } from "./stage";
import type { Thing } from "./thing";
import { words } from "./words";

const ROW = 92;
const MARGIN = 20;
/** How much higher the words stand than the middle of the card: it keeps room for its button. */
const RAISED = 20;

/** A card over the scene, as `view` has it, with lines of writing: a chat, a letter, an account book. */
export function writtenCard(
	name: string,
	button: string,
	lines: readonly string[],
	{ paper = "#d9e6ee", slip = "#ffffff" } = {},
): Thing {
	const [width, height] = [340, lines.length * ROW + MARGIN + 4];
	const sheet = drawing(
		`${lines.length} lines on ${paper} and ${slip}`,
		width,
		height,
		() =>
			box(0, 0, width, height, paper, 18) +
			times(lines.length, (i) => box(MARGIN, MARGIN + i * ROW, width - 2 * MARGIN, 76, slip, 24)),
	);
	const highest = height / 2 - MARGIN - 38 - RAISED;
	const rows = lines.map((text, i) => words(text, 42, [270, 60], 0x5a4a3a).at(0, highest - i * ROW));
	return view(name, button, sheet, "", ...rows);
}
