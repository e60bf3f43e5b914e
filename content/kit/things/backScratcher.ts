import { grip } from "../handle";
import { line, picture, shape } from "../shapes";

/** Of bamboo, for where no hand gets to. */
export const backScratcher = picture(
	{ name: "back scratcher", held: grip() },
	60,
	170,
	() =>
		line("M30 166V56", "#c98f52", 13) +
		shape("M12 58Q8 24 18 20L22 36L26 10L32 34L38 10L42 36L48 20Q54 40 46 58Q30 70 12 58z", "#e6b27a"),
);
