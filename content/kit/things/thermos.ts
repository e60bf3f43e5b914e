import { icon } from "../icons";
import { box, hang, line, picture } from "../shapes";

/** It keeps water hot, and has a flower on it. */
export const thermos = picture(
	"thermos flask",
	72,
	100,
	() =>
		line("M58 34Q76 54 58 78", "#8f2a26", 7) +
		box(20, 0, 28, 18, "#e8b84a", 5) +
		box(14, 14, 40, 12, "#c9cfd8", 4) +
		box(6, 24, 56, 74, "#d9403a", 10) +
		box(6, 86, 56, 12, "#c9cfd8", 5) +
		hang(icon("cherry-blossom", 36), 34, 56),
);
