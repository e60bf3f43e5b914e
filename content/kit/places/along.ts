import type { Picture } from "../../../engine/assets/picture";
import { at, faint, type Markup, markup, stand } from "../shapes";

const SHADOW = "#4a2412";

/** A drawing in one colour. */
const silhouette = (body: Markup): Markup =>
	body
		.replace(/<(linear|radial)Gradient.*?<\/\1Gradient>/g, "")
		.replace(/url\(#[^)]*\)|#[0-9a-f]{6}/gi, SHADOW);

/** Puts furniture along the wall of a room, on which it throws a shadow: (x, y) is the middle of its lower edge. */
export function along(thing: Picture, x: number, y: number): Markup {
	const shadow = at(x - thing.width / 2 + 15, y - thing.height - 3, silhouette(markup(thing)));
	return faint(0.15, shadow) + stand(thing, x, y);
}
