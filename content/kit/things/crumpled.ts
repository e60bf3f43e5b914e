import { at, line, picture, shape } from "../shapes";

/** A ball of paper, round its middle, with its shaded side and the creases between its faces. */
const BALL = "M-18 -7Q-18 -17 -7 -18L2 -21L13 -16Q21 -9 19 1L20 9Q15 18 6 18L-5 20L-14 15Q-22 8 -18 -7z";
const SHADE = "M20 1L19 9Q15 18 6 18L-5 20L-14 15Q2 17 8 8T20 1z";
const CREASES = "M-7 -18L-3 -7L-17 -2M-3 -7L8 -4L13 -16M8 -4L6 8L-8 5L-3 -7M6 8L18 5";
/** As they have rolled off: no two lie alike. */
const HEAP = [
	[24, 74, 20, 10],
	[64, 80, 15, 80],
	[106, 72, 23, -30],
	[162, 82, 13, 140],
	[48, 48, 18, 200],
	[82, 56, 14, 50],
	[130, 46, 15, 100],
] as const;

const ball = (x: number, y: number, size: number, turn = 0) =>
	at(x, y, shape(BALL, "#fdfdff") + shape(SHADE, "#d9e0ee") + line(CREASES, "#bccadf", 1.6), size / 20, turn);

/** One page that somebody has written on and crumpled. */
export const paperBall = picture(
	"ball of crumpled paper",
	92,
	92,
	() =>
		ball(46, 46, 42) +
		at(46, 46, line(BALL, "#8796b3", 1.8) + line(CREASES, "#a9b6cd", 1.6), 2.1) +
		line("M22 46L38 50M20 56L36 61M44 20L56 14M46 28L62 21M48 50L58 46", "#4a5670", 2.4),
);

/** A heap of crumpled paper: tissues, or what went wrong. */
export const crumpledPaper = picture("crumpled paper", 190, 100, () =>
	HEAP.map(([x, y, size, turn]) => ball(x, y, size, turn)).join(""),
);

/** Out of a roll, with an end that one can tie. */
export const paperWad = picture(
	"wad of soft paper",
	92,
	92,
	() =>
		shape("M50 46L92 60L86 90L38 76z", "#e6ecf6") +
		line("M56 62L84 72M52 72L78 82", "#bccadf", 2.5) +
		ball(38, 38, 36) +
		at(38, 38, line(BALL, "#a9b6cd", 1.8), 1.8),
);
