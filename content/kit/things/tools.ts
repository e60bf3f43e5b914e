/*
 * Draws hand tools as strings of SVG pieces joined in painting order, so a later piece covers an
 * earlier one. Drawings passed to leaning are laid out around the origin, with negative
 * coordinates, while those passed to tool count from 0 0 at a corner, so a piece can't move
 * between the two without new numbers. The rope is built when its function is called; the others
 * are made as the module loads.
 */
import type { Picture } from "../../../engine/assets/picture";
import { box, disc, line, picture, shape, times } from "../shapes";
import { BRIGHT, leaning, STEEL, tool } from "./handTool";

// What people work with.

export const tape = tool(
	"tape",
	() =>
		shape("M50 84H96l-5 7l5 7H50z", "#ffe39a") +
		disc(46, 52, 42, "#f5b730") +
		disc(46, 52, 34, "#ffd77a") +
		disc(46, 52, 20, "#b97d3c") +
		disc(46, 52, 14, "#fff7e6"),
);

export const pliers = leaning(
	"pliers",
	() =>
		line("M8 -4Q24 16 14 48", "#e23f44", 13) +
		line("M-8 -4Q-24 16 -14 48", "#ff6a5e", 13) +
		shape("M-3 2L-20 -16Q-22 -40 -2 -50V-14z", STEEL) +
		shape("M3 2L20 -16Q22 -40 2 -50V-14z", BRIGHT) +
		disc(0, -4, 8, "#6d7888"),
);

export const spade = leaning(
	"spade",
	() =>
		box(-5, -18, 10, 62, "#b97d3c", 4) +
		box(-16, 42, 32, 12, "#8b5a34", 6) +
		shape("M-20 -14H20V-34Q16 -54 0 -62Q-16 -54 -20 -34z", STEEL) +
		line("M0 -20V-48", BRIGHT, 6),
);

/** Its claw gets under whatever is nailed down. */
export const crowbar = leaning(
	"crowbar",
	() =>
		line("M-4 50V-30Q-4 -50 14 -50Q28 -50 30 -36", "#b3303a", 13) +
		line("M-7 46V-30Q-7 -46 8 -52", "#e8656a", 4) +
		shape("M20 -40L40 -42L36 -20L30 -30L25 -19z", BRIGHT) +
		shape("M-11 44H3L0 62H-8z", BRIGHT),
);

export const chainsaw = tool(
	"chainsaw",
	() =>
		line("M44 66H87", "#6d7888", 24) +
		line("M46 66H86", BRIGHT, 12) +
		line("M46 52h4M58 52h4M70 52h4M82 52h4M46 80h4M58 80h4M70 80h4M82 80h4", "#4b4f5c", 7) +
		line("M14 46Q14 20 36 24T50 46", "#4b4f5c", 10) +
		box(4, 42, 48, 46, "#ff8a3d", 10) +
		box(12, 52, 26, 8, "#ffd9b8", 4) +
		box(0, 58, 12, 16, "#4b4f5c", 4),
);

/** A garden hose, rolled up, with its nozzle. */
export const gardenHose = tool(
	"garden hose",
	() =>
		line("M54 92Q8 92 12 56T58 22T88 60T54 78T32 56T58 44", "#3f9f5a", 13) +
		line("M54 92Q76 95 82 85", "#3f9f5a", 13) +
		shape("M74 75L94 67L98 82L84 92z", "#f2b940"),
);

/** In two loops, bound in the middle. */
export const bundleOfRope = (): Picture =>
	picture("bundle of rope", 130, 100, () => {
		// One strand is a figure of eight through 65 50. T mirrors the control point before it:
		// with inwards 0, the left loop's 14 -8 turns into 6 108 around its end at 10 50, which
		// closes the loop below.
		const strand = (inwards: number, color: string, width: number) =>
			line(
				`M65 50Q${14 + inwards} ${-8 + inwards} ${10 + inwards} 50T65 50Q${116 - inwards} ${-8 + inwards} ${120 - inwards} 50T65 50`,
				color,
				width,
			);
		// The binding has to follow the strands, as it hides where they cross.
		return [
			line("M70 56Q92 92 122 88", "#8a6232", 12) + line("M70 56Q92 92 122 88", "#e3bb72", 8),
			[0, 13].map((inwards) => strand(inwards, "#8a6232", 13) + strand(inwards, "#e3bb72", 8)).join(""),
			box(53, 24, 24, 52, "#8a6232", 7),
			times(4, (i) => line(`M57 ${33 + i * 11}L73 ${29 + i * 11}`, "#f0cf92", 8)),
		].join("");
	});
