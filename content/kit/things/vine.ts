import { at, line, oval, picture } from "../shapes";

/** A piece of it, with its leaves. */
export const vine = picture(
	"vine",
	100,
	110,
	() =>
		line("M20 4Q84 20 50 54T78 106", "#4f8f3a", 9) +
		[
			[44, 14, -30],
			[74, 30, 30],
			[46, 44, 200],
			[36, 70, 160],
			[80, 84, 20],
		]
			.map(([x, y, turn]) => at(x, y, oval(12, 0, 15, 9, "#6fbf55"), 1, turn))
			.join(""),
);
