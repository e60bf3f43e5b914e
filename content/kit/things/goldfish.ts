import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { dots, line, markup, picture, repainted } from "../shapes";

/** The fish of the icons, from its highlights to its shadows. */
const SCALES = ["#a3cdd0", "#4ea3c0", "#3081a2", "#206588"];
const painted = (size: number, ...colors: readonly string[]) =>
	repainted(
		markup(icon("fish", size)),
		Object.fromEntries(SCALES.map((scale, i) => [scale, colors[i] ?? scale])),
	);

export const goldfish = (size: number): Picture =>
	picture(`goldfish ${size}`, size, size, () => painted(size, "#ffd264", "#ffb52e", "#f5992a", "#e2701b"));

/** Brown and spotted: it sucks the dirt off the stones. */
export const cleanerFish = (size: number): Picture =>
	picture(
		`cleaner fish ${size}`,
		size,
		size,
		() =>
			painted(size, "#e3c59a", "#b08a5c", "#866240", "#5a3f2a") +
			dots(
				"#4a3220",
				size / 30,
				[
					[0.4, 0.36],
					[0.52, 0.32],
					[0.62, 0.4],
					[0.5, 0.74],
					[0.62, 0.68],
					[0.7, 0.54],
					[0.86, 0.46],
					[0.86, 0.62],
				].map(([x = 0, y = 0]) => [size * x, size * y] as const),
			),
	);

/** Red, with barbels at its mouth. */
export const carp = (size: number): Picture =>
	picture(`carp ${size}`, size, size, () => {
		const at = (x: number, y: number) => `${(size * x).toFixed(1)} ${(size * y).toFixed(1)}`;
		return (
			painted(size, "#ffc9a8", "#f26a3d", "#d9401f", "#a32a16") +
			line(
				`M${at(0.1, 0.6)}Q${at(0.04, 0.68)} ${at(0.08, 0.76)}M${at(0.16, 0.62)}Q${at(0.12, 0.72)} ${at(0.18, 0.78)}`,
				"#a32a16",
				size / 38,
			)
		);
	});
