import { centred, fadingFrom, glow, type Stop } from "../gradients";
import { box, light, type Markup, mix, shaded, shape, times } from "../shapes";
import { choice } from "../variety";
import { bulbsOf } from "./ceiling";
import type { Site } from "./place";
import { FLOOR, HEIGHT, screensOf, UP, WIDTH } from "./sizes";
import { sunlightOf, sunOn } from "./sunlight";

// What lies between the eye and a room, over its wall and furniture and behind everybody in it.

const NIGHT = "#141A48";

/** Furniture takes on a little of the wall's colour, and so steps back. */
const haze = ({ width, wall }: Site): Markup =>
	// No group: a faded one of this size costs as much as all the furniture.
	`<rect y="${UP}" width="${width}" height="${FLOOR + 60 - UP}" fill="${light(wall, 0.1)}" fill-opacity=".13"/>`;

/** The corners that the light from the upper left doesn't reach: they are cool on the wall, and deep on the floor. */
function corners(site: Site): Markup {
	const { width, wall, floor, dark, hasFloor } = site;
	const within = (deep: string, from: number, to: number, strength: number) =>
		centred(
			width * 0.36,
			620,
			width * 0.45 + 680,
			[
				[0.3, deep, 0],
				[1, deep, strength],
			],
			(fill) => box(0, from, width, to - from, fill),
		);
	if (dark) return within(NIGHT, UP, HEIGHT, 0.72);
	const { shade } = sunlightOf(site);
	return (
		within(mix(shaded(shaded(wall)), shade, 0.45), UP, hasFloor ? FLOOR : HEIGHT, 0.6) +
		(hasFloor ? within(mix(shaded(shaded(floor)), shade, 0.2), FLOOR, HEIGHT, 0.7) : "")
	);
}

/** Where the light of a window lies on the floor, and how it slants. */
const LYING = [
	[230, 0.5],
	[330, 0.7],
	[180, 0.9],
	[400, 0.3],
] as const;

/** The sun that falls through a window on the floor, pane by pane: it leads from the front to where people stand. */
function onFloor(site: Site): Markup {
	const { width, variety } = site;
	const { strength, deep } = sunlightOf(site);
	const sun = sunOn(site, site.floor);
	const [left, slant] = choice(variety, 44, LYING);
	const top = FLOOR + 70;
	const rows = [top, top + deep, top + Math.round(deep * 2.35)] as const;
	const x = (column: number, y: number) =>
		Math.round(width / 2 - WIDTH / 2 + left + (y - top) * slant + column * (170 + (y - top) * 0.3));
	const panes = times(2, (row) =>
		times(2, (column) => {
			const [from, to] = [(rows[row] ?? 0) + 5, (rows[row + 1] ?? 0) - 5];
			return `M${x(column, from) + 7} ${from}H${x(column + 1, from) - 7}L${x(column + 1, to) - 7} ${to}H${x(column, to) + 7}z`;
		}),
	);
	return fadingFrom(
		top,
		rows[2],
		[
			[0, sun, strength * 0.85],
			[1, sun, strength * 0.5],
		],
		(fill) => shape(panes, fill),
	);
}

/** How far a lamp shines, and how strongly, where a screen has one, two or three of them. */
const SHARED = [
	[900, 1],
	[700, 0.85],
	[540, 0.75],
] as const;
/** So much of their light lies over what stands at the wall, and on the glass of windows; the rest falls on the wall itself. */
const OVER = 0.3;

/** The light round the lamps of a room at night: gold beside them, then rose, so that it never turns grey. */
function roundLamps(site: Site, share: number): Markup {
	const bulbs = bulbsOf(site);
	const [reach, strength] = SHARED[Math.min(3, bulbs.length / screensOf(site.width).length) - 1] ?? SHARED[0];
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
					[0.7, "#D0506E", 0.16],
					[1, "#8A3CA8", 0],
				].map(([at, color, opacity]) => [at, color, Number(opacity) * strength * share] as Stop),
				(fill) => box(x - reach, UP, reach * 2, FLOOR - UP, fill),
			),
		)
		.join("");
}

/** What the lamps of a dark room light up of its wall. */
export const lampsOnWall = (site: Site): Markup => (site.dark ? roundLamps(site, 1 - OVER) : "");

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
	return haze(site) + corners(site) + (site.hasFloor ? onFloor(site) : "");
}
