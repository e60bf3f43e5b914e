import type { Picture } from "../../../engine/assets/picture";
import { disc, line, picture, shape } from "../shapes";

/** As hot as it looks. */
export const devilPepper = (): Picture =>
	picture("devil's pepper", 84, 100, () =>
		[
			line("M44 18Q46 6 58 4", "#4f8f3a", 8),
			shape("M24 22Q44 10 64 22Q74 50 58 70Q54 84 40 98Q38 82 28 70Q12 50 24 22z", "#c2182a"),
			shape("M24 26L10 8L32 18zM64 26L78 8L56 18z", "#8a1020"),
			disc(34, 44, 6, "#ffe27a") + disc(54, 44, 6, "#ffe27a"),
			disc(35, 45, 3, "#3a1010") + disc(53, 45, 3, "#3a1010"),
			line("M32 60Q44 68 56 58", "#ffe27a", 5),
		].join(""),
	);
