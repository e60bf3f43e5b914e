import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { grip } from "../handle";
import { box, dark, disc, light, line, oval, picture, shape } from "../shapes";

/** For boiling water: its spout is at the left, its handle above. */
export const kettle = (color = "#e0463f"): Picture =>
	picture(
		`kettle ${color}`,
		130,
		120,
		() =>
			line("M34 58Q30 7 70 7T106 58", "#3a3640", 9) +
			shape("M40 88L6 44L24 34L54 62z", dark(color, 0.24)) +
			oval(15, 39, 11, 6, "#3a3640") +
			lit(color, (fill) => shape("M24 106Q22 52 70 48Q118 52 116 106Q70 120 24 106z", fill)) +
			box(24, 103, 92, 11, dark(color, 0.34), 5) +
			oval(70, 50, 28, 8, light(color, 0.35)) +
			disc(70, 38, 8, "#3a3640") +
			line("M40 72Q34 82 35 94", light(color, 0.6), 7),
	);

/** For the pot; `holds` is the colour of what is in it. */
export const ladle = (holds = "#8b94a3"): Picture =>
	picture(
		`ladle ${holds}`,
		110,
		110,
		() =>
			line("M50 62L100 10", "#8b94a3", 11) +
			shape("M6 62H70Q70 102 38 102T6 62z", "#c3cddb") +
			oval(38, 62, 32, 10, holds),
	);

/** With a wooden handle, upright in a cook's hand: for soup and all that swims in it. */
export const longLadle = (): Picture =>
	picture(
		{ name: "ladle with a long handle", held: grip(0, -0.2) },
		130,
		230,
		() =>
			line("M65 12V150", "#8a5230", 13) +
			line("M65 118V166", "#a9b4c4", 10) +
			shape("M28 160H102Q102 194 65 194T28 160z", "#b9c4d2") +
			oval(65, 160, 37, 9, "#7f8b9c"),
	);

/** With four prongs. */
export const fork = (): Picture =>
	picture(
		{ name: "fork", held: grip(0, 0.25) },
		60,
		180,
		() =>
			line("M30 76V170", "#8b94a3", 13) +
			line("M28 80V166", "#dfe6ee", 4) +
			shape("M8 8V54Q8 80 30 84Q52 80 52 54V8H44V46H37V8H23V46H16V8z", "#aab4c2") +
			line("M12 12V54Q14 70 26 76", "#dfe6ee", 4),
	);
