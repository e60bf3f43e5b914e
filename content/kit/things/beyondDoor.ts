import type { Picture } from "../../../engine/assets/picture";
import { box, disc, line, picture, times } from "../shapes";

/** The hall behind the wall of a room that is cut open: both sides of a door are seen. It goes at (262, 200). */
export const hallBeyond = (): Picture =>
	picture(
		"hall behind the door",
		380,
		2100,
		() =>
			box(0, 0, 380, 1380, "#f6dcae") +
			times(7, (i) => box(18 + i * 60, 0, 26, 1380, "#f0d09a")) +
			box(0, 1340, 380, 40, "#b97a48") +
			box(0, 1380, 380, 720, "#c98a5a") +
			times(5, (i) => line(`M0 ${1440 + i * 96}H380`, "#b3764a", 4)) +
			box(0, 0, 26, 2100, "#e9e2d8") +
			box(0, 0, 8, 2100, "#cfc5b8"),
	);

/** The door in that wall, at (84, -305). */
export const doorFromEdge = (): Picture =>
	picture(
		"door from its edge",
		84,
		1090,
		() =>
			box(29, 0, 26, 1090, "#9a6238", 4) +
			box(29, 0, 9, 1090, "#b9794a", 4) +
			box(14, 440, 56, 8, "#c99a3a") +
			disc(12, 444, 11, "#f3cf6a") +
			disc(72, 444, 11, "#f3cf6a"),
	);
