import type { Rect } from "../../../engine";
import type { Shine } from "./SceneLight";

/**
 * What a picture says of what it shows. The light, the shadows and the bubbles of a scene go by that, and never by its name.
 * What simply stands or hangs there has nothing to say.
 */
export interface Traits {
	/** The light it gives. `null`: it lights nothing up, but is as bright at night as by day. */
	readonly shines?: Shine | null;
	/** What it hangs on: the scene draws that above it. What is on a cord throws no shadow on the wall. */
	readonly hangs?: "on a cord" | "on a nail";
	/** It is in the air, or nothing but air, light or water: it throws no shadow on the wall. */
	readonly flies?: true;
	/** It is in a wall or a floor, or on it like paint: it throws no shadow at all. */
	readonly flat?: true;
	/** It only covers the floor: the shadows of others fall on it. */
	readonly carpet?: true;
	/**
	 * One looks at each part of it, as at a portrait, a clock or a sign: a bubble may hide none. A "wish" is read even more
	 * eagerly, what was "found" is seen by its upper half, and "nothing" only holds other things.
	 */
	readonly tells?: true | "wish" | "found" | "nothing";
	/** Furniture, which throws its shadow on the ground however wide or low it is: a paler one if it stands on legs. */
	readonly stands?: "firmly" | "on legs";
	/** Things stand on its upper edge, or on all its boards, and throw their shadows there. */
	readonly carries?: "on top" | "on boards";
	/** On a table it doesn't stand, but lies. */
	readonly lies?: true;
	/** It only furnishes a place: where nobody can use it, it takes on a little of the air's colour behind the people. */
	readonly furnishes?: true;
	/** It never does that, not even where things are searched: a door, which belongs to its wall, or words to be read. */
	readonly staysClear?: true;
	/** Daylight falls through it into a room; but none of the sun if it is "dim" outside. */
	readonly window?: "bright" | "dim";
	/** A place under a roof, with a wall on which things can hang. */
	readonly room?: true;
	/** A place without a ground on which things could stand. */
	readonly groundless?: true;
	/** It belongs to the player and not to the place: trays, plates, buttons. */
	readonly control?: true;
}

declare module "../../../engine/assets/picture" {
	interface Picture {
		/** What it is, for the light, the shadows and the bubbles of its scene. */
		readonly is?: Traits;
		/** Where a thing has its face, from the picture's middle, y upwards. */
		readonly face?: Rect;
	}
}
