import type { Picture } from "../../../engine/assets/picture";
import { drawing, line, oval, shape } from "../shapes";

/** A cat that sleeps, curled up: no icon of the set does. */
export const curledCat = ({ fur = "#f3ad61", stripes = "#ce7c3a" } = {}): Picture =>
	drawing(`curled cat ${fur}`, 240, 134, () =>
		[
			line("M196 74Q238 66 226 100Q214 126 120 122", fur, 22),
			oval(132, 78, 92, 48, fur),
			line("M120 34Q112 52 120 66M152 34Q146 52 152 68M182 46Q178 58 182 72", stripes, 9),
			shape("M22 58L20 14L52 36zM92 50L88 10L60 36z", fur),
			oval(56, 74, 48, 42, fur),
			line("M28 72Q36 82 46 73M66 73Q76 82 84 72", "#4b2a20", 5),
			shape("M50 84H62L56 91z", "#e8707c"),
			line("M56 90Q48 100 40 94M56 90Q64 100 72 94", "#4b2a20", 3),
		].join(""),
	);
