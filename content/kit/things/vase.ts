import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { drawing, hang, shape } from "../shapes";
import { turned } from "../turned";

/** A vase with a flower, or whatever else is put into it. */
export const vase = (flower: IconName, color = "#5f9fc4"): Picture =>
	drawing(
		`vase with ${flower}`,
		96,
		134,
		() =>
			// Wrapped ones lie aslant in their picture.
			hang(flower === "bouquet" ? turned(icon(flower, 90), 42) : icon(flower, 90), 48, 45) +
			shape("M27 74H69Q87 134 65 134H31Q9 134 27 74z", color),
	);
