import type { Picture, Point } from "../../../engine";
import { hang, type Markup } from "../shapes";
import { stand } from "./furnished";
import type { Site } from "./place";

/** Where a lamp shines at night, counted from the upper left corner, and how far. */
export interface Light extends Point {
	readonly reach: number;
}

/** Draws a large thing of a place. */
export interface Part {
	(site: Site): Markup;
	/** The light that it has at night. */
	readonly light?: Light;
}

/**
 * A lamp that a place has in the open: at night it shines as far as it would in a scene. (x, y) is the middle of its lower
 * edge. It stands there, unless it hangs on a `holder`, which is drawn behind it.
 */
export function ownLamp(lamp: (on: boolean) => Picture, x: number, y: number, holder?: Markup): Part {
	const { height, is } = lamp(true);
	const { glow, reach = 0, from = 0.5 } = is?.shines ?? {};
	const bulb = { x, y: y - height * from };
	const draw = ({ dark }: Site) =>
		(dark && glow ? hang(glow, bulb.x, bulb.y, (reach * 2) / glow.width) : "") +
		(holder === undefined ? stand(lamp(dark), x, y) : holder + hang(lamp(dark), x, y - height / 2));
	return Object.assign(draw, { light: { ...bulb, reach } });
}
