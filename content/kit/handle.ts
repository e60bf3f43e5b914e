import type { Picture } from "../../engine/assets/picture";
import { ICON_HANDLES } from "./iconHandles";

/**
 * How a thing is held: by a hand that closes round it, or on which it lies, or from which it hangs; or by both hands, at its
 * sides.
 */
type Way = "round" | "lies" | "hangs" | "both";

/** Where and how a hand takes a thing: from its middle, across and down, in shares of its width and height. */
export interface Handle {
	readonly way: Way;
	/** Of both hands, how far each is out. */
	readonly across: number;
	readonly down: number;
	/** How far what the hand closes round leans from upright, in degrees; else it points to the middle of the thing. */
	readonly lean?: number;
}

declare module "../../game/scripts/toolkit/traits" {
	interface Traits {
		/** How people hold it; else it lies on a hand, or on both if it is large, and they close round what is a stick. */
		readonly held?: Handle;
	}
}

/** A hand closes round it: in its middle, which may be drawn for that, or elsewhere. */
export const grip = (across = 0, down = 0): Handle => ({ way: "round", across, down });
/** It hangs from a hand, which takes it so far above its middle. */
export const hung = (up = 0.42): Handle => ({ way: "hangs", across: 0, down: -up });
/** It lies on a hand, whose thumb is so far below its middle. */
export const laid = (down: number): Handle => ({ way: "lies", across: 0, down });
/** Both hands have it at its sides, so far out and down. */
export const between = (apart: number, down: number): Handle => ({ way: "both", across: apart, down });
/** The same thing in both hands. */
export const inTwoHands = (thing: Picture, apart: number, down: number): Picture => ({
	...thing,
	is: { ...thing.is, held: between(apart, down) },
});

const icons = new Map<string, Handle>();
for (const line of ICON_HANDLES.trim().split("\n")) {
	const [way, across, down, ...names] = line.split(" ");
	const handle = { way: way as Way, across: Number(across), down: Number(down) };
	for (const name of names) icons.set(name, handle);
}

/** How an icon is held, if that isn't plain. */
export const iconHandle = (name: string): Handle | undefined => icons.get(name);

/** What is no wider than this, beside its length, is a stick. */
const STICK = 0.47;
const UPRIGHT: Handle = { way: "round", across: 0, down: 0, lean: 0 };
const ACROSS: Handle = { ...UPRIGHT, lean: 90 };
const FROM_BELOW: Handle = { way: "lies", across: 0, down: 0.38 };
/** In a square box there is air round a thing, as round all icons. */
const IN_AIR: Handle = { ...FROM_BELOW, down: 0.32 };

/** How a thing is held: as it says, or else as its shape is. */
export function handleFor({ is, width, height }: Picture): Handle {
	if (is?.held) return is.held;
	if (Math.min(width, height) <= STICK * Math.max(width, height)) return height < width ? ACROSS : UPRIGHT;
	return width === height ? IN_AIR : FROM_BELOW;
}

/** Which way a handle points, in degrees from upright: to the middle of its thing, but beside a cup it is upright. */
export const directionOf = ({ across, down, lean }: Handle): number =>
	lean ?? (Math.abs(down) < Math.abs(across) / 2 ? 0 : (Math.atan2(across, down) * 180) / Math.PI);
