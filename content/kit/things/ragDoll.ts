import type { Picture } from "../../../engine/assets/picture";
import { box, disc, drawing, line, oval, shape } from "../shapes";

/** Sewn out of cloth, with plaits of wool: somebody small sleeps with it. */
export const ragDoll = (): Picture =>
	drawing("rag doll", 92, 112, () =>
		[
			// Its legs and arms are stuffed rolls.
			line("M36 88L28 104M56 88L64 104", "#f5c79c", 12),
			line("M30 66L12 82M62 66L80 82", "#f5c79c", 11),
			oval(26, 106, 9, 6, "#d9404a") + oval(66, 106, 9, 6, "#d9404a"),
			shape("M34 56H58L74 94Q46 102 18 94z", "#ff7eb0"),
			line("M21 90Q46 98 71 90", "#ffffff", 4),
			disc(46, 68, 3, "#ffffff") + disc(46, 79, 3, "#ffffff"),
			line("M18 32Q4 44 10 60M74 32Q88 44 82 60", "#b5502c", 11),
			box(3, 46, 14, 6, "#5fb0e6", 3) + box(75, 46, 14, 6, "#5fb0e6", 3),
			disc(46, 31, 30, "#b5502c"),
			disc(46, 36, 25, "#ffe7cf"),
			shape("M20 30Q24 6 46 6T72 30Q58 24 46 14Q36 24 20 30z", "#c9603a"),
			disc(36, 37, 5, "#3a3640") + disc(56, 37, 5, "#3a3640"),
			disc(34, 35, 1.6, "#ffffff") + disc(54, 35, 1.6, "#ffffff"),
			disc(28, 46, 5, "#ffb3b0") + disc(64, 46, 5, "#ffb3b0"),
			line("M37 48Q46 56 55 48", "#c0392b", 4),
		].join(""),
	);
