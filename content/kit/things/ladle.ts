import type { Picture } from "../../../engine/assets/picture";
import { grip } from "../handle";
import { line, oval, picture, shape } from "../shapes";

/** For soup and all that swims in it. */
export const ladle = (): Picture =>
	picture(
		{ name: "ladle", held: grip(0, -0.2) },
		130,
		230,
		() =>
			line("M65 12V150", "#8a5230", 13) +
			line("M65 118V166", "#a9b4c4", 10) +
			shape("M28 160H102Q102 194 65 194T28 160z", "#b9c4d2") +
			oval(65, 160, 37, 9, "#7f8b9c"),
	);
