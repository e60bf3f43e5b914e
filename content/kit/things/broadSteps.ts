import type { Picture } from "../../../engine/assets/picture";
import { box, dark, drawing, light, line, times } from "../shapes";
import { type Make, WOOD } from "./make";

/** How deep the uppermost step is: whoever is in the back row stands on it. */
const LANDING = 70;

/** Steps over the whole width, so that a back row looks over the heads of the front one. */
export function broadSteps({ width = 800, height = 190, color = WOOD }: Make = {}): Picture {
	const many = Math.max(2, Math.round((height - LANDING) / 58));
	const each = (height - LANDING) / many;
	return drawing(
		"broad steps",
		width,
		height,
		() =>
			box(0, 0, width, height, light(color, 0.22)) +
			times(many, (i) => {
				const y = LANDING + i * each;
				return (
					box(0, y, width, each * 0.62, dark(color, 0.1 + 0.05 * i)) +
					box(0, y, width, 5, light(color, 0.5)) +
					box(0, y + each * 0.62, width, each * 0.38, light(color, 0.22 - 0.05 * i))
				);
			}) +
			line(`M0 ${height - 2}H${width}`, dark(color, 0.3), 4),
	);
}
