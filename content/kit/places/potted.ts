import { box, light, line, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { toned } from "./air";
import { leaf } from "./foliage";
import { frond } from "./leaning";
import type { Site } from "./place";

// Plants that stand quite near, in the lower corners of rooms: see near.ts.

/** Not all plants are of the same green, nor all pots of the same clay. */
const greenOf = (wall: string, variety: number) =>
	mix(choice(variety, 40, ["#5ea07a", "#7fa565", "#55a096", "#84a862"]), wall, 0.2);
const potOf = (variety: number) => choice(variety, 41, ["#c9765a", "#7c93a8", "#c79a5a"]);

/** A blade or a frond from its foot to its tip. */
export const blade = (x: number, high: number, bend: number, wide: number): Markup => {
	const long = Math.round(high) + 60;
	return `M${x} 60q0 ${-long >> 1} ${bend} ${-long}q${wide - (bend >> 1)} ${long >> 1} ${wide - bend} ${long}z`;
};

const tub = (color: string) =>
	shape("M-120 26H90L66 240H-100z", toned(color, 0.6)) + box(-128, 16, 226, 30, toned(color, 0.3), 10);

/** A potted plant with broad leaves. */
export function leaves({ wall, variety }: Site): Markup {
	const green = greenOf(wall, variety);
	const fan = (list: readonly (readonly [turn: number, long: number])[]) =>
		list.map(([turn, long]) => leaf(-20, 50, long, -turn)).join("");
	return (
		tub(potOf(variety)) +
		shape(
			fan([
				[0.5, 190],
				[1.05, 262],
				[1.62, 250],
			]),
			toned(green, 0.95),
		) +
		shape(
			fan([
				[0.78, 226],
				[1.34, 226],
			]),
			toned(green, 0.55),
		) +
		line("M-20 50L126 -94M-20 50L28 -152", toned(green, 0.2), 4)
	);
}

/** A potted plant with long blades that stand upright. */
export function swords({ wall, variety }: Site): Markup {
	const green = greenOf(wall, variety);
	return (
		shape(blade(-70, 190, 10, 44) + blade(-10, 214, 30, 46) + blade(40, 120, 66, 36), toned(green, 0.95)) +
		shape(blade(-40, 150, -6, 44) + blade(16, 160, 50, 42), toned(green, 0.5)) +
		line("M-22 40Q-22 -40 -30 -110M40 40Q46 -50 66 -120", light(toned(green, 0.4), 0.2), 5) +
		// Their feet are in it.
		tub(potOf(variety))
	);
}

/** A potted palm, whose leaves bend down. */
export function palm({ wall, variety }: Site): Markup {
	const green = greenOf(wall, variety);
	// One leaf, three times.
	const name = `palm${variety}`;
	const one = frond({ y: 0, reach: 230, drop: 60, blades: [108, 0.24, 5], spread: 0.8 }, green);
	const turned = (turn: number) => `<use href="#${name}" transform="translate(-20 50) rotate(${turn})"/>`;
	return `${tub(potOf(variety))}<defs><g id="${name}">${one}</g></defs>${[-124, -62, -92].map(turned).join("")}`;
}
