import { clock } from "../core/clock";
import type { MotionData } from "./data";

/** One start of an animation. */
export class AnimationRun {
	/** Hears the events of this run alone. */
	onEvent: ((name: string) => void) | null = null;

	/** Bookkeeping of the skeleton; not for scripts. */
	time = 0;
	ended = false;
	/** It has been at its end, and may have begun again. */
	passed = false;
	nextEvent = 0;
	readonly born = clock.frame;
	readonly events: readonly { readonly time: number; readonly name: string }[];

	constructor(
		readonly name: string,
		readonly motion: MotionData,
	) {
		this.events = [...(motion.events ?? [])].sort((a, b) => a.time - b.time);
	}

	/** The moment whose pose is seen. */
	get seen(): number {
		return this.passed && this.motion.stays ? this.motion.length : this.time;
	}
}

/**
 * Whether a new pose is wanted. All figures get theirs in the same frames, so that between them nothing has to be drawn. Where a
 * motion ends there is a last one, unless it goes round.
 */
export function isDue(
	{ motion: { every, length, stays }, time, passed }: AnimationRun,
	loops: boolean,
): boolean {
	if (passed && stays) return false;
	if (!every || (time >= length && (stays || !loops))) return true;
	const ms = every * 1000;
	return Math.floor((clock.now + 1) / ms) > Math.floor((clock.before + 1) / ms);
}

/** Which pose of its round a slow motion has come to. */
export const numberOf = ({ motion: { every }, seen }: AnimationRun): number | null =>
	every ? Math.floor(seen / every) : null;
