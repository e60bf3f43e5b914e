import type { Picture } from "../../../engine";
import { at, disc, drawing, line, mirrored, shape, times } from "../shapes";

/** A crocodile that lies in the water, its jaws to the right or to the `left`: only its back, eyes and snout look out. */
export function swimmingCrocodile(width = 280, side: "left" | "right" = "right"): Picture {
	const size = width / 280;
	return drawing(`swimming crocodile ${width} ${side}`, width, 120 * size, () => {
		const ridges = times(6, (i) => {
			const [x, y] = [62 + i * 17, [74, 66, 60, 57, 56, 58][i] as number];
			return shape(`M${x} ${y + 5}L${x + 8} ${y - 11}L${x + 18} ${y + 3}z`, "#f5c542");
		});
		const teeth = times(4, (i) => shape(`M${204 + i * 16} 87h10l-5 11z`, "#ffffff"));
		const body =
			ridges +
			shape(
				"M3 44Q22 82 62 74Q108 48 160 60Q166 34 186 36Q204 38 210 58Q244 62 256 58Q276 60 276 78Q276 104 250 106H70Q16 104 3 44z",
				"#2cb863",
			) +
			shape("M14 66Q34 90 76 88Q130 78 186 94Q230 104 268 94Q262 106 250 106H70Q32 104 14 66z", "#1c8f4c") +
			disc(186, 54, 13, "#fff6d8") +
			disc(190, 55, 7, "#2b1a24") +
			disc(192, 52, 2.5, "#ffffff") +
			line("M172 44L200 46", "#12693a", 6) +
			line("M196 88Q232 82 270 86", "#12693a", 4) +
			teeth +
			disc(262, 66, 3, "#12693a") +
			[100, 126, 148].map((x, i) => disc(x, 72 + (i % 2) * 6, 5, "#1c8f4c")).join("");
		return at(0, 0, side === "left" ? mirrored(280, body) : body, size);
	});
}
