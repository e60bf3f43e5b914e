import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { box, drawing, line, oval, times } from "../shapes";

/** From in front: its rollers work up and down the back, and its cushions hold arms and calves. */
export const massageChair = (): Picture =>
	drawing({ name: "massage chair", stands: "firmly" }, 150, 170, () =>
		[
			lit("#4a72d8", (fill) => box(22, 0, 106, 136, fill, 34)),
			box(36, 12, 78, 112, "#86a8f2", 24),
			box(46, 6, 58, 28, "#dce7ff", 13),
			// Two rows of rollers.
			times(3, (i) => oval(58, 52 + i * 20, 9, 7, "#3a5cb8") + oval(92, 52 + i * 20, 9, 7, "#3a5cb8")),
			box(28, 106, 94, 32, "#a8c2fa", 13),
			lit("#3a5cb8", (fill) => box(0, 70, 34, 86, fill, 15) + box(116, 70, 34, 86, fill, 15)),
			box(123, 78, 20, 13, "#ffd45e", 4),
			lit("#4a72d8", (fill) => box(36, 134, 78, 36, fill, 11)),
			box(45, 140, 24, 26, "#26408c", 9) + box(81, 140, 24, 26, "#26408c", 9),
			line("M12 54q-9 -8 0 -16t0 -16M138 54q9 -8 0 -16t0 -16", "#f2a03c", 6),
		].join(""),
	);
