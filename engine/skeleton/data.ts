import type { Picture } from "../assets/picture";
import type { Point } from "../core/geometry";
import type { Node } from "../core/node";

/** A joint of a figure. Values are relative to the parent bone, y upwards, degrees counter-clockwise. */
export interface BoneData {
	readonly name: string;
	/** Absent for the root. Parents stand before their children. */
	readonly parent?: string;
	readonly x?: number;
	readonly y?: number;
	readonly angle?: number;
	readonly scaleX?: number;
	readonly scaleY?: number;
	/** Degrees by which all that stands upright on it leans over, while what lies level stays so. */
	readonly skew?: number;
}

/** A picture that hangs on a bone. Slots are drawn in the order of the list. */
export interface SlotData {
	readonly name: string;
	readonly bone: string;
	readonly picture?: Picture;
	/** Where the picture's middle lies, relative to the bone. */
	readonly x?: number;
	readonly y?: number;
	readonly angle?: number;
	/** It bends: below `from` it stays with another bone, and from there on to `to` it turns towards its own; heights on the bone. */
	readonly bends?: {
		readonly with: string;
		readonly from: number;
		readonly to: number;
		/** Its bone begins so far up on the other one, and the picture goes round a joint half-way: it is as wide there as elsewhere. */
		readonly joint?: number;
	};
	/** It lies on something round of half that width, whose middle moves when the bone turns aside. */
	readonly round?: number;
	/** How much of the shade at the figure's feet lies on it, 0 to 1; without it, the less the higher it is. */
	readonly shaded?: number;
	/** Seen only while the slot before it shows something: fingers around what the hand holds. */
	readonly withLast?: boolean;
}

/** What a motion may change at a moment: each pass starts from the setup pose. */
export interface Pose {
	/**
	 * Adds to the bone's place, turns and skews it and multiplies its scale. `aside` turns what is round to a side: its middle
	 * moves so far. An unknown bone is passed over.
	 */
	bone(
		name: string,
		change: {
			x?: number;
			y?: number;
			angle?: number;
			scaleX?: number;
			scaleY?: number;
			skew?: number;
			aside?: number;
		},
	): void;
	/** Shows another picture in a slot for this moment; null empties it. An unknown slot is passed over. */
	picture(slot: string, picture: Picture | null): void;
	/** Opacity of a slot, 0 to 1. */
	fade(slot: string, opacity: number): void;
	/** What the figure has in a slot, whatever the motion shows there. */
	worn(slot: string): Picture | null;
	/** Where the figure has been told to look: -1 is to the left or down, 1 to the right or up. */
	readonly facing?: Readonly<Point>;
	/** Whether the figure's node is mirrored: what mustn't turn with it, such as its shadow, turns back. */
	readonly isMirrored?: boolean;
}

/** One animation: its length drives the game's script, its pose is asked for only when the figure is drawn. */
export interface MotionData {
	/** Seconds. */
	readonly length: number;
	readonly events?: readonly { readonly time: number; readonly name: string }[];
	/** What is heard of it by itself, and when. The figure is silent: the game plays it where it suits. */
	readonly sound?: { readonly time: number; readonly name: string };
	/** It moves so slowly that a new pose every so many seconds is enough; without it, each frame has its own. */
	readonly every?: number;
	/** Ends in another pose than it begins: there it stays, even if the animation is told to begin again. */
	readonly stays?: boolean;
	/** The slots in which the figure keeps what the motion has shown there, until it gets something else. */
	readonly keeps?: readonly string[];
	/** Asked when the motion begins: the same motion as it suits the figure where it stands; nothing if it does already. */
	readonly suited?: (node: Node) => MotionData | undefined;
	/** Called with a time from 0 to `length`. */
	readonly pose?: (time: number, pose: Pose) => void;
}

/** Pictures by the names of their slots; null leaves one empty. */
export type Dress = Readonly<Record<string, Picture | null>>;

/** A figure: bones, pictures on them, named skins and named motions. */
export interface SkeletonData {
	readonly name: string;
	readonly bones: readonly BoneData[];
	readonly slots: readonly SlotData[];
	/** What its motions show again and again, such as closed eyes: drawn ahead with the other pictures. */
	readonly ahead?: readonly Picture[];
	/** Skin name to slot name to picture. "default" always exists and needs no entry. */
	readonly skins?: Readonly<Record<string, Dress>>;
	/** What several skins show together, the last one on top; without it each covers the slots of those before. */
	readonly combine?: (skins: readonly string[]) => Dress;
	readonly motions: Readonly<Record<string, MotionData>>;
}
