import { icon } from "../icons";
import { hang, line, picture } from "../shapes";

/** To be put into a pot or a vase: a cut branch. */
export const blossomBranch = picture("branch of plum blossom", 110, 120, () =>
	[
		line("M22 118Q34 76 62 58T96 8M50 66Q30 52 26 28M70 50L100 46", "#7a4a34", 7),
		hang(icon("cherry-blossom", 40), 26, 26),
		hang(icon("cherry-blossom", 36), 92, 18),
		hang(icon("cherry-blossom", 42), 62, 52),
		hang(icon("cherry-blossom", 30), 96, 50),
		hang(icon("cherry-blossom", 30), 34, 82),
	].join(""),
);
