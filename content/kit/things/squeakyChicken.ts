import type { Picture } from "../../../engine/assets/picture";
import { disc, line, picture, shape } from "../shapes";

/** A rubber toy: whoever steps on it, or squeezes it, is heard by everybody. */
export const squeakyChicken = (): Picture =>
	picture(
		"squeaky chicken",
		100,
		100,
		() =>
			line("M40 76L32 96M60 76L68 96", "#f08a3c", 6) +
			shape("M36 24Q34 4 52 6Q68 8 64 30Q84 46 76 70Q62 88 38 80Q20 64 34 44z", "#ffd84a") +
			shape("M42 10Q40 -2 48 4Q52 -4 58 4Q66 0 62 12z", "#e5484d") +
			shape("M36 20L12 14L20 24L10 32L36 30z", "#f08a3c") +
			disc(48, 20, 6, "#ffffff") +
			disc(47, 20, 3, "#2b2531") +
			line("M54 50Q72 56 66 70", "#e0a92e", 5),
	);
