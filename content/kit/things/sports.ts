import type { Picture } from "../../../engine/assets/picture";
import { grip } from "../handle";
import { box, disc, line, picture, shape } from "../shapes";
import { leaning } from "./handTool";

// What people lift, swing and cast.

export const baseballBat = leaning(
	"baseballBat",
	() =>
		shape("M-6 52L-12 -36Q-12 -56 0 -56T12 -36L6 52z", "#d9964f") +
		shape("M-8 20H8L6 52H-6z", "#8b5a34") +
		box(-10, 48, 20, 9, "#6d4527", 4),
);

/** What a strong man lifts. */
export const dumbbell = (): Picture =>
	picture(
		{ name: "dumbbell", held: grip() },
		104,
		64,
		() => box(24, 26, 56, 12, "#8d97a6", 5) + [0, 80].map((x) => box(x, 6, 24, 52, "#4b4f5c", 7)).join(""),
	);

export const barbell = (): Picture =>
	picture(
		"barbell",
		130,
		76,
		() =>
			line("M4 38H126", "#aab4c2", 8) +
			box(14, 6, 14, 64, "#3f5d8c", 6) +
			box(30, 16, 12, 44, "#5b84c4", 5) +
			box(102, 6, 14, 64, "#3f5d8c", 6) +
			box(88, 16, 12, 44, "#5b84c4", 5),
	);

/** A bamboo rod as an angler holds it, its handle at the lower left; the line hangs down with a float. */
export const fishingRod = (): Picture =>
	picture(
		{ name: "fishingRod", held: grip(-0.41, 0.4) },
		116,
		240,
		() =>
			line("M8 232Q36 70 100 8", "#a8743c", 9) +
			line("M8 232L15 190", "#6d4a2c", 13) +
			line("M100 8V112", "#ffffff", 3) +
			disc(100, 120, 10, "#ffffff") +
			shape("M90 120a10 10 0 0 1 20 0z", "#f0464d"),
	);
