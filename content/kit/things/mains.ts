/*
 * Draws small electrical things as fixed pictures, each layered from the back to the front in
 * pixels of its own; only the plug takes a colour, which is also part of its name.
 */
import type { Picture } from "../../../engine/assets/picture";
import { box, disc, line, picture } from "../shapes";

// What hangs on the mains.

/** It glows behind its bars. */
export const fanHeater = (): Picture =>
	picture(
		"fan heater",
		130,
		120,
		() =>
			box(6, 6, 118, 100, "#f7f4ee", 16) +
			box(18, 18, 94, 62, "#59606b", 8) +
			line("M26 32H104M26 48H104M26 64H104", "#ff7a3d", 8) +
			disc(36, 94, 7, "#e2574c") +
			box(20, 104, 22, 14, "#c6ccd4", 4) +
			box(88, 104, 22, 14, "#c6ccd4", 4),
	);

/** The end of a cord that lies about. */
export const cordPlug = (color = "#3a3640"): Picture =>
	picture(
		`plug on its cord ${color}`,
		70,
		110,
		() =>
			line("M35 0Q20 24 36 46", "#59606b", 8) +
			box(12, 44, 46, 40, color, 9) +
			box(20, 82, 8, 22, "#c6ccd4", 2) +
			box(42, 82, 8, 22, "#c6ccd4", 2),
	);

/**
 * All the openings are strokes of a single path, mirrored about x = 32, the middle of the plate.
 */
export const socket = (): Picture =>
	picture(
		"socket",
		64,
		64,
		() =>
			box(0, 0, 64, 64, "#ffffff", 11) +
			line("M24 11V25M40 11V25M32 34V43M22 44L16 54M42 44L48 54", "#59606b", 6),
	);
