/*
 * Turns one element's attributes into a canvas path, with its box computed only when measuring or
 * a gradient asks for it. Any other element throws, so a group inside a clip path does too.
 */
import { type Bounds, boundsOf } from "../../markup/bounds";
import { type Element, number } from "../../markup/read";

/** What can be filled, and how much room it takes. */
export interface Outline {
	readonly path: Path2D;
	readonly bounds: () => Bounds;
}

/** The outline of an element. */
export function outlineOf({ name, is }: Element): Outline {
	if (name === "path") {
		const d = is["d"] ?? "";
		return { path: new Path2D(d), bounds: () => boundsOf(d) };
	}
	const path = new Path2D();
	if (name === "rect") {
		const [x, y] = [number(is, "x"), number(is, "y")];
		const [width, height] = [number(is, "width"), number(is, "height")];
		// A missing radius takes the other's value, and each is then capped at half its side: 10
		// wide, 20 high with only ry 8 gives rx 5, ry 8.
		const rx = Math.min(number(is, "rx", number(is, "ry")), width / 2);
		const ry = Math.min(number(is, "ry", number(is, "rx")), height / 2);
		// One without a size isn't seen, not even its edge.
		if (width > 0 && height > 0)
			if (rx > 0 && ry > 0) path.roundRect(x, y, width, height, { x: rx, y: ry });
			else path.rect(x, y, width, height);
		return { path, bounds: () => ({ left: x, top: y, right: x + width, bottom: y + height }) };
	}
	if (name !== "circle" && name !== "ellipse") throw new Error(`unknown: <${name}>`);
	const [x, y] = [number(is, "cx"), number(is, "cy")];
	const [rx, ry] =
		name === "circle" ? [number(is, "r"), number(is, "r")] : [number(is, "rx"), number(is, "ry")];
	if (rx > 0 && ry > 0) {
		path.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI);
		// Joins the ends, so that an undashed edge has no caps where it starts.
		path.closePath();
	}
	return { path, bounds: () => ({ left: x - rx, top: y - ry, right: x + rx, bottom: y + ry }) };
}
