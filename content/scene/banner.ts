import { Label } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { box, dark, line, picture, shape } from "../kit/shapes";
import { Thing, thing } from "./thing";

/** Its rope reaches both edges also where a view steps back. */
const WIDTH = 1300;

const cloth = (wide: number, color: string) =>
	picture({ name: `banner ${wide} ${color}`, staysClear: true }, WIDTH, 240, () => {
		const [left, right] = [(WIDTH - wide) / 2, (WIDTH + wide) / 2];
		return (
			line(`M0 6Q${left / 2} 52 ${left} 62H${right}Q${WIDTH - left / 2} 52 ${WIDTH} 6`, "#8a6a4a", 7) +
			shape(`M${left} 58H${right}V212L${WIDTH / 2} 196L${left} 212z`, color) +
			box(left, 58, wide, 12, "#ffd98a") +
			line(`M${left + 14} 192L${WIDTH / 2} 178L${right - 14} 192`, "#ffd98a", 5)
		);
	});

/** What hangs higher, ordinary screens show in part, if at all. */
const ORDINARY = 600;

/**
 * A banner on a rope over the whole scene. At a height of some 660 it is seen where there is room for it: on tall phones,
 * whose sky would be empty.
 */
export const banner = (text: string, x: number, y: number, color = "#c8402f"): Thing => {
	const wide = 90 + text.length * 66;
	const hung = thing("", cloth(wide, color))
		.at(x, y)
		.holding(
			new Thing("text")
				.size(wide, 90)
				.at(0, -10)
				.tinted("#fff3d6")
				.with(Label, {
					text,
					size: 62,
					outline: { color: Number.parseInt(dark(color, 0.5).slice(1), 16), width: 4 },
				}),
		);
	return y > ORDINARY ? hung.with(TallOnly) : hung;
};
