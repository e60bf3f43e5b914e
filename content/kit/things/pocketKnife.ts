import { grip } from "../handle";
import { at, box, disc, line, picture, shape } from "../shapes";

/** A small knife that folds, with its blade out. */
export const pocketKnife = picture({ name: "pocket knife", held: grip(-0.22, 0.22) }, 120, 120, () =>
	at(
		60,
		60,
		shape("M4 -13H52Q72 -10 76 6Q70 13 52 13H4z", "#dfe6ee") +
			line("M14 -5H54", "#ffffff", 5) +
			line("M12 11H54Q68 11 74 6", "#9aa7b5", 4) +
			box(-66, -15, 76, 32, "#b32631", 15) +
			box(-66, -15, 76, 26, "#e5424d", 13) +
			line("M-52 -7H-12", "#ff9aa0", 5) +
			disc(0, -1, 6, "#f6d9a0") +
			disc(-52, 2, 5, "#8a1a24"),
		0.86,
		-42,
	),
);
