import type { Site } from "./place";
import { WIDTH } from "./sizes";

/** Where sun and moon may stand, the best place first. */
const HIGH_UP = [
	[236, 410],
	[664, 400],
	[450, 390],
	[340, 400],
	[560, 400],
	[130, 420],
	[770, 420],
	[300, 500],
	[600, 500],
] as const;
/** So far from its middle nothing should be. */
const CLEAR = 78;

/** The first place where the scene has nothing in front of the sun, or as little as possible. */
export function freeSky({ inFront, width, lowSky }: Site): readonly [x: number, y: number] {
	// A wide scene opens in its middle.
	const from = (width - WIDTH) / 2;
	// At its sides are the arrows that turn to what lies beside.
	const open = from ? HIGH_UP.filter(([x]) => x > 200 && x < 700) : HIGH_UP;
	const places = open.map(([x, y]) => [x + from, y + lowSky] as const);
	const covered = places.map(([x, y]) =>
		inFront.reduce((sum, one) => {
			const wide = Math.min(one.width, one.width / 2 + CLEAR - Math.abs(one.x - x), 2 * CLEAR);
			const high = Math.min(one.height, one.height / 2 + CLEAR - Math.abs(one.y - y), 2 * CLEAR);
			return sum + Math.max(0, wide) * Math.max(0, high);
		}, 0),
	);
	return places[covered.indexOf(Math.min(...covered))] ?? places[0]!;
}
