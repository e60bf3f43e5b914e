import type { Point } from "../../../engine";
import { across, fading } from "../gradients";
import { at, box, dark, hang, light, line, type Markup, mix, oval, shaded, shape } from "../shapes";
import { lantern } from "../things";
import { choice } from "../variety";
import { CEILING, shade } from "./air";
import { lampsAloft, sideOf } from "./aloft/aloft";
import { isFreeAbove } from "./aloft/free";
import { ROOFS } from "./aloft/roofs";
import type { Site } from "./place";
import { screensOf, UP, WIDTH } from "./sizes";

// What hangs from a ceiling, and what it is made of. Ordinary screens begin below it.

/** Where small lamps hang, counted from the middle of each screen, and how large they are. */
const LAMPS: readonly [Lamps, ...Lamps[]] = [
	[[-225, 0.62]],
	[[225, 0.62]],
	[
		[150, 0.46],
		[262, 0.58],
	],
	[],
	[
		[-262, 0.56],
		[-140, 0.46],
	],
];

type Lamps = readonly (readonly [x: number, size: number])[];

/** The lowest that they hang. */
const LOW = 205;

/** The lamps of a room: at night there is always one. */
function lampsOf(site: Site): Lamps {
	const { ownLamp, lamps, variety, dark: night, aloft } = site;
	if (ownLamp) return [];
	if (lamps) return lamps.map((x) => [x, 1]);
	if (aloft) {
		// By day what else hangs there is enough.
		if (!night || lampsAloft(site).length) return [];
		const usual: Lamps = [[-262 * sideOf(site, aloft), 0.56]];
		return [usual, ...LAMPS].find((some) => some.length && areSeen(site, some)) ?? usual;
	}
	const some = [choice(variety, 3, LAMPS), ...LAMPS].find((all) => areSeen(site, all)) ?? [];
	if (some.length || !night) return some;
	const lit = LAMPS.filter(({ length }) => length);
	return lit.find((all) => areSeen(site, all)) ?? lit[variety % 2 ? 1 : 0];
}

/** Whether nothing of the level hangs before them. */
const areSeen = (site: Site, lamps: Lamps): boolean =>
	screensOf(site.width).every((screen) =>
		lamps.every(([x, size]) => isFreeAbove(site, site.width / 2 + screen * WIDTH + x, 94 * size, LOW)),
	);

/** Where the lamps shine in a dark room, on each of its screens: those of a place's own hang lower. */
export function bulbsOf(site: Site): readonly Point[] {
	const large = lampsAloft(site);
	if (large.length) return large;
	return screensOf(site.width).flatMap((screen) =>
		lampsOf(site).map(([from]) => ({
			x: site.width / 2 + screen * WIDTH + from,
			y: site.lamps ? 430 : 250,
		})),
	);
}

/** The shades of such lamps, below their cord: a bell, a saucer, a ball of paper, a box of cloth. */
const SHADES = [
	"M-20 176h40q66 22 74 90h-188q8 -68 74 -90z",
	"M-18 190h36q10 26 92 76h-220q82 -50 92 -76z",
	"M-24 172h48q46 18 46 56q0 36 -40 50h-60q-40 -14 -40 -50q0 -38 46 -56z",
	"M-66 182h132l18 84h-168z",
] as const;

/** What such shades are made of. */
const CLOTH = ["#e58a5c", "#6fa89a", "#e6b450", "#7d93b8", "#c9748a"] as const;

/** Paper lanterns, which light rooms of old at night, where no others hang. */
export const oldLamps = (site: Site): Markup =>
	site.dark && !site.lamps && !lampsAloft(site).length
		? bulbsOf(site)
				.map(
					({ x, y }) =>
						line(`M${x} ${UP}V${y - 40}`, dark(site.wall, 0.45), 5) + hang(lantern(), x, y + 18, 0.72),
				)
				.join("")
		: "";

/** Lamps that hang above what ordinary screens show, in rooms without others. */
export function ceilingLamps(site: Site): Markup {
	if (site.lamps) return "";
	const lit = site.time !== "day";
	const plain = mix(choice(site.variety, 4, CLOTH), site.wall, lit ? 0.1 : 0.3);
	// Light shines through it.
	const tint = (color: string) => (lit ? mix(color, "#ffb45e", 0.45).toUpperCase() : color);
	const lamp =
		oval(0, 266, 34, 20, lit ? "#FFF3C0" : "#fffaf0") +
		across(
			[
				[0, tint(light(plain, 0.3))],
				[0.4, tint(plain)],
				[1, tint(dark(plain, 0.22))],
			],
			(fill) => shape(choice(site.variety, 5, SHADES), fill),
		) +
		box(-24, 170, 48, 12, dark(plain, 0.3), 5);
	const hung = lampsOf(site);
	return screensOf(site.width)
		.flatMap((screen) =>
			hung.map(([from, size]) => {
				const [x, y] = [site.width / 2 + screen * WIDTH + from, 205 - 286 * size];
				const cord = line(`M${x} ${UP}V${Math.round(y + 176 * size)}`, dark(site.wall, 0.45), 5);
				return cord + at(x, y, lamp, size);
			}),
		)
		.join("");
}

/** A few heavy beams that run towards the eye. */
function beams({ width, wall }: Site): Markup {
	const count = Math.ceil(width / 300);
	const wood = mix(wall, "#8a5a3c", 0.3);
	const beam = (far: number, wide: number) =>
		`M${Math.round(width / 2 + far * 2.567 - wide * 2)} ${UP}h${wide * 4}L${width / 2 + far + wide} ${CEILING}h${wide * -2}z`;
	const all = Array.from({ length: count + 1 }, (_, i) => (i - count / 2) * 300);
	return (
		shape(all.map((far) => beam(far, 25)).join(""), mix(wood, shaded(wood), 0.4)) +
		shape(all.map((far) => beam(far, 15)).join(""), wood)
	);
}

/** What the ceiling of a room is made of: something calm, if there is more to see below it. */
const madeOf = (site: Site) =>
	choice(
		site.variety,
		7,
		site.aloft || lampsOf(site).length ? ([beams, plain] as const) : ([skylight] as const),
	);

const plain = (): Markup => "";

/** Where the window in the ceiling is, counted from the middle, if there is one. */
export const skylightOf = (site: Site): number | undefined =>
	madeOf(site) === skylight ? choice(site.variety, 6, [-230, 190]) : undefined;

/** A window to the sky, aslant above everybody. */
function skylight({ width, wall, sky, variety, dark: night }: Site): Markup {
	const x = width / 2 + choice(variety, 6, [-230, 190]);
	const frame = light(wall, 0.75);
	return (
		shape(`M${x - 150} ${UP}h330L${x + 128} 128h-236z`, frame) +
		fading(
			[
				[0, sky.top],
				[1, sky.low],
			],
			(fill) => shape(`M${x - 132} ${UP}h294L${x + 108} 112h-198z`, fill),
		) +
		(night
			? [-60, 10, 74].map((far, i) => oval(x + far, 30 + ((i * 37) % 60), 4, 4, "#FFFFFF")).join("")
			: shape(`M${x - 80} 112l30 -180h44l-30 180zM${x - 16} 112l30 -180h16l-30 180z`, light(sky.low, 0.6))) +
		line(`M${x + 14} ${UP}V112M${x - 112} 0H${x + 132}`, frame, 12)
	);
}

/** The ceiling of a room, and the moulding where it ends. */
export function ceiling(site: Site): Markup {
	const { width, wall, variety, aloft } = site;
	if (aloft && "roof" in aloft) return ROOFS[aloft.roof](site);
	const pale = light(wall, 0.55);
	const edge = choice(variety, 8, [pale, pale, mix(wall, light(site.floor, 0.2), 0.6)]);
	return (
		fading(
			[
				[0.6, mix(wall, shaded(wall), 0.5)],
				[1, mix(pale, wall, 0.6)],
			],
			(fill) => box(0, UP, width, CEILING - UP, fill),
		) +
		madeOf(site)(site) +
		shade(width, "#4a2412", CEILING + 26, 40, [0, 0.2], [1, 0]) +
		box(0, CEILING - 6, width, 32, dark(edge, 0.05)) +
		box(0, CEILING - 6, width, 12, edge)
	);
}
