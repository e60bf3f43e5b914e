import type { Picture } from "../../../engine/assets/picture";
import { at, drawing } from "../shapes";
import type { Forearm } from "./arm";
import type { Knees, Which } from "./aside";
import type { Clasp } from "./clasp";
import type { Grasp, Hold } from "./hands";
import type { Seat } from "./lap";
import { kept, once } from "./once";
import type { Bend } from "./sleeves";

/** A piece of clothing, drawn around the point of its box that hangs on the bone. */
export function piece(
	key: string,
	box: { width: number; height: number; x: number; y: number },
	draw: () => string,
): Picture {
	return once(key, () =>
		drawing(key.split(" ", 1)[0], box.width, box.height, () => at(box.x, box.y, draw())),
	);
}

/** A hand on a forearm of that length, and how its elbow bends. */
export type Reaching = `${Grasp} ${Forearm} ${Bend}`;

export type View =
	"back" | "lies" | "folded" | Clasp | `hand ${Hold}` | Reaching | Seat | Knees | `${Knees} ${Which}`;

/** How else a head or a garment can be seen, whichever skin it comes from. */
const views = new WeakMap<Picture, (view: View) => Picture | undefined>();

/** The same from behind, of somebody who sits, kneels or lies, or a hand that opens, if it looks different then. */
export const seenAs = (view: View, front: Picture | null): Picture | undefined =>
	front ? views.get(front)?.(view) : undefined;

/** A picture that can also be seen otherwise. */
export function manySided(front: Picture, other: (view: View) => Picture | undefined): Picture {
	if (!views.has(front)) views.set(front, kept(other));
	return front;
}
