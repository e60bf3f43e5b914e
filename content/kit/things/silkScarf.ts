import { disc, drawing, line, shape } from "../shapes";

/** A thin one with dots, knotted round the neck: both its corners fly. */
export const silkScarf = drawing(
	"silk scarf",
	150,
	128,
	() =>
		shape("M74 40Q34 52 22 104Q52 96 62 112Q80 80 82 46z", "#b9243a") +
		shape("M80 40Q118 58 126 116Q104 102 86 116Q70 80 70 46z", "#ec3a4e") +
		shape("M12 8Q75 38 138 8Q148 22 142 34Q75 66 8 34Q2 22 12 8z", "#ec3a4e") +
		line("M16 16Q75 46 134 16M24 32Q75 52 126 32", "#ffa0a8", 3) +
		shape("M60 34Q76 26 92 36Q96 50 84 58Q68 60 58 50z", "#cf2c42") +
		[
			[46, 78],
			[38, 96],
			[62, 92],
			[98, 76],
			[108, 98],
			[90, 98],
			[34, 26],
			[116, 26],
		]
			.map(([x, y]) => disc(x, y, 4, "#fff1c4"))
			.join(""),
);
