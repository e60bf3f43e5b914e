import type { Picture } from "../../../engine";
import { fading, glow, lit } from "../gradients";
import { dark, dim, drawing, light, line, shape } from "../shapes";
import { type Make, WOOD } from "./make";

/** The head of a bed that is seen from its foot, with a large pillow before it. */
export function bedHead({ width = 480, height = 330, color = WOOD }: Make = {}): Picture {
	return drawing("head of a bed", width, height, () => {
		const arch = (inset: number) =>
			`M${inset} ${height}V${70 + inset}Q${inset} ${40 + inset} ${40 + inset} ${36 + inset}Q${width / 2} ${inset * 1.6 - 30} ${width - 40 - inset} ${36 + inset}Q${width - inset} ${40 + inset} ${width - inset} ${70 + inset}V${height}z`;
		const [left, right, top, low] = [width * 0.11, width * 0.89, height * 0.42, height * 0.94];
		const middle = width / 2;
		return (
			shape(arch(0), dark(color, 0.22)) +
			lit(color, (fill) => shape(arch(10), fill)) +
			shape(arch(34), dark(color, 0.2)) +
			lit(light(color, 0.1), (fill) => shape(arch(40), fill)) +
			fading(
				[
					[0, "#ffffff"],
					[1, "#cfd8ea"],
				],
				(fill) =>
					shape(
						`M${left} ${top}Q${middle} ${top - 34} ${right} ${top}Q${right + 26} ${top + 4} ${right + 10} ${top + 44}Q${right - 2} ${(top + low) / 2} ${right + 12} ${low - 34}Q${right + 18} ${low} ${right - 10} ${low}H${left + 10}Q${left - 18} ${low} ${left - 12} ${low - 34}Q${left + 2} ${(top + low) / 2} ${left - 10} ${top + 44}Q${left - 26} ${top + 4} ${left} ${top}z`,
						fill,
					),
			) +
			line(
				`M${left + 8} ${top + 22}q30 8 46 34M${right - 8} ${top + 22}q-30 8 -46 34M${left + 10} ${low - 40}q24 -6 40 -24`,
				"#c3cde2",
				6,
			)
		);
	});
}

/** The quilt on it, over somebody whose head is at its upper edge and whose feet are at the lower one. */
export function coverlet({ width = 560, height = 300, color = "#8fb4ee" }: Make = {}): Picture {
	return drawing("quilt from the foot of the bed", width, height, () => {
		const at = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const [bright, shade] = [light(color, 0.5), dark(dim(color), 0.4)];
		// It touches the floor in soft folds.
		const hem = [0.75, 0.5, 0.25, 0].map((x) => `Q${at(x + 0.125, 1.03)} ${at(x, 0.96)}`).join("");
		const fold = `M${at(0.07, 0.14)}Q${at(0.2, 0.02)} ${at(0.34, 0.06)}Q${at(0.5, 0.16)} ${at(0.66, 0.06)}Q${at(0.8, 0.02)} ${at(0.93, 0.14)}`;
		return (
			fading(
				[
					[0, light(color, 0.16)],
					[0.5, color],
					[1, dark(dim(color), 0.2)],
				],
				(fill) =>
					shape(`${fold}Q${at(0.98, 0.5)} ${at(1, 0.96)}${hem}Q${at(0.02, 0.5)} ${at(0.07, 0.14)}z`, fill),
			) +
			// His legs lie below it, and between them and beside them it sinks.
			glow(width * 0.5, height * 0.68, width * 0.07, height * 0.3, shade, 0.45) +
			glow(width * 0.17, height * 0.66, width * 0.09, height * 0.3, shade, 0.4) +
			glow(width * 0.83, height * 0.66, width * 0.09, height * 0.3, shade, 0.4) +
			glow(width * 0.35, height * 0.6, width * 0.11, height * 0.3, bright, 0.85) +
			glow(width * 0.65, height * 0.6, width * 0.11, height * 0.3, bright, 0.85) +
			line(
				`M${at(0.24, 0.4)}Q${at(0.19, 0.66)} ${at(0.2, 0.93)}M${at(0.76, 0.4)}Q${at(0.81, 0.66)} ${at(0.8, 0.93)}M${at(0.46, 0.46)}Q${at(0.49, 0.7)} ${at(0.47, 0.94)}M${at(0.54, 0.46)}Q${at(0.51, 0.7)} ${at(0.53, 0.94)}M${at(0.1, 0.44)}Q${at(0.07, 0.7)} ${at(0.07, 0.92)}M${at(0.9, 0.44)}Q${at(0.93, 0.7)} ${at(0.93, 0.92)}`,
				dark(dim(color), 0.12),
				6,
			) +
			// What is turned back is thick, and throws a shadow.
			line(
				`M${at(0.1, 0.34)}Q${at(0.2, 0.28)} ${at(0.34, 0.32)}Q${at(0.5, 0.4)} ${at(0.66, 0.32)}Q${at(0.8, 0.28)} ${at(0.9, 0.34)}`,
				dark(dim(color), 0.1),
				11,
			) +
			// Turned back at his chin.
			lit(light(color, 0.68), (fill) =>
				shape(
					`${fold}Q${at(0.98, 0.26)} ${at(0.94, 0.32)}Q${at(0.8, 0.25)} ${at(0.66, 0.3)}Q${at(0.5, 0.38)} ${at(0.34, 0.3)}Q${at(0.2, 0.25)} ${at(0.06, 0.32)}Q${at(0.02, 0.26)} ${at(0.07, 0.14)}z`,
					fill,
				),
			)
		);
	});
}
