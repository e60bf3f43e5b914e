import type { Picture } from "../../engine";
import { combined } from "./combined";
import { SHADOW } from "./figures/colors";
import { drawEyes, drawMouth, expression, type Face } from "./figures/faces";
import { at, drawing } from "./shapes";

/**
 * A thing with a face, since it has something to say. The face's middle counts from the thing's own, y upwards; at a size
 * of 8 it is some 110 wide. Open eyes look to the left at -1, to the right at 1, and `up` at 1.
 */
export function faced(
	what: Picture,
	face: Exclude<Face, "plain" | "friendly">,
	x = 0,
	y = 0,
	size = 8,
	looks = 0,
	up = 0,
): Picture {
	const { eyes = "closed", mouth = "rest" } = expression(face);
	const drawn = drawing(
		`${face} face ${size} ${looks} ${up}`,
		16 * size,
		16 * size,
		() =>
			at(
				8 * size,
				7 * size,
				drawEyes(eyes, "#4b2a20", undefined, { x: looks, y: up }).replaceAll(SHADOW, "#efb992"),
				size,
			) + at(8 * size, 12 * size, drawMouth(mouth), size),
	);
	// From the brows to the chin.
	const side = 11 * size;
	const box = { x: x - side / 2, y: y - 1.5 * size - side / 2, width: side, height: side };
	return { ...combined(what, [drawn, x, y]), face: box };
}
