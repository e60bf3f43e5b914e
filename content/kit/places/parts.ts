import type { Picture } from "../../../engine/assets/picture";
import { at, cutTo, markup, picture } from "../shapes";
import { FLOOR, HEIGHT } from "./place";

/** Where the middle of a place's wall lies in a scene, and that of its floor. */
export const WALL_Y = (HEIGHT - FLOOR) / 2;
export const FLOOR_Y = -FLOOR / 2;

/** The wall of a place alone, to cover another one with. */
export function wallOf(place: Picture): Picture {
	return picture(`wall of ${place.name}`, place.width, FLOOR, () =>
		cutTo(0, 0, place.width, FLOOR, markup(place)),
	);
}

/** The floor of a place alone. */
export function floorOf(place: Picture): Picture {
	const height = HEIGHT - FLOOR;
	return picture(`floor of ${place.name}`, place.width, height, () =>
		cutTo(0, 0, place.width, height, at(0, -FLOOR, markup(place))),
	);
}
