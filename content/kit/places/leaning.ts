import { fading } from "../gradients";
import { at, dots, light, line, type Markup, mix, shape, times } from "../shapes";
import { choice } from "../variety";
import { toned } from "./air";
import type { Site } from "./place";

// What leans into the picture from above, quite near, where only tall screens look: it gives the sky behind it its depth.

/** Drawn for the upper left corner; in some levels it comes from the right. */
const fromSide = ({ width, variety }: Site, body: Markup): Markup =>
	choice(variety, 51, [true, false]) ? body : `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>`;

/** A twig with needles or a palm's leaf: an arc from the left, with teeth on both sides. */
export function frond(y: number, reach: number, drop: number, wide: number, teeth: number): Markup {
	const spot = (share: number, aside: number) => {
		// It bends down the more, the farther out.
		const [dx, dy] = [reach, 2 * drop * share];
		const long = Math.hypot(dx, dy);
		return `${Math.round(reach * share - (dy / long) * aside)} ${Math.round(y + drop * share * share + (dx / long) * aside)}`;
	};
	const side = (sign: 1 | -1) =>
		Array.from({ length: teeth }, (_, i) => {
			const share = i / teeth;
			const out = sign * wide * (1 - share * share * 0.8);
			return [spot(share, out * 0.3), spot(share + 1.3 / teeth, out)];
		});
	const back = side(-1)
		.reverse()
		.flatMap(([notch, tip]) => [tip, notch]);
	return `M${[...side(1).flat(), spot(1.12, 0), ...back].join("L")}z`;
}

/** Leaves of a palm. */
export function palmLeaves(site: Site): Markup {
	const green = mix("#5aa57c", site.wall, 0.15);
	return fromSide(
		site,
		shape(frond(0, 270, 210, 58, 8), toned(green, 0.7)) +
			shape(frond(-20, 390, 100, 64, 10), toned(green, 0.3)),
	);
}

/** Boughs of a fir, with snow on them where there is some. */
export function firBoughs(site: Site, snow = false): Markup {
	const green = mix("#4f8f84", site.wall, 0.3);
	return fromSide(
		site,
		shape(frond(60, 230, 130, 44, 9), toned(green, 0.75)) +
			shape(frond(10, 350, 90, 48, 12), toned(green, 0.35)) +
			(snow ? line("M0 2Q150 16 270 52M0 52Q90 70 160 108", "#ffffff", 22) : ""),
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
	const low = (x: number) => 70 + 440 * (x / 900) * (1 - x / 900);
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
