import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { hang, oval, picture, shape } from "../shapes";

/** Of enamel, with a flower, and full of water. */
export const washbowl = (): Picture =>
	picture(
		"washbowl",
		330,
		130,
		() =>
			shape("M6 24H324L280 120Q165 136 50 120z", "#f6f8fb") +
			oval(165, 26, 160, 24, "#d9463f") +
			oval(165, 25, 148, 18, "#8fd3f0") +
			oval(150, 20, 90, 7, "#d3f1fc") +
			hang(icon("hibiscus", 70), 165, 84),
	);
