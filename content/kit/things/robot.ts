import type { Picture } from "../../../engine/assets/picture";
import { inLight } from "../gradients";
import { icon } from "../icons";
import { at, box, disc, drawing, line, markup } from "../shapes";

/** A robot on its feet, in a square: the icon set has only its head. */
export const robot = (size: number): Picture =>
	drawing("robot", size, size, () =>
		at(
			0,
			0,
			line("M10.5 19.5L6.4 23.4M21.5 19.5L25.6 23.4", "#9b93a6", 2.6) +
				// Two fingers each, which close round whatever it holds.
				[6, 26]
					.map(
						(x) =>
							disc(x, 23.6, 1.3, "#f8312f") +
							line(
								`M${x - 0.7} 24.2Q${x - 3} 25.6 ${x - 1.1} 27.4M${x + 0.7} 24.2Q${x + 3} 25.6 ${x + 1.1} 27.4`,
								"#5b5568",
								1.2,
							),
					)
					.join("") +
				inLight(
					box(11.6, 25, 3.4, 5, "#9b93a6", 0.8) +
						box(17, 25, 3.4, 5, "#9b93a6", 0.8) +
						box(9.8, 28.8, 5.6, 2.8, "#5b5568", 1.3) +
						box(16.6, 28.8, 5.6, 2.8, "#5b5568", 1.3) +
						box(9.6, 16.4, 12.8, 10.2, "#cdc4d6", 2.6) +
						box(12, 19, 8, 4.6, "#00a6ed", 1),
					32,
				) +
				line("M13 21.4h1.6l.9 -1.5l1.1 2.8l.9 -1.3h1.6", "#e8f8ff", 0.6) +
				at(5.9, -1.4, markup(icon("robot", 32)), 0.63),
			size / 32,
		),
	);
