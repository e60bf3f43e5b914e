import type { Site } from "../place";

/** What is as narrow as a cord may hang before it, and what is larger than that both ways lies behind. */
const NARROW = 24;
const LARGE = { width: 700, height: 260 } as const;

/** Whether the level has nothing that far up, so far to either side of x. */
export const isFreeAbove = ({ inFront }: Site, x: number, half: number, low: number): boolean =>
	!inFront.some(
		(one) =>
			!one.comesLater &&
			one.width > NARROW &&
			(one.width < LARGE.width || one.height < LARGE.height) &&
			Math.abs(one.x - x) < one.width / 2 + half &&
			one.y - one.height / 2 - (one.rises ?? 0) < low,
	);
