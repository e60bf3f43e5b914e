import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { line, markup, picture, repainted } from "../shapes";

/** The fish of the icons, from its highlights to its shadows. */
const SCALES = ["#a3cdd0", "#4ea3c0", "#3081a2", "#206588"];
const painted = (size: number, ...colors: readonly string[]) =>
	repainted(
		markup(icon("fish", size)),
		Object.fromEntries(SCALES.map((scale, i) => [scale, colors[i] ?? scale])),
	);

export const goldfish = (size: number): Picture =>
	picture(`goldfish ${size}`, size, size, () => painted(size, "#ffd264", "#ffb52e", "#f5992a", "#e2701b"));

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
