import type { Picture } from "../../../engine/assets/picture";
import type { Traits } from "../../../game/scripts/toolkit/traits";
import { HEIGHT } from "./sizes";

/** A box in a place, by its middle. */
export interface Spot {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
	/** What it is, by its picture; people and animals have no name. */
	readonly name?: string;
	/** Daylight comes in there, and the sun if it is bright outside. */
	readonly window?: Traits["window"];
	/** A person or an animal. */
	readonly lives?: boolean;
	/** So much higher it hangs on tall phones. */
	readonly rises?: number;
	/** It isn't there at first. */
	readonly comesLater?: boolean;
}

/** What a scene has in front of a place. */
export interface Front {
	readonly things: readonly Spot[];
	/** Where tall phones end the view: at the panel, or at a tray. Nothing is near in the corners where it isn't known. */
	readonly lowEdge?: number;
	/** So much of its upper edge tall phones don't show. */
	readonly hiddenAbove?: number;
	/** What of a wide place lies in the middle of the screen at first. */
	readonly middle?: number;
}

const fronts = new WeakMap<Picture, Front>();

/**
 * Tells a place what a scene has in front of it, by where it is in the scene: sun and moon keep away from it, and so does
 * what is nearest in the lower corners.
 */
export function putInFront(place: Picture, { things, lowEdge, middle = 0, ...more }: Front): void {
	const inPlace = things.map((one) => ({ ...one, x: place.width / 2 + one.x, y: HEIGHT / 2 - one.y }));
	fronts.set(place, {
		...more,
		things: inPlace,
		lowEdge: lowEdge === undefined ? undefined : HEIGHT / 2 - lowEdge,
		middle: place.width / 2 + middle,
	});
}

export const inFrontOf = (place: Picture): Front | undefined => fronts.get(place);

const covered = new WeakSet<Picture>();

/** Something of the scene ends the view of a place below its upper edge: whatever hung there would be cut off. */
export function coverAbove(place: Picture): void {
	covered.add(place);
}

export const isCoveredAbove = (place: Picture): boolean => covered.has(place);
