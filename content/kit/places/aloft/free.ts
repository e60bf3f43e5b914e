import type { Site } from "../place";

/** What is as narrow as a cord may hang before it, and what is wider than that lies behind. */
const [NARROW, WIDE] = [24, 700];

/** Whether the level has nothing that far up, so far to either side of x. */
export const isFreeAbove = ({ inFront }: Site, x: number, half: number, low: number): boolean =>
	!inFront.some(
		(one) =>
			!one.comesLater &&
			one.width > NARROW &&
			one.width < WIDE &&
			Math.abs(one.x - x) < one.width / 2 + half &&
			one.y - one.height / 2 - (one.rises ?? 0) < low,
	);
