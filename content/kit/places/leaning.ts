import { fading } from "../gradients";
import { at, dots, light, line, type Markup, mix, shape, times } from "../shapes";
import { choice } from "../variety";
import { toned } from "./air";
import { leaf } from "./foliage";
import type { Site } from "./place";

// What leans into the picture from above, quite near, where only tall screens look: it gives the sky behind it its depth.

/** Drawn for the upper left corner; in some levels it comes from the right. */
const fromSide = ({ width, variety }: Site, body: Markup): Markup =>
	choice(variety, 51, [true, false]) ? body : `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>`;

/** What grows on both sides of a rib, which bends down from the left edge. */
interface Frond {
	readonly y: number;
	readonly reach: number;
	readonly drop: number;
	/** How long the longest blades are, how wide in shares of that, and how many on each side. */
	readonly blades: readonly [long: number, wide: number, count: number];
	/** The angle between a blade and the rib. */
	readonly spread: number;
}

/** A palm's leaf or a twig with needles: the upper blades are in the light. */
export function frond({ y, reach, drop, blades: [long, wide, count], spread }: Frond, color: string): Markup {
	const side = (sign: 1 | -1) =>
		times(count, (i) => {
			const share = (i + 0.6) / count;
			const along = Math.atan2(2 * drop * share, reach);
			// The longest are in the middle, and all hang a little.
			const size = long * (0.5 + Math.sin(Math.PI * share ** 0.8) * 0.5);
			return leaf(reach * share, y + drop * share * share, size, along + sign * spread + 0.12, wide);
		});
	return (
		shape(side(1), toned(color, 0.75)) +
		shape(side(-1), toned(color, 0.25)) +
		line(`M-4 ${y}Q${reach / 2} ${y} ${reach} ${y + drop}`, toned(mix(color, "#8a6a48", 0.35), 0.6), 6)
	);
}

/** Leaves of a palm. */
export function palmLeaves(site: Site): Markup {
	const green = mix("#5aa57c", site.wall, 0.15);
	const blades = [128, 0.13, 13] as const;
	return fromSide(
		site,
		frond({ y: 10, reach: 230, drop: 230, blades, spread: 0.85 }, mix(green, "#2f6a66", 0.25)) +
			frond({ y: -10, reach: 380, drop: 110, blades, spread: 0.8 }, green),
	);
}

/** Boughs of a fir, with snow on them where there is some. */
export function firBoughs(site: Site, snow = false): Markup {
	const green = mix("#4f8f84", site.wall, 0.3);
	const blades = [74, 0.23, 10] as const;
	return fromSide(
		site,
		frond({ y: 66, reach: 220, drop: 130, blades, spread: 0.7 }, mix(green, "#2f5a66", 0.25)) +
			frond({ y: 14, reach: 350, drop: 90, blades, spread: 0.7 }, green) +
			(snow ? line("M0 8Q150 16 262 56M0 58Q84 70 156 112", "#ffffff", 20) : ""),
	);
}

/** The corner of a tiled roof that turns up at its end, with a small bell. */
export function eaves(site: Site): Markup {
	const tiles = "#6f8794";
	const along = Array.from(
		{ length: 8 },
		(_, i) => [i * 40 + 8, Math.round(176 - (i / 7) ** 3 * 62)] as const,
	);
	return fromSide(
		site,
		shape("M0 176Q220 190 352 70L340 116Q240 214 0 214z", "#a8503c") +
			fading(
				[
					[0, toned(tiles, 0.2)],
					[1, toned(tiles, 0.8)],
				],
				(fill) => shape("M0 -320H60Q120 20 356 66Q250 180 0 180z", fill),
			) +
			line(
				times(5, (i) => `M${i * 14} -60Q${i * 40} 60 ${along[i + 1]?.join(" ")}`),
				toned(tiles, 0.9),
				6,
			) +
			dots(light(tiles, 0.2), 27, along) +
			at(318, 112, line("M0 0v26", "#8b5a3c", 4) + shape("M-13 52q3 -28 13 -28t13 28z", "#d9a84a")),
	);
}

/** Wires from house to house, with sparrows on them; by night nobody sees them. */
export function wires(site: Site): Markup {
	const { width, sky, variety, dark } = site;
	if (dark) return "";
	const color = mix(sky.top.toLowerCase(), "#3a4a6a", 0.6);
	const birds = choice(variety, 52, [
		[250, 290, 560],
		[420, 620, 664],
		[180, 520],
	]);
	const low = (x: number) => 70 + 440 * (x / width) * (1 - x / width);
	return (
		line(`M0 70Q${width / 2} 290 ${width} 70M0 110Q${width / 2} 250 ${width} 150`, color, 4) +
		shape(
			birds
				.map(
					(x) => `M${x - 16} ${Math.round(low(x)) + 8}l-10 12l14 -8q16 2 18 -14q4 -10 -6 -12q-14 -2 -16 22z`,
				)
				.join(""),
			color,
		)
	);
}
