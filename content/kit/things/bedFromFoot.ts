import type { Picture } from "../../../engine";
import { dim, fading, glow, lit } from "../gradients";
import { dark, drawing, light, line, shape } from "../shapes";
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
		const fold = `M${at(0.07, 0.14)}Q${at(0.2, 0.02)} ${at(0.34, 0.06)}Q${at(0.5, 0.16)} ${at(0.66, 0.06)}Q${at(0.8, 0.02)} ${at(0.93, 0.14)}`;
		return (
			fading(
				[
					[0, light(color, 0.16)],
					[0.5, color],
					[1, dark(dim(color), 0.2)],
				],
				(fill) => shape(`${fold}Q${at(0.98, 0.5)} ${at(1, 1)}H0Q${at(0.02, 0.5)} ${at(0.07, 0.14)}z`, fill),
			) +
			// His legs lie below it.
			glow(width * 0.4, height * 0.66, width * 0.1, height * 0.34, light(color, 0.5), 0.8) +
			glow(width * 0.6, height * 0.66, width * 0.1, height * 0.34, light(color, 0.5), 0.8) +
			line(
				`M${at(0.2, 0.34)}Q${at(0.15, 0.6)} ${at(0.16, 0.92)}M${at(0.8, 0.34)}Q${at(0.85, 0.6)} ${at(0.84, 0.92)}M${at(0.5, 0.44)}Q${at(0.48, 0.7)} ${at(0.5, 0.94)}M${at(0.3, 0.36)}Q${at(0.28, 0.48)} ${at(0.3, 0.62)}M${at(0.7, 0.36)}Q${at(0.72, 0.48)} ${at(0.7, 0.62)}`,
				dark(color, 0.14),
				6,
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
