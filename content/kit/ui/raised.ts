import { fading } from "../gradients";
import { box, dark, faint, light, type Markup } from "../shapes";
import { ui } from "./palette";

/** How far a raised thing's shadow falls. The lowest units of its picture belong to the shadow. */
export const DROP = 7;

/** So high is the side of a key below its face. */
const KEY = 6;

/** The face of something to press: round like a sweet, with its side below it and a light on top. */
function key(x: number, width: number, height: number, color: string, round: number): Markup {
	const tall = height - KEY;
	const r = Math.min(round, tall / 2);
	const shine = Math.min(width * 0.06 + r * 0.5, width / 3);
	return (
		box(x, x, width, height, dark(color, 0.24), round) +
		fading(
			[
				[0, light(color, 0.26)],
				[0.6, color],
			],
			(fill) => box(x, x, width, tall, fill, r),
		) +
		// On a round one it would lie on the sign.
		(width > 1.4 * height
			? faint(0.34, box(x + shine, x + 4, width - 2 * shine, tall * 0.26, ui.white, tall * 0.13))
			: "")
	);
}

/** A rounded plate with a rim that stands out from its ground and casts a shadow; what is pressed has a gloss. */
export function raised(
	width: number,
	height: number,
	look: { face: string; rim: string; edge?: number; round?: number; gloss?: boolean },
): Markup {
	const { face, rim, edge = 5, gloss = false } = look;
	const tall = height - DROP;
	const round = Math.min(look.round ?? tall / 2, tall / 2, width / 2);
	const inner = Math.max(0, round - edge);
	return (
		faint(0.36, box(0, DROP, width, tall, ui.shadow, round)) +
		box(0, 0, width, tall, rim, round) +
		(gloss
			? key(edge, width - 2 * edge, tall - 2 * edge, face, inner)
			: box(edge, edge, width - 2 * edge, tall - 2 * edge, face, inner))
	);
}
