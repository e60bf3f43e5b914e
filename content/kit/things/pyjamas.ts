import type { Picture } from "../../../engine";
import { dots, line, picture, shape } from "../shapes";

/** Thick ones, with fleece at neck and cuffs, on a hook. */
export const pyjamas = (jacket = "#9a8be0", trousers = "#8474d0"): Picture =>
	picture(
		`warm pyjamas ${jacket}`,
		120,
		150,
		() =>
			line("M60 16V2", "#8b7a66", 6) +
			shape("M32 88H88L94 142H66L60 106L54 142H26z", trousers) +
			shape("M38 16H82L104 34L116 86L96 92L88 60V92H32V60L24 92L4 86L16 34z", jacket) +
			line("M44 18Q60 38 76 18M8 86L22 90M112 86L98 90M30 142H50M70 142H90", "#fff6e4", 13) +
			dots("#ffe27a", 5, [
				[46, 56],
				[74, 50],
				[62, 78],
				[42, 116],
				[80, 118],
				[18, 60],
				[102, 58],
			]),
	);
