import { fadingFrom } from "../gradients";
import { box, boxes, dark, dots, light, line, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { litAbove, toned } from "./air";
import type { Site } from "./place";

// Furniture that stands quite near, in the lower corners of rooms, and is seen from behind: see near.ts.

/** An armchair that turns its back. */
export function armchair({ wall, variety }: Site): Markup {
	const cloth = mix(choice(variety, 42, ["#c9745c", "#6f93a8", "#8a9a62", "#b98a9c"]), wall, 0.1);
	return (
		litAbove(
			"M64 260V-24q0 -46 48 -46t48 46V260zM-140 260V-120q0 -56 60 -56H30q54 0 54 56V260z",
			cloth,
			-170,
		) +
		// Piping along its back, and the buttons that hold the cloth.
		line("M-100 -156H26q36 0 36 40V200", light(toned(cloth, 0.3), 0.2), 6) +
		dots(dark(toned(cloth, 0.9), 0.3), 13, [
			[-70, -96],
			[0, -96],
			[-35, -34],
		])
	);
}

/** A wooden chair that turns its back. */
export const chair = ({ floor }: Site): Markup => {
	const wood = mix("#b57a4c", floor, 0.3);
	return (
		boxes(toned(wood, 0.9), [
			[-120, -150, 26, 400],
			[74, -150, 26, 400],
			[-120, 60, 220, 34],
		]) +
		box(-106, -40, 190, 34, toned(wood, 0.7), 8) +
		fadingFrom(
			-190,
			-90,
			[
				[0, toned(wood, 0.2)],
				[1, toned(wood, 0.8)],
			],
			(fill) => shape("M-132 -90V-150q116 -52 244 0V-90q-120 -34 -244 0z", fill),
		) +
		line("M-124 -148q110 -46 228 0", light(toned(wood, 0.3), 0.2), 5)
	);
};

/** A round table under its cloth. */
export function cloth({ wall, variety }: Site): Markup {
	const color = mix(choice(variety, 45, ["#e2a08c", "#9fc0c4", "#e6c98a", "#c3b4d4"]), wall, 0.2);
	return (
		litAbove("M-260 -92V260H140L118 -92z", color, -110) +
		// Folds open towards the floor.
		shape("M66 -40L98 260H70zM8 -28L30 260H2zM-60 -24L-50 260H-80z", dark(toned(color, 0.9), 0.36)) +
		line("M92 -44L120 250M36 -34L52 250", light(toned(color, 0.4), 0.24), 6) +
		`<ellipse cx="-70" cy="-92" rx="188" ry="46" fill="${light(toned(color, 0.2), 0.12)}"/>`
	);
}

/** The backs of two seats of a row, as halls have them. */
export function seats({ wall, variety }: Site): Markup {
	const color = mix(choice(variety, 46, ["#c9584f", "#5f86a8", "#5f9a8c"]), wall, 0.15);
	return (
		litAbove(
			"M-170 260V-86q0 -44 44 -44H-24q44 0 44 44V260zM30 260V-70q0 -40 40 -40h62q38 0 38 40V260z",
			color,
			-140,
		) +
		line(
			"M-130 -112H-30q30 0 32 30V240M70 -94h60q20 0 22 22V240M-150 40H0M48 50H150",
			light(toned(color, 0.3), 0.2),
			6,
		)
	);
}
