import { line, picture, shape } from "../shapes";

/** Thin, with two handles, and stripes as on the market. */
export const plasticBag = picture(
	"plastic bag",
	104,
	124,
	() =>
		shape(
			"M10 4H28Q30 34 52 34T76 4H94Q92 40 98 60L102 112Q92 124 78 116Q64 124 52 116Q38 124 26 116Q12 124 2 112L6 60Q12 40 10 4z",
			"#f7fbff",
		) +
		line("M18 60L14 112M36 50V114M68 50V114M86 60L90 112", "#f0565a", 7) +
		line("M10 4Q12 40 6 60L2 112M94 4Q92 40 98 60L102 112M28 4Q30 34 52 34T76 4", "#b9cbdc", 4),
);
