import { disc, line, picture, shape } from "../shapes";

/** With a slice on its rim. */
export const orangeJuice = picture(
	"glass of orange juice",
	92,
	92,
	() =>
		line("M40 60L56 2L70 6", "#4f9fd8", 6) +
		shape("M12 16H68L61 90H19z", "#dceff8") +
		shape("M14 28H66L60 86H20z", "#ff9a2e") +
		shape("M14 28H66L65 38H15z", "#ffc15c") +
		line("M24 42L28 76", "#ffdc9c", 6) +
		disc(68, 26, 21, "#f07f14") +
		disc(68, 26, 17, "#fff1d0") +
		disc(68, 26, 14, "#ffb13d") +
		line("M68 12V40M55 19L81 33M55 33L81 19", "#fff1d0", 3),
);
