import { at, line, picture, shape } from "../shapes";

/** A ball of paper, round its middle. */
const BALL = "M-20 4L-14 -12L-4 -8L4 -20L12 -8L20 -6L16 8L18 16L2 14L-8 20L-12 12z";
const HEAP = [
	[28, 74, 22],
	[70, 78, 19],
	[112, 74, 23],
	[156, 80, 17],
	[50, 48, 20],
	[92, 46, 21],
	[132, 52, 17],
	[78, 20, 17],
] as const;

/** A heap of crumpled paper: tissues, or what went wrong. */
export const crumpledPaper = picture("crumpled paper", 190, 96, () =>
	HEAP.map(([x, y, size]) =>
		at(x, y, shape(BALL, "#fdfdff") + line("M-9 2L0 -4L8 4M-2 10L3 2", "#c9d6ea", 2.4), size / 20),
	).join(""),
);
