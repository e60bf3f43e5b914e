import { drawing, line, oval, picture, shape } from "../shapes";

/** Its brim is rolled up at both sides, and its crown has a dent. */
export const cowboyHat = drawing(
	"cowboy hat",
	260,
	130,
	() =>
		shape("M60 92Q62 26 92 12Q112 4 130 22Q148 4 168 12Q198 26 200 92z", "#a8662f") +
		shape("M104 16Q130 44 156 16Q146 62 130 62T104 16z", "#8a4f22") +
		shape("M58 72Q130 92 202 72L204 98Q130 112 56 98z", "#5a2f17") +
		shape("M4 54Q22 40 40 68Q70 92 130 92T220 68Q238 40 256 54Q250 124 130 126T4 54z", "#c07a3c") +
		line("M12 62Q40 110 130 112T248 62", "#e0a264", 5),
);

/** A rope with a loop at its end, ready to be thrown. */
export const lasso = picture(
	"lasso",
	150,
	160,
	() =>
		`<ellipse cx="76" cy="44" rx="66" ry="36" fill="none" stroke="#9a6a34" stroke-width="13"/><ellipse cx="76" cy="43" rx="66" ry="36" fill="none" stroke="#e3b871" stroke-width="8"/>` +
		line("M62 80Q50 110 74 122T72 156", "#9a6a34", 13) +
		line("M62 80Q50 110 74 122T72 156", "#e3b871", 8) +
		oval(64, 80, 12, 9, "#b5813f"),
);
