import { disc, line, picture, shape } from "../shapes";

/** A burner for incense on its three feet; whoever smells it grows calm. */
export const incenseBurner = (isLit = true) =>
	picture(
		`incense burner ${isLit}`,
		100,
		120,
		() =>
			(isLit ? line("M36 40q-12 -10 0 -20t0 -18M62 42q12 -10 0 -20t0 -20", "#b9a4dc", 7) : "") +
			shape("M10 56H90Q88 102 50 104Q12 102 10 56z", "#c9953b") +
			shape("M4 50H96V62H4z", "#e6bb5a") +
			disc(50, 80, 11, "#8a5a1e") +
			line("M26 100L20 116M74 100L80 116", "#a97a2c", 8),
	);
