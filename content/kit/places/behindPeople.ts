import { glow } from "../gradients";
import { channels, light, type Markup, mix } from "../shapes";
import type { Site } from "./place";
import { FLOOR } from "./sizes";

// Behind those whom a scene is about the air is bright: what stands there is calm and pale, and they stand out from it.

/** People are as high; words and small animals are not. */
const HIGH = 200;
/** Half of what every phone shows of a place's width. */
const HALF = 375;
/** How far the light goes beyond them, and how strong it is. */
const ROUND = { beside: 190, above: 90, strength: 0.5 } as const;

/** A wall grows paler and greyer there, and the view outdoors brighter. */
function lightOf({ wall, sky, indoors }: Site): string {
	if (!indoors) return mix(light(sky.low, 0.3), "#fff0a8", 0.6);
	const grey = channels(wall).reduce((sum, one) => sum + one, 0) / 3;
	const plain = `#${Math.round(grey).toString(16).padStart(2, "0").repeat(3)}`;
	return mix(mix(wall, plain, 0.45), "#fdf6ee", 0.5);
}

/** The light behind the largest of the people in the middle of the screen, if a place knows where they stand. */
export function lightBehind(site: Site): Markup {
	const { inFront, middle, dark, indoors, hasFloor, time } = site;
	const people = inFront.filter(
		({ lives, height, x, comesLater }) =>
			lives && !comesLater && height > HIGH && Math.abs(x - middle) < HALF,
	);
	// At night it is the lamps that light up a room.
	if (!people.length || !hasFloor || (indoors ? dark : time !== "day")) return "";
	const tallest = Math.max(...people.map(({ height }) => height));
	const main = people.filter(({ height }) => height > tallest * 0.75);
	const left = Math.min(...main.map(({ x, width }) => x - width / 2));
	const right = Math.max(...main.map(({ x, width }) => x + width / 2));
	const top = Math.min(...main.map(({ y, height }) => y - height / 2));
	const rx = Math.min(480, (right - left) / 2 + ROUND.beside);
	const ry = Math.max(260, Math.min(FLOOR + 40, top + tallest) - top) * 0.6 + ROUND.above;
	const y = Math.min(top + tallest * 0.4, FLOOR + 30 - ry * 0.8);
	return glow(
		Math.round((left + right) / 2),
		Math.round(y),
		Math.round(rx),
		Math.round(ry),
		lightOf(site),
		ROUND.strength * (indoors ? 1 : 0.62),
		0.25,
	);
}
