import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { box, disc, drawing, line } from "../shapes";

/** A loudspeaker as tall as a stool: the small cone for the high notes, the large one for the neighbours. */
export const stereo = (): Picture =>
	drawing({ name: "stereo loudspeaker", stands: "firmly" }, 84, 124, () =>
		[
			lit("#9a5a34", (fill) => box(0, 0, 84, 124, fill, 9)),
			box(7, 7, 70, 110, "#2f2a3a", 6),
			disc(42, 32, 17, "#8a7fa6") + disc(42, 32, 8, "#2f2a3a"),
			disc(42, 80, 29, "#8a7fa6") + disc(42, 80, 20, "#564b72") + disc(42, 80, 8, "#ffd45e"),
			line("M26 68Q31 60 39 58", "#d3cbe6", 5),
		].join(""),
	);
