import type { Picture } from "../../../engine/assets/picture";
import { disc, line, oval, picture, shape } from "../shapes";

/** A round flask with a cork: what is in it bubbles, and shines through the glass. */
export const potion = (name: string, color: string, bright: string): Picture =>
	picture(
		`${name} potion`,
		110,
		130,
		() =>
			shape("M42 4H68L66 24H44z", "#b97d48") +
			shape("M38 22H72V48Q104 62 104 90Q100 128 55 128T6 90Q6 62 38 48z", "#dff1fa") +
			shape("M13 84Q34 74 55 84T97 84Q100 120 55 121T13 84z", color) +
			oval(55, 85, 41, 7, bright) +
			disc(36, 104, 7, bright) +
			disc(62, 110, 5, bright) +
			disc(78, 98, 6, bright) +
			line("M20 72Q26 60 40 56", "#ffffff", 7) +
			line("M36 24H74", "#a9c8da", 7),
	);
