import type { Picture } from "../../engine";
import { type Motions, motion, still } from "../kit/figures";
import { countryRoad } from "../kit/places";
import { at, box, drawing, stand, times } from "../kit/shapes";
import { bush, signboard, tree } from "../kit/things";
import { moving } from "./people";
import type { Thing } from "./thing";

/** How far the land has run past when it begins anew. */
const STRETCH = 900;
/** Seconds that it needs for that at full speed. */
const SECONDS = 2.4;

/** The open country with a road through it, before anything runs past: a place. */
export const country = (width = 900): Picture => countryRoad({ width });

const passing = drawing("passing", 3300, 560, () =>
	times(4, (i) =>
		at(
			i * STRETCH,
			0,
			stand(tree({ height: 300 }), 120, 300) +
				stand(bush({ flowers: "#ff9db8" }), 330, 300) +
				stand(signboard({ width: 130, height: 170, style: "arrow" }), 560, 300) +
				stand(tree({ style: "pine", height: 330 }), 780, 300) +
				times(5, (n) => box(n * 180 + 20, 460, 100, 14, "#ffffff", 5)),
		),
	),
);

/**
 * What runs past a car without an end, over `country`: trees and the marks of the road. With `stops` the script names it
 * as its `progress`: each answer makes it slower, and after so many it stands; one more may follow.
 */
export function roadside(name: string, stops = 0): Thing {
	const runs = (speed: number) =>
		speed ? { ...motion(SECONDS / speed, {}, (share) => ({ x: share * STRETCH })), stays: false } : still();
	const slower: Motions = Object.fromEntries(
		Array.from({ length: stops + 1 }, (_, i) => [`idle${i + 1}`, runs(Math.max(0, 1 - (i + 1) / stops))]),
	);
	return moving(name, passing, { idle: runs(1), ...slower }).at(-450, -420);
}
