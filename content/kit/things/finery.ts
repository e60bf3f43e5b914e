import type { Picture } from "../../../engine/assets/picture";
import { type Color, colorOf } from "../figures/colors";
import { hung } from "../handle";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	faint,
	light,
	line,
	mix,
	oval,
	picture,
	shape,
	times,
} from "../shapes";

/** A pair of stockings, side by side, with their bands at the top. */
export const stockings = (color: Color = "black") => {
	const cloth = colorOf(color);
	const cut =
		"M0 10H27Q27 34 22 52Q24 72 17 94Q20 100 36 104Q44 110 36 114H10Q4 112 6 96Q-2 74 3 52Q0 34 0 10z";
	const leg = (shade: string) =>
		// White ones are seen on white, too.
		line(cut, mix(cloth, "#7d8fb0", 0.6), 5) +
		shape(cut, shade) +
		line("M20 22Q19 40 16 52Q18 70 13 90", mix(cloth, "#ffffff", 0.45), 4) +
		box(-3, 2, 33, 15, mix(cloth, "#ff9db8", 0.75), 6) +
		times(4, (i) => disc(3 + i * 7, 17, 4, mix(cloth, "#ff9db8", 0.75)));
	return drawing(
		`stockings ${color}`,
		92,
		118,
		() => at(44, 0, leg(dark(cloth, 0.16))) + at(8, 0, leg(cloth)),
	);
};

/** A heavy chain with a coin, as whoever shows his wealth wears it. */
export const goldChain = () =>
	drawing(
		"gold chain",
		120,
		110,
		() =>
			line("M27 2Q8 78 60 78T93 2", "#c98a16", 15) +
			line("M27 2Q8 78 60 78T93 2", "#ffcf4a", 9) +
			disc(60, 84, 24, "#c98a16") +
			disc(60, 82, 21, "#ffcf4a"),
	);

/** Red nose, painted mouth and stars round the eyes: over whatever head has it on. */
export const clownMakeUp = () =>
	drawing(
		"clown's make-up",
		190,
		190,
		() =>
			faint(0.85, oval(95, 156, 46, 24, "#ffffff")) +
			line("M62 150Q95 182 128 150", "#e0363f", 11) +
			faint(0.8, shape("M52 62L64 92L52 122L40 92zM131 62L143 92L131 122L119 92z", "#4f9be8")) +
			disc(40, 138, 13, "#ff8a9a") +
			disc(146, 138, 13, "#ff8a9a") +
			disc(95, 126, 17, "#e0363f") +
			disc(89, 120, 5, "#ff9aa0"),
	);

/** A golden one, with a flower and two beads. */
export const hairpin = () =>
	drawing(
		"hairpin",
		150,
		70,
		() =>
			line("M12 58L138 22", "#f2b940", 8) +
			times(5, (i) => at(34, 44, disc(0, -14, 11, "#ff7aa5"), 1, i * 72)) +
			disc(34, 44, 8, "#ffe08a") +
			line("M120 28V58M134 24V50", "#f2b940", 3) +
			disc(120, 60, 6, "#e0463f") +
			disc(134, 54, 6, "#e0463f"),
	);

/** A tie as somebody wears it; on its own it hangs from nothing. */
export const tie = (color = "#5087ff"): Picture =>
	picture(
		{ name: `tie ${color}`, held: hung() },
		56,
		140,
		() =>
			shape("M16 2H40L36 26H20z", dark(color, 0.2)) +
			shape("M20 26H36L52 108L28 138L4 108z", color) +
			line("M14 62L42 48M10 84L46 66", light(color, 0.5), 5),
	);
