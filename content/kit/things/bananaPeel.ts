import type { Picture } from "../../../engine/assets/picture";
import { box, drawing, line, shape } from "../shapes";

/** Nothing is left of the banana, and somebody will tread on it. */
export const bananaPeel = (): Picture =>
	drawing("banana peel", 130, 104, () =>
		[
			// The flap behind, with its inside up.
			shape("M58 34Q82 30 112 52Q124 62 122 74Q98 66 70 62z", "#f0b21c"),
			shape("M62 38Q86 38 108 56Q114 62 116 68Q94 60 68 58z", "#fff3c2"),
			shape("M60 34Q34 34 12 62Q4 76 8 86Q34 72 58 64z", "#f0b21c"),
			shape("M56 38Q34 42 18 64Q12 72 12 80Q34 66 56 60z", "#fff3c2"),
			// The two before it hang over their ends.
			shape("M52 26Q40 56 34 80Q34 96 44 100Q58 82 66 54L72 26z", "#ffd23f"),
			shape("M54 26H76Q84 58 92 76Q98 92 90 100Q70 86 62 54z", "#ffc524"),
			line("M60 34Q50 62 44 86M70 36Q76 62 86 84", "#e39a12", 4),
			box(56, 4, 14, 26, "#ffd23f", 5) + box(57, 0, 12, 11, "#7a4a21", 4),
		].join(""),
	);
