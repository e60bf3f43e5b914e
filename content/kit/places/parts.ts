import type { Picture } from "../../../engine/assets/picture";
import { at, box, cutTo, drawing, type Markup, markup } from "../shapes";
import { FLOOR, HEIGHT, hasWall, partlyLit, roofOver } from "./place";

/** Where the middle of a place's wall lies in a scene, and that of its floor. */
export const WALL_Y = (HEIGHT - FLOOR) / 2;
export const FLOOR_Y = -FLOOR / 2;

/** A part of a place alone, to cover with it what stands there; `x`, `y` is its middle in the scene. */
export function partOf(place: Picture, x: number, y: number, width: number, height: number): Picture {
	const [left, top] = [x + (place.width - width) / 2, (HEIGHT - height) / 2 - y];
	const part = drawing(`${place.name} at ${x}, ${y}`, width, height, () =>
		cutTo(0, 0, width, height, at(-left, -top, markup(place))),
	);
	if (top === 0 && width === place.width) wholes.set(part, place);
	return partlyLit(part, place);
}

/** Of which place a part is that reaches up to its upper edge: above it is the same. */
const wholes = new WeakMap<Picture, Picture>();

/** The wall of a place alone, to cover another one with. */
export const wallOf = (place: Picture): Picture => partOf(place, 0, WALL_Y, place.width, FLOOR);

/** The floor of a place alone. */
export const floorOf = (place: Picture): Picture => partOf(place, 0, FLOOR_Y, place.width, HEIGHT - FLOOR);

/** The colour in which a drawn place begins above. */
export const topOf = (drawn: Markup): string => /#[0-9a-f]{6}/i.exec(drawn)?.[0] ?? "";

/** A sky is drawn first, from the top down; like all that gives light, its colours are written in capitals. */
export const isSky = (top: string): boolean => /[A-F]/.test(top);

/**
 * What is seen above a room, or above a place under the sky, and of whatever reaches up into it; none elsewhere. Its
 * lower edge, so many units high, shows the same as the place's upper one.
 */
export function aboveOf(shown: Picture, height: number, shared: number): Picture | null {
	const place = wholes.get(shown) ?? shown;
	const roof = roofOver(place, height);
	if (roof) return drawing(`above ${place.name}`, place.width, height, () => roof);
	const drawn = markup(place);
	const first = topOf(drawn);
	if (!isSky(first) && !hasWall(place)) return null;
	return drawing(
		`above ${place.name}`,
		place.width,
		height,
		() => box(0, 0, place.width, height, first) + at(0, height - shared, drawn),
	);
}
