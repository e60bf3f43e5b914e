import type { Picture } from "../../../engine/assets/picture";
import { at, box, picture, shape, times } from "../shapes";

/** An airliner seen from the side, just off the ground: its nose is up. */
export const airliner = (): Picture =>
	picture({ name: "airliner", flies: true }, 344, 190, () =>
		at(
			172,
			100,
			shape("M-138 -6L-160 -66H-126L-84 -12z", "#f0464d") +
				shape("M-10 -10L-58 -52H-34L44 -12z", "#9fb4c9") +
				shape("M-150 -10Q-60 -30 90 -28Q136 -24 152 2Q140 22 90 24H-50Q-110 20 -150 -10z", "#ffffff") +
				shape("M-128 4Q0 16 151 6Q138 22 90 24H-50Q-100 20 -128 4z", "#4d9be0") +
				shape("M106 -24Q132 -18 142 -6H112z", "#33507a") +
				times(8, (i) => box(-78 + i * 21, -13, 11, 13, "#5f86b0", 5)) +
				shape("M26 8L-62 64H-30L66 12z", "#7d94ad") +
				box(-14, 26, 46, 22, "#33507a", 11) +
				box(22, 28, 12, 18, "#c9d6e4", 6),
			1,
			-14,
		),
	);
