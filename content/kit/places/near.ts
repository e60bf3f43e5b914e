import { fadingFrom } from "../gradients";
import { box, boxes, dark, dots, light, line, type Markup, mix, shaded, shape, times } from "../shapes";
import { choice } from "../variety";
import { leaf } from "./foliage";
import type { Site } from "./place";
import { HEIGHT } from "./sizes";

// What is nearest to the eye, in the lower corners: it frames the picture, and gives it depth. All of it grows up from below
// the edge at y = 0, counted from the side of the screen, and is darker and plainer than whatever the level shows.

/** Half of what every phone shows of a place's width. */
const HALF = 375;
/** How far it reaches into the picture, and up. */
const REACH = { in: 170, up: 215 } as const;
/** It grows smaller where something stands, but no smaller than that. */
const SIZES = [1.5, 1.2, 0.95, 0.75] as const;

/** A colour so much in the shade. */
const tone = (color: string, share: number) => mix(color, shaded(color), share * 0.7);

/** A blade or a frond from its foot to its tip. */
const blade = (x: number, high: number, bend: number, wide: number): Markup => {
	const long = Math.round(high) + 60;
	return `M${x} 60q0 ${-long >> 1} ${bend} ${-long}q${wide - (bend >> 1)} ${long >> 1} ${wide - bend} ${long}z`;
};

const tub = (color: string) =>
	shape("M-120 26H90L66 240H-100z", tone(color, 0.6)) + box(-128, 16, 226, 30, tone(color, 0.3), 10);

/** A potted plant with broad leaves. */
function leaves({ wall, variety }: Site): Markup {
	const green = mix("#5ea07a", wall, 0.2);
	const fan = (list: readonly (readonly [turn: number, long: number])[]) =>
		list.map(([turn, long]) => leaf(-20, 50, long, -turn)).join("");
	return (
		tub(choice(variety, 41, ["#c9765a", "#7c93a8", "#c79a5a"])) +
		shape(
			fan([
				[0.5, 190],
				[1.05, 262],
				[1.62, 250],
			]),
			tone(green, 0.95),
		) +
		shape(
			fan([
				[0.78, 226],
				[1.34, 226],
			]),
			tone(green, 0.55),
		) +
		line("M-20 50L126 -94M-20 50L28 -152", tone(green, 0.2), 4)
	);
}

/** A potted plant with long blades that stand upright. */
function swords({ wall }: Site): Markup {
	const green = mix("#68a880", wall, 0.2);
	return (
		tub("#b98a6a") +
		shape(blade(-70, 190, 10, 44) + blade(-10, 214, 30, 46) + blade(40, 120, 66, 36), tone(green, 0.95)) +
		shape(blade(-40, 150, -6, 44) + blade(16, 160, 50, 42), tone(green, 0.5)) +
		line("M-22 40Q-22 -40 -30 -110M40 40Q46 -50 66 -120", light(tone(green, 0.4), 0.2), 5)
	);
}

/** An armchair that turns its back. */
function armchair({ wall, variety }: Site): Markup {
	const cloth = mix(choice(variety, 42, ["#c9745c", "#6f93a8", "#8a9a62", "#b98a9c"]), wall, 0.1);
	return (
		fadingFrom(
			-170,
			160,
			[
				[0, tone(cloth, 0.3)],
				[1, dark(tone(cloth, 0.9), 0.3)],
			],
			(fill) =>
				shape("M60 260V-40q0 -34 38 -34t38 34V260z", fill) +
				shape("M-140 260V-120q0 -56 60 -56H44q54 0 54 56V260z", fill),
		) +
		line("M-100 -156H40q36 0 36 40V200", light(tone(cloth, 0.3), 0.16), 6) +
		dots(dark(tone(cloth, 0.6), 0.2), 11, [
			[-48, -80],
			[26, -80],
			[-48, 0],
			[26, 0],
		])
	);
}

/** A wooden chair that turns its back. */
const chair = ({ floor }: Site): Markup => {
	const wood = mix("#b57a4c", floor, 0.3);
	return (
		boxes(tone(wood, 0.9), [
			[-120, -150, 26, 400],
			[74, -150, 26, 400],
			[-120, 60, 220, 34],
		]) +
		box(-106, -40, 190, 34, tone(wood, 0.7), 8) +
		fadingFrom(
			-190,
			-90,
			[
				[0, tone(wood, 0.2)],
				[1, tone(wood, 0.8)],
			],
			(fill) => shape("M-132 -90V-150q116 -52 244 0V-90q-120 -34 -244 0z", fill),
		)
	);
};

/** A round table under its cloth. */
function cloth({ wall, variety }: Site): Markup {
	const color = mix(choice(variety, 45, ["#e2a08c", "#9fc0c4", "#e6c98a", "#c3b4d4"]), wall, 0.2);
	return (
		fadingFrom(
			-110,
			200,
			[
				[0, tone(color, 0.4)],
				[1, dark(tone(color, 0.9), 0.24)],
			],
			(fill) => shape("M-260 -92V260H140L118 -92z", fill),
		) +
		line("M66 -40L86 250M8 -28L16 250M-60 -24V250", tone(color, 1), 9) +
		`<ellipse cx="-70" cy="-92" rx="188" ry="46" fill="${light(tone(color, 0.2), 0.12)}"/>`
	);
}

/** Tall grass. */
function grass({ floor }: Site): Markup {
	const green = mix(floor, "#6ba567", 0.6);
	const tuft = (shift: number, size: number) =>
		times(5, (i) => blade(-70 + i * 42 + shift, size * (1 - i * 0.15), (i % 3) * 24 - 12 + i * 4, 26));
	return (
		shape(`M-140 240V-46Q20 -50 150 40V240z${tuft(0, 190)}`, tone(green, 0.95)) +
		shape(tuft(14, 120), tone(green, 0.4))
	);
}

/** A clipped shrub in a stone trough. */
function shrub({ floor, wall }: Site): Markup {
	const green = mix("#5f9f74", wall, 0.12);
	return (
		dots(tone(green, 0.95), 150, [
			[-70, -86],
			[20, -70],
			[80, -10],
		]) +
		dots(tone(green, 0.55), 84, [
			[-66, -108],
			[14, -92],
			[78, -24],
		]) +
		box(-160, 0, 320, 240, tone(floor, 0.7), 10)
	);
}

/** Boulders. */
const rocks = ({ floor }: Site): Markup =>
	shape("M-140 240V-110L-70 -150L10 -120L70 -30L150 20L170 240z", tone(dark(floor, 0.12), 0.9)) +
	shape("M-140 -110L-70 -150L10 -120L-24 -60L-140 -30zM70 -30L150 20L96 44L30 20z", tone(floor, 0.5));

/** A bank of snow, out of which a twig looks. */
const snow = ({ floor }: Site): Markup =>
	line("M-30 0L20 -150M4 -90L60 -130M-4 -70L-50 -124M14 -126L44 -166", "#7f7f9c", 9) +
	fadingFrom(
		-90,
		200,
		[
			[0, light(floor, 0.5)],
			[0.5, mix(floor, "#9dbce0", 0.7)],
			[1, "#86a8d4"],
		],
		(fill) => shape("M-150 240V-76Q-40 -120 40 -40T190 60V240z", fill),
	);

/** A dune with some blades on it. */
const dune = ({ floor }: Site): Markup =>
	shape(
		blade(-60, 180, -10, 16) + blade(-40, 210, 40, 16) + blade(-20, 150, 70, 16) + blade(6, 110, 84, 14),
		mix("#8fa06a", floor, 0.2),
	) +
	fadingFrom(
		-80,
		200,
		[
			[0, tone(floor, 0.25)],
			[1, dark(tone(floor, 0.8), 0.1)],
		],
		(fill) => shape("M-150 240V-60Q-40 -90 50 -20T210 70V240z", fill),
	);

const ALL = { leaves, swords, armchair, chair, cloth, grass, shrub, rocks, snow, dune } as const;
export type Near = keyof typeof ALL;

/** The ground grows darker towards the lower edge, so that the eye goes up to where it is bright. */
function dusk({ width, floor }: Site, lowEdge: number): Markup {
	const from = lowEdge - 230;
	const color = shaded(dark(floor, 0.25));
	return fadingFrom(
		from,
		lowEdge,
		[
			[0, color, 0],
			[1, color, 0.42],
		],
		(fill) => box(0, from, width, HEIGHT - from, fill),
	);
}

/** Something near in each lower corner in which nothing of the level is. */
export function nearest(site: Site, kinds: readonly Near[]): Markup {
	const { lowEdge, inFront, middle, variety } = site;
	if (!lowEdge || !kinds.length) return "";
	const first = choice(variety, 43, [0, 1]);
	const corners = [-1, 1]
		.map((side, i) => {
			const edge = middle + side * HALF;
			const isFree = (size: number) =>
				!inFront.some(
					(one) =>
						!one.comesLater &&
						one.width < 700 &&
						(edge - one.x) * side - one.width / 2 < REACH.in * size &&
						one.y + one.height / 2 > lowEdge - REACH.up * size &&
						one.y - one.height / 2 < lowEdge,
				);
			// One corner is fuller than the other.
			const size = SIZES.slice(i === first ? 0 : 1).find(isFree);
			const kind = kinds[(variety + i) % kinds.length];
			if (!size || !kind) return "";
			return `<g transform="translate(${edge} ${lowEdge}) scale(${-side * size} ${size})">${ALL[kind](site)}</g>`;
		})
		.join("");
	return (site.indoors ? "" : dusk(site, lowEdge)) + corners;
}
