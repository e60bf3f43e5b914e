import type { Picture } from "../../../engine/assets/picture";
import { disc, line, picture, shape } from "../shapes";

/** It sees everything, and tells it. */
export const crow = (): Picture =>
	picture(
		"crow",
		120,
		122,
		() =>
			line("M56 94V118M74 94V118M48 119H64M66 119H82", "#e0913a", 5) +
			shape("M14 74Q24 24 70 22Q98 22 100 50L116 58L98 66Q90 102 50 100L8 110L26 88z", "#3b3548") +
			disc(82, 42, 6, "#ffffff") +
			shape("M98 46L120 56L98 66z", "#f5b730"),
	);
