import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { line, picture, shape } from "../kit/shapes";
import { type Thing, thing } from "./thing";
import { words } from "./words";

const LETTER = 58;
const HEIGHT = 104;
/** From the end of the cloth to the middle of the aeroplane. */
const AHEAD = 74;

/**
 * A small aeroplane, or what else flies up to the right, pulls a banner over the sky of a tall phone: where a scene is wider than
 * the screen, a rope would end in the air.
 */
export function towed(text: string, x: number, y = 690, by: IconName = "small-airplane"): Thing {
	const width = text.length * LETTER + 80;
	const cloth = picture(
		{ name: `towed banner ${text.length}`, flies: true, staysClear: true },
		width,
		HEIGHT,
		() =>
			line(`M${width - 30} ${HEIGHT / 2}H${width}`, "#8d97a8", 5) +
			shape(
				`M4 8Q${width / 2} -6 ${width - 24} 10V${HEIGHT - 12}Q${width / 2} ${HEIGHT - 26} 4 ${HEIGHT - 6}L34 ${HEIGHT / 2}z`,
				"#fff6e0",
			),
	);
	return thing("", cloth)
		.at(x - AHEAD, y)
		.with(TallOnly)
		.holding(
			thing("", icon(by, 150))
				.turned(-42)
				.at(width / 2 + AHEAD - 18, 0),
			words(text, LETTER, [width - 70, 80], 0xb5403a).at(2, 2),
		);
}
