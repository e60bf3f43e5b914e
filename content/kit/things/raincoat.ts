/*
 * Layers a coat from flat shapes: the sleeves come first, so that the body covers their inner
 * ends, and the drops of rain come last.
 */
import { disc, line, mirrored, oval, picture, shape } from "../shapes";

/**
 * The picture and the mirroring share it: a cuff at x 2 comes out at 138.
 */
const WIDTH = 140;

/** Yellow and shiny, with a hood and wide sleeves: the rain runs off. */
export const raincoat = picture("raincoat", WIDTH, 126, () => {
	const sleeve = shape("M50 34Q24 40 2 92L26 104L50 72z", "#eeb01a") + line("M5 88L28 100", "#b9820c", 6);
	return (
		sleeve +
		mirrored(WIDTH, sleeve) +
		shape("M48 32H92Q104 74 110 118Q70 128 30 118Q36 74 48 32z", "#ffd23c") +
		shape("M70 2Q98 6 96 36Q84 46 70 46T44 36Q42 6 70 2z", "#f7c02a") +
		oval(70, 27, 17, 16, "#9a6a0c") +
		line("M70 46V121M42 90H58M82 90H98", "#b9820c", 5) +
		[62, 80, 98].map((y) => disc(77, y, 4, "#7a520a")).join("") +
		line("M49 54Q42 76 40 104", "#fff3b8", 5) +
		[
			[30, 62],
			[94, 70],
			[50, 110],
			[116, 84],
		]
			.map(([x, y]) => shape(`M${x} ${y - 12}q10 13 0 18q-10 -5 0 -18z`, "#4fb4ee"))
			.join("")
	);
});
