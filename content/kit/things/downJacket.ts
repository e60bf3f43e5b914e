import type { Picture } from "../../../engine";
import { line, picture, shape } from "../shapes";

/** Orange, thick and warm: one seam below the other. */
export const downJacket = (): Picture =>
	picture(
		"down jacket",
		116,
		112,
		() =>
			shape("M30 14Q8 20 4 76Q6 86 20 84L30 50zM86 14Q108 20 112 76Q110 86 96 84L86 50z", "#e8791f") +
			shape("M36 8Q58 18 80 8Q98 14 94 100Q58 112 22 100Q18 14 36 8z", "#ff9636") +
			line("M25 38Q58 48 91 38M22 60Q58 70 94 60M22 82Q58 92 94 82M58 14V106", "#c25f14", 4) +
			shape("M36 8Q58 -6 80 8Q78 22 58 22T36 8z", "#c25f14"),
	);
