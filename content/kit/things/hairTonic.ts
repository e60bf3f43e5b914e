import type { Picture } from "../../../engine/assets/picture";
import { box, line, picture, shape } from "../shapes";

/** What it promises stands on its label, upright. */
export const hairTonic = (): Picture =>
	picture(
		"hair tonic",
		90,
		140,
		() =>
			box(30, 2, 30, 24, "#5a3a2a", 6) +
			shape("M26 26H64L82 52V124Q82 136 70 136H20Q8 136 8 124V52z", "#4fae6a") +
			box(8, 64, 74, 50, "#fff6dc") +
			line("M24 108V86M36 108V78M46 108V74M56 108V80M68 108V88", "#3a2a2a", 6),
	);
