import { box, boxes, dark, disc, dots, light, line, type Markup, mix, shape, times } from "../shapes";
import { choice } from "../variety";
import { CEILING, shade } from "./air";
import { ledge, pans, pennants, pictures, pipes, timbers, transoms } from "./overhead";
import type { Site } from "./place";

// More of what a room has high up on its wall. All of it ends above 303, where ordinary screens begin.

const TOP = CEILING + 26;
const TINTS = ["#e58a5c", "#6fa89a", "#e6b450", "#7d93b8", "#c9748a"] as const;

/** From wall to wall in even steps. */
const along = (site: Site, step: number, draw: (x: number, i: number) => Markup): Markup =>
	times(Math.ceil(site.width / step), (i) => draw(i * step, i));

/** Small bulbs on a cord that sags from hook to hook. */
const bulbs = (site: Site): Markup =>
	line(
		along(site, 300, (x) => `M${x} ${TOP + 18}q150 96 300 0`),
		dark(site.wall, 0.4),
		4,
	) +
	dots(
		site.dark ? "#FFC95E" : mix(site.wall, "#f2b23c", 0.75),
		22,
		Array.from({ length: Math.ceil(site.width / 50) }, (_, i) => {
			const share = ((i * 50 + 25) % 300) / 300;
			return [i * 50 + 25, Math.round(TOP + 34 + 192 * share * (1 - share))] as const;
		}),
	);

/** Plants that hang from the ceiling, some lower than others. */
const vines = (site: Site): Markup => {
	const leaves = mix(site.wall, "#5f9a6c", 0.75);
	const pots = Array.from(
		{ length: Math.ceil(site.width / 225) },
		(_, i) => [i * 225 + 50 + ((i * 67) % 90), TOP + 34 + ((i * 29) % 30)] as const,
	);
	const cords = pots.map(([x, y]) => `M${x} ${TOP - 20}L${x - 34} ${y}M${x} ${TOP - 20}L${x + 34} ${y}`);
	const trails = pots.map(
		([x, y], i) =>
			`M${x - 40} ${y}q-16 20 -6 ${34 + ((i * 3) % 4) * 6}M${x + 38} ${y}q18 14 8 ${46 - ((i * 3) % 4) * 7}M${x - 26} ${y - 8}q26 -22 52 0`,
	);
	return (
		line(cords.join(""), dark(site.wall, 0.3), 3) +
		// Round leaves close to each other.
		`<path d="${trails.join("")}" fill="none" stroke="${leaves}" stroke-width="20" stroke-linecap="round" stroke-dasharray=".1 13"/>` +
		shape(
			pots.map(([x, y]) => `M${x - 36} ${y}h72l-14 38h-44z`).join(""),
			mix(site.wall, choice(site.variety, 23, TINTS), 0.7),
		)
	);
};

/** Round windows under the ceiling. */
const portholes = (site: Site): Markup => {
	const pane = site.dark ? site.sky.low : mix(site.wall, site.sky.top, 0.75);
	return along(site, 300, (x) => {
		const [middle, y] = [x + 150, TOP + 62];
		return (
			disc(middle + 4, y + 6, 50, dark(site.wall, 0.16)) +
			disc(middle, y, 50, light(site.wall, 0.75)) +
			disc(middle, y, 38, pane) +
			line(`M${middle} ${y - 38}v76M${middle - 38} ${y}h76`, light(site.wall, 0.75), 7)
		);
	});
};

/** A painted border of waves. */
const border = (site: Site): Markup => {
	const tint = mix(site.wall, choice(site.variety, 21, TINTS), 0.5);
	return (
		box(0, TOP + 36, site.width, 64, light(tint, 0.35)) +
		boxes(tint, [
			[0, TOP + 32, site.width, 8],
			[0, TOP + 96, site.width, 8],
		]) +
		shape(
			along(site, 75, (x) => `M${x} ${TOP + 96}q0 -44 38 -44t37 44z`),
			tint,
		)
	);
};

/** The rail of a gallery on the upper floor, with what lies behind it in the dim. */
const gallery = (site: Site): Markup => {
	const wood = mix(site.wall, "#a5683f", 0.62);
	return (
		box(0, TOP, site.width, 112, mix(dark(site.wall, 0.14), site.wall, 0.3)) +
		boxes(
			wood,
			Array.from({ length: Math.ceil(site.width / 45) }, (_, i) => [i * 45 + 16, TOP + 34, 13, 78] as const),
		) +
		boxes(wood, [
			[0, TOP + 22, site.width, 16],
			[0, TOP + 104, site.width, 22],
		]) +
		boxes(light(wood, 0.3), [
			[0, TOP + 22, site.width, 5],
			[0, TOP + 104, site.width, 5],
		]) +
		shade(site.width, "#4a2412", TOP + 126, 40, [0, 0.2], [1, 0])
	);
};

/** A short curtain all along, on its rail. */
const valance = (site: Site): Markup => {
	const cloth = mix(site.wall, choice(site.variety, 22, TINTS), 0.6);
	const scallops = (from: number) => along(site, 120, (x) => `M${x + from} ${TOP + 14}h60v54q-30 34 -60 0z`);
	return (
		shade(site.width, "#4a2412", TOP + 70, 50, [0, 0.14], [1, 0]) +
		shape(scallops(0), cloth) +
		shape(scallops(60), light(cloth, 0.4)) +
		box(0, TOP + 8, site.width, 10, dark(cloth, 0.25), 5)
	);
};

/** Hats, bags and a scarf on hooks, out of everybody's way. */
const hooks = (site: Site): Markup => {
	const tint = (i: number) => mix(site.wall, TINTS[i % TINTS.length] ?? site.wall, 0.6);
	const what = [
		(x: number) => `M${x - 46} ${TOP + 92}q0 -14 22 -16q0 -38 24 -38t24 38q22 2 22 16z`,
		(x: number) =>
			`M${x - 30} ${TOP + 60}h60l8 52h-76zM${x - 16} ${TOP + 62}q0 -30 16 -30t16 30h-8q0 -20 -8 -20t-8 20z`,
		(x: number) => `M${x - 16} ${TOP + 34}h32l6 82h-18l-4 -50l-4 44h-18z`,
	] as const;
	return (
		box(0, TOP + 22, site.width, 18, mix(site.wall, "#a5683f", 0.5)) +
		box(0, TOP + 22, site.width, 5, light(mix(site.wall, "#a5683f", 0.5), 0.3)) +
		along(site, 112, (x, i) =>
			shape((what[(i * 2 + site.variety) % 3] ?? what[0])(x + 56), tint(i + site.variety)),
		)
	);
};

const ALL = {
	bulbs,
	vines,
	portholes,
	border,
	gallery,
	valance,
	hooks,
	pennants,
	pictures,
	pipes,
	timbers,
	transoms,
	pans,
	books: (site: Site) => ledge(site, "books"),
	plates: (site: Site) => ledge(site, "plates", "pots"),
	jars: (site: Site) => ledge(site, "jars", "pots"),
	boxes: (site: Site) => ledge(site, "boxes", "books"),
	stock: (site: Site) => ledge(site, "boxes", "jars"),
	nothing: () => "",
} as const;

/** One of these is high up on the wall: which, differs from level to level. */
export const upper = (site: Site, ...kinds: readonly (keyof typeof ALL)[]): Markup =>
	ALL[choice(site.variety, 20, kinds)](site);
