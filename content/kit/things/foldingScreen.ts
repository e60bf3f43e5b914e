import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { box, hang, line, picture, shape, times } from "../shapes";

/** Three panels of silk, with blossoms on them or a hole. */
export const foldingScreen = (isTorn = false): Picture =>
	picture(
		`folding screen ${isTorn}`,
		126,
		116,
		() =>
			times(
				3,
				(i) =>
					box(2 + i * 41, 4 + (i % 2) * 6, 40, 106, "#8a4f32", 4) +
					box(7 + i * 41, 10 + (i % 2) * 6, 30, 88, "#fff0d2"),
			) +
			(isTorn
				? shape("M44 34L60 26L66 44L84 40L80 62L90 78L66 74L54 88L50 66L36 60z", "#c99a88") +
					line("M16 20L26 44M104 60L112 84", "#c9a06a", 4)
				: hang(icon("cherry-blossom", 46), 62, 46) +
					hang(icon("blossom", 30), 22, 76) +
					hang(icon("blossom", 30), 104, 34)),
	);
