import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { at, drawing, markup, shape } from "../shapes";

/** A vase with a flower, or whatever else is put into it. */
export const vase = (flower: IconName, color = "#5f9fc4"): Picture =>
	drawing(
		`vase with ${flower}`,
		96,
		134,
		() => at(3, 0, markup(icon(flower, 90))) + shape("M27 74H69Q87 134 65 134H31Q9 134 27 74z", color),
	);
