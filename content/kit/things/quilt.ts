import type { Picture } from "../../../engine";
import { lit } from "../gradients";
import { dark, drawing, light, line, shape } from "../shapes";

/** A quilt over somebody who lies there, his head to the left: his belly and his feet can be seen under it. */
export function quilt(width: number, height: number, color: string): Picture {
	return drawing("quilt", width, height, () => {
		const at = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const top = `M${at(0.02, 0.42)}C${at(0.1, 0.02)} ${at(0.3, -0.02)} ${at(0.46, 0.08)}S${at(0.68, 0.16)} ${at(0.77, 0.08)}C${at(0.82, -0.02)} ${at(0.95, -0.02)} ${at(0.97, 0.3)}`;
		const hem = `Q${at(1.01, 0.66)} ${at(0.97, 0.92)}Q${at(0.86, 1.02)} ${at(0.74, 0.93)}T${at(0.5, 0.94)}T${at(0.26, 0.93)}T${at(0.03, 0.95)}`;
		return (
			lit(color, (fill) => shape(`${top}${hem}z`, fill)) +
			line(
				`M${at(0.2, 0.5)}Q${at(0.5, 0.62)} ${at(0.95, 0.52)}M${at(0.18, 0.74)}Q${at(0.5, 0.84)} ${at(0.95, 0.74)}M${at(0.36, 0.1)}Q${at(0.42, 0.5)} ${at(0.38, 0.93)}M${at(0.6, 0.3)}Q${at(0.64, 0.6)} ${at(0.61, 0.93)}M${at(0.82, 0.12)}Q${at(0.86, 0.5)} ${at(0.83, 0.94)}`,
				dark(color, 0.14),
				4,
			) +
			line(`M${at(0.77, 0.1)}Q${at(0.73, 0.26)} ${at(0.64, 0.3)}`, dark(color, 0.24), 6) +
			// Turned back at his chin.
			shape(
				`M${at(0.02, 0.42)}Q${at(0.06, 0.2)} ${at(0.14, 0.12)}L${at(0.22, 0.2)}Q${at(0.14, 0.5)} ${at(0.15, 0.95)}L${at(0.02, 0.95)}Q${at(-0.01, 0.7)} ${at(0.02, 0.42)}z`,
				light(color, 0.7),
			)
		);
	});
}
