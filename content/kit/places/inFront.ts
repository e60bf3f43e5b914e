import type { Picture } from "../../../engine/assets/picture";
import { HEIGHT } from "./sizes";

/** A box in a place, by its middle. */
export interface Spot {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

const spots = new WeakMap<Picture, readonly Spot[]>();

/** Tells a place what a scene has in front of it, by where it is in the scene: sun and moon keep away from it. */
export function putInFront(place: Picture, things: readonly Spot[]): void {
	const inPlace = things.map((one) => ({ ...one, x: place.width / 2 + one.x, y: HEIGHT / 2 - one.y }));
	spots.set(place, inPlace);
}

export const inFrontOf = (place: Picture): readonly Spot[] => spots.get(place) ?? [];
