import { box, faint, light, type Markup } from "../shapes";
import { ui } from "./palette";

/** How far a raised thing's shadow falls. The lowest units of its picture belong to the shadow. */
export const DROP = 7;

/** A rounded plate with a rim that stands out from its ground and casts a shadow. */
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
		box(edge, edge, width - 2 * edge, tall - 2 * edge, face, inner) +
		(gloss
			? faint(0.5, box(edge + inner * 0.7, edge + 5, width - 2 * edge - inner * 1.4, 6, light(face, 0.7), 3))
			: "")
	);
}
