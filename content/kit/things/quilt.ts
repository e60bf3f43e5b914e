import type { Picture } from "../../../engine";
import { dim, fading, lit } from "../gradients";
import { dark, drawing, light, line, shape } from "../shapes";

/**
 * A quilt over somebody who lies there, his head to the left: his belly and his feet can be seen under it. `chin` is
 * how far down it begins at his neck, as a share of its height.
 */
export function quilt(width: number, height: number, color: string, chin = 0.42): Picture {
	return drawing("quilt", width, height, () => {
		const at = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const top = `M${at(0.02, chin)}C${at(0.1, 0.02)} ${at(0.3, -0.02)} ${at(0.46, 0.08)}S${at(0.68, 0.16)} ${at(0.77, 0.08)}C${at(0.82, -0.02)} ${at(0.95, -0.02)} ${at(0.97, 0.3)}`;
		const hem = `Q${at(1.01, 0.66)} ${at(0.97, 0.92)}Q${at(0.86, 1.02)} ${at(0.74, 0.93)}T${at(0.5, 0.94)}T${at(0.26, 0.93)}T${at(0.03, 0.95)}`;
		return (
			fading(
				[
					[0, light(color, 0.2)],
					[0.4, color],
					[1, dark(dim(color), 0.16)],
				],
				(fill) => shape(`${top}${hem}z`, fill),
			) +
			// It falls from his belly and from his feet.
			line(
				`M${at(0.34, 0.16)}Q${at(0.26, 0.5)} ${at(0.32, 0.86)}M${at(0.54, 0.2)}Q${at(0.6, 0.5)} ${at(0.54, 0.84)}M${at(0.88, 0.16)}Q${at(0.92, 0.5)} ${at(0.86, 0.88)}M${at(0.74, 0.2)}Q${at(0.67, 0.4)} ${at(0.71, 0.66)}`,
				dark(color, 0.16),
				6,
			) +
			// Turned back at his chin.
			lit(light(color, 0.66), (fill) =>
				shape(
					`M${at(0.01, chin + 0.04)}C${at(0.05, chin * 0.48)} ${at(0.12, 0.06)} ${at(0.18, 0.07)}Q${at(0.24, 0.1)} ${at(0.21, 0.26)}C${at(0.16, 0.5)} ${at(0.16, 0.7)} ${at(0.18, 0.88)}Q${at(0.17, 0.98)} ${at(0.1, 0.96)}Q${at(0.02, 0.99)} ${at(0.01, 0.9)}Q${at(-0.01, 0.66)} ${at(0.01, chin + 0.04)}z`,
					fill,
				),
			)
		);
	});
}
