import type { Picture } from "../../../engine";
import { icon } from "../icons";
import { hang, picture } from "../shapes";
import { redHundred } from "./modernStreet";

/** A red envelope: one sees what is in it. */
export const luckyMoney = (side = 70): Picture =>
	picture(
		`red envelope with money ${side}`,
		side,
		side * 1.2,
		() =>
			hang(redHundred(), side / 2, side * 0.27, side / 134) +
			hang(icon("red-envelope", side), side / 2, side * 0.7),
	);
