import type { Picture } from "../../../engine";
import { fadingFrom, glow, lit } from "../gradients";
import { box, dark, dim, drawing, light, line, picture, shape } from "../shapes";

/** What is seen of the pillow below his head. */
export const pillowEdge = (): Picture =>
	drawing("edge of the pillow", 220, 60, () =>
		shape("M4 30Q20 4 60 20Q110 36 160 18Q206 4 216 34Q212 58 176 56H40Q6 58 4 30z", "#fff3df"),
	);

/**
 * A quilt over somebody who lies there, his head to the left: his belly, his drawn-up knees and his toes stand up under it,
 * and it falls over the edge of the bed. `chin` is how far down it begins at his neck, as a share of its height.
 */
export function quilt(width: number, height: number, color: string, chin = 0.42): Picture {
	return drawing("quilt", width, height, () => {
		const at = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const top = `M${at(0.02, chin)}C${at(0.08, 0.08)} ${at(0.18, 0.04)} ${at(0.28, 0.05)}C${at(0.42, 0.05)} ${at(0.46, 0.06)} ${at(0.54, 0.05)}C${at(0.59, 0.04)} ${at(0.61, 0.01)} ${at(0.68, 0.01)}C${at(0.77, 0.01)} ${at(0.78, 0.2)} ${at(0.85, 0.22)}C${at(0.88, 0.22)} ${at(0.89, 0.13)} ${at(0.93, 0.13)}Q${at(0.985, 0.14)} ${at(0.985, 0.44)}`;
		const hem = `Q${at(0.9, 0.98)} ${at(0.8, 0.91)}T${at(0.6, 0.92)}T${at(0.4, 0.91)}T${at(0.2, 0.92)}T${at(0.03, 0.92)}`;
		const spot = (x: number, y: number, wide: number, high: number, fill: string, strength: number) =>
			glow(
				Math.round(width * x),
				Math.round(height * y),
				Math.round(width * wide),
				Math.round(height * high),
				fill,
				strength,
			);
		const [bright, shade] = [light(color, 0.5), dark(dim(color), 0.4)];
		return (
			fadingFrom(
				0,
				height,
				[
					[0, light(color, 0.2)],
					[0.5, color],
					[0.64, dark(color, 0.14)],
					[1, dark(dim(color), 0.2)],
				],
				(fill) => shape(`${top}L${at(0.99, 0.9)}${hem}z`, fill),
			) +
			// What is round under it catches the light, and what lies between is in the shade.
			spot(0.5, 0.42, 0.09, 0.28, shade, 0.3) +
			spot(0.81, 0.48, 0.08, 0.25, shade, 0.3) +
			spot(0.31, 0.28, 0.13, 0.22, bright, 0.75) +
			spot(0.65, 0.26, 0.08, 0.24, bright, 0.85) +
			spot(0.92, 0.3, 0.05, 0.15, bright, 0.75) +
			line(
				`M${at(0.66, 0.3)}Q${at(0.61, 0.6)} ${at(0.62, 0.86)}M${at(0.71, 0.3)}Q${at(0.78, 0.6)} ${at(0.74, 0.84)}M${at(0.36, 0.44)}Q${at(0.4, 0.64)} ${at(0.38, 0.85)}M${at(0.93, 0.4)}Q${at(0.92, 0.6)} ${at(0.88, 0.84)}M${at(0.52, 0.58)}Q${at(0.5, 0.7)} ${at(0.51, 0.86)}`,
				dark(dim(color), 0.12),
				6,
			) +
			// It is thick: its edge is sewn round.
			line(`M${at(0.985, 0.9)}${hem}`, light(color, 0.24), 12) +
			// Turned back at his chin.
			lit(light(color, 0.72), (fill) =>
				shape(
					`M${at(0.01, chin + 0.04)}C${at(0.05, chin * 0.48)} ${at(0.1, 0.05)} ${at(0.17, 0.04)}Q${at(0.25, 0.06)} ${at(0.22, 0.26)}C${at(0.17, 0.5)} ${at(0.18, 0.7)} ${at(0.2, 0.88)}Q${at(0.19, 0.99)} ${at(0.1, 0.97)}Q${at(0.02, 0.99)} ${at(0.01, 0.9)}Q${at(-0.01, 0.66)} ${at(0.01, chin + 0.04)}z`,
					fill,
				),
			)
		);
	});
}

/** Folded twice, as it lies in a cupboard, with a white band round it. */
export const foldedQuilt = (color = "#e5525f"): Picture =>
	picture(
		`folded quilt ${color}`,
		120,
		76,
		() =>
			box(2, 44, 116, 32, dark(color, 0.2), 14) +
			box(2, 23, 116, 34, color, 14) +
			box(2, 1, 116, 34, light(color, 0.12), 14) +
			line("M12 35H108M12 57H108", dark(color, 0.28), 4) +
			box(66, 1, 30, 34, "#fff3e0", 4) +
			[16, 34, 52].map((x) => line(`M${x} 13l6 6M${x + 6} 13l-6 6`, "#fff3e0", 3)).join(""),
	);
