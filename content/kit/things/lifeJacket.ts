import type { Picture } from "../../../engine";
import { lit } from "../gradients";
import { box, disc, line, picture, shape } from "../shapes";

/** Two thick pads and a collar that hold somebody's head above the water, buckled twice. */
export const lifeJacket = (): Picture =>
	picture(
		"life jacket",
		150,
		160,
		() =>
			lit("#ff7d22", (fill) =>
				shape(
					"M34 60Q24 4 75 4T116 60L98 66Q102 28 75 28T52 66zM10 68Q10 46 36 44L70 60V156H28Q10 156 10 138z",
					fill,
				),
			) +
			lit("#ff7d22", (fill) => shape("M140 68Q140 46 114 44L80 60V156H122Q140 156 140 138z", fill)) +
			line("M36 46Q34 14 75 14T114 46", "#ffb35c", 6) +
			box(20, 66, 34, 15, "#e9f0f6", 4) +
			box(96, 66, 34, 15, "#e9f0f6", 4) +
			[96, 128].map((y) => box(8, y, 134, 12, "#33384a", 4) + box(62, y - 4, 26, 20, "#ffd23f", 5)).join("") +
			line("M120 82V92", "#33384a", 4) +
			disc(120, 92, 6, "#f4f7fa"),
	);
