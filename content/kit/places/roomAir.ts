import { centred, glow, type Stop } from "../gradients";
import type { Night } from "../light";
import { box, type Markup, mix, shaded } from "../shapes";
import { ROOMLIGHT } from "../shining";
import { bulbsOf } from "./ceiling";
import { brightest, dayOnFloor, litWall, sunOnWall } from "./daylight";
import type { Site } from "./place";
import { FLOOR, HEIGHT, screensOf, UP } from "./sizes";
import { sunlightOf } from "./sunlight";

// What lies between the eye and a room, over its wall and furniture and behind everybody in it.

/** What the dark is like where no lamp reaches, and the last of a lamp's light before it. */
const DARK: Readonly<Record<Night, readonly [deep: string, last: string]>> = {
	plum: ["#1A1844", "#C8546E"],
	blue: ["#141A48", "#D0506E"],
	ink: ["#0C1C3E", "#B8607A"],
	wine: ["#2A1450", "#D0587E"],
	pine: ["#08202E", "#B47A58"],
	umber: ["#2E1A38", "#D87448"],
};

/** Furniture takes on a little of the wall's colour, and so steps back. */
const haze = ({ width, wall }: Site): Markup =>
	// No group: a faded one of this size costs as much as all the furniture.
	`<rect y="${UP}" width="${width}" height="${FLOOR + 60 - UP}" fill="${wall}" fill-opacity=".13"/>`;

/** The corners that the light doesn't reach: they are cool on the wall, and deep on the floor. */
function corners(site: Site): Markup {
	const { width, wall, floor, dark, hasFloor, night } = site;
	// By day it comes from somewhere, at night from the lamps.
	const bright = dark || !site.sunlit ? width * 0.36 : width * 0.5 + (brightest(site) - width * 0.5) * 0.8;
	const within = (deep: string, from: number, to: number, strength: number) =>
		centred(
			bright,
			620,
			width * 0.45 + 680,
			[
				[0.24, deep, 0],
				[1, deep, strength],
			],
			(fill) => box(0, from, width, to - from, fill),
		);
	if (dark) return within(DARK[night][0], UP, HEIGHT, 0.5);
	const { shade } = sunlightOf(site);
	return (
		within(mix(shaded(wall), shade, 0.2), UP, hasFloor ? FLOOR : HEIGHT, 0.52) +
		(hasFloor ? within(mix(shaded(shaded(floor)), shade, 0.12), FLOOR, HEIGHT, 0.64) : "")
	);
}

/** How far of its reach a lamp is seen to shine, and how strongly, where a screen has one, two or three of them. */
const SHARED = [
	[1.125, 1],
	[0.875, 0.85],
	[0.675, 0.75],
] as const;
/** So much of their light lies over what stands at the wall, and on the glass of windows; the rest falls on the wall itself. */
const OVER = 0.3;

/** The light round the lamps of a room at night: gold beside them, then rose, so that it never turns grey. */
function roundLamps(site: Site, share: number): Markup {
	const bulbs = bulbsOf(site);
	const [, last] = DARK[site.night];
	const [far, strength] = SHARED[Math.min(3, bulbs.length / screensOf(site.width).length) - 1] ?? SHARED[0];
	const reach = far * ROOMLIGHT.reach;
	return bulbs
		.map(({ x, y }) =>
			centred(
				x,
				y,
				reach,
				[
					[0, "#FFD48A", 1],
					[0.07, "#FFB060", 0.86],
					[0.2, "#FF8A4E", 0.6],
					[0.42, "#F0685A", 0.36],
					[0.7, last, 0.16],
					[1, last, 0],
				].map(([at, color, opacity]) => [at, color, Number(opacity) * strength * share] as Stop),
				(fill) => box(x - reach, UP, reach * 2, FLOOR - UP, fill),
			),
		)
		.join("");
}

/** What the lamps or the day light up of a wall, with all that hangs there. */
export function lightOnWall(site: Site, hanging: Markup): Markup {
	if (site.dark) return roundLamps(site, 1 - OVER) + hanging;
	if (!site.sunlit || !site.hasFloor) return hanging;
	return litWall(site) + sunOnWall(site) + (hanging && hanging + sunOnWall(site, true));
}

/** What is lit in a room at night before its wall, and where people stand. */
function lamplight(site: Site): Markup {
	const [first, ...others] = bulbsOf(site);
	const middle = site.width / 2;
	// It falls towards the middle.
	const under = middle + (first && !others.length ? (first.x - middle) * 0.45 : 0);
	return (
		roundLamps(site, OVER) +
		bulbsOf(site)
			.map(({ x, y }) => glow(x, y + 20, 190, 170, "#FFC070", 0.55))
			.join("") +
		glow(under, FLOOR - 130, 430, 420, "#FF7A5E", 0.26) +
		glow(under, FLOOR + 140, 430, 130, "#FFB070", 0.5, 0.1)
	);
}

/** The air of a room: with the sun on its floor, or the light of lamps at night. */
export function roomAir(site: Site): Markup {
	if (site.dark) return haze(site) + lamplight(site) + corners(site);
	if (!site.sunlit) return haze(site) + corners(site);
	return haze(site) + corners(site) + (site.hasFloor ? dayOnFloor(site) : "");
}
