import { across, fading, fadingFrom, glow } from "../gradients";
import { GLOW } from "../light";
import { at, box, boxes, dark, light, line, type Markup, mix, oval, shaded, shape, times } from "../shapes";
import { FLOOR, HEIGHT, type Site, UP, WIDTH } from "./place";

// What gives places their depth: light that falls in, shade, and what tall screens show above all others.

const SUN = "#fff3c8";
/** Where a ceiling meets the wall. Ordinary screens begin at 300. */
export const CEILING = 150;

/** A shade from edge to edge: how strong it is at which share of its height. */
export const shade = (
	width: number,
	color: string,
	y: number,
	high: number,
	...steps: (readonly [at: number, opacity: number])[]
): Markup =>
	fading(
		steps.map(([at, opacity]) => [at, color, opacity]),
		(fill) => box(0, y, width, high, fill),
	);

/** The shade on a wall: under the eaves, and behind what stands there. In a room only that, since its corners are dim. */
export const wallShade = (site: Site): Markup =>
	site.indoors
		? shade(site.width, shaded(site.wall), FLOOR - 190, 190, [0, 0], [1, 0.4])
		: shade(site.width, shaded(site.wall), 0, FLOOR, [0, 0.8], [0.7, 0], [1, 0.4]);

/** The sun that falls into a lane while it shines. */
export function sunbeams(site: Site): Markup {
	const beam = (x: number, wide: number) =>
		`M${x - 160} ${UP}h${wide * 0.8}L${x + wide * 1.6 + 500} ${FLOOR}h${-wide * 1.6}z`;
	if (site.dark) return "";
	return fading(
		[
			[0, SUN, 0.45],
			[1, SUN, 0],
		],
		(fill) => shape(beam(0, 130) + beam(190, 60), fill),
	);
}

/** The light that a window throws on the wall of a room while the sun shines. */
export function windowLight(site: Site): Markup {
	if (!site.sunlit) return "";
	const sun = mix(SUN, light(site.wall, 0.7), 0.4);
	const [wide, high, slope] = [122, 150, 0.3];
	const pane = (x: number, y: number) =>
		`M${x} ${Math.round(y + (x % WIDTH) * slope)}l${wide} ${wide * slope}v${high}l${-wide} ${-wide * slope}z`;
	const count = Math.max(1, Math.round(site.width / WIDTH));
	return fadingFrom(
		300,
		760,
		[
			[0, sun, 0.6],
			[1, sun, 0.12],
		],
		(fill) =>
			shape(
				times(count, (i) =>
					[0, 1, 2]
						.flatMap((column) =>
							[0, 1].map((row) => pane(i * WIDTH + 420 + column * (wide + 12), 190 + row * (high + 12))),
						)
						.join(""),
				),
				fill,
			),
	);
}

/** The light on a floor: a shadow along the wall, a bright middle, a dim foreground. */
export function floorLight(site: Site): Markup {
	return (
		glow(site.width / 2, FLOOR + 190, site.width * 0.56, 210, mix(SUN, light(site.floor, 0.6), 0.5), 0.42) +
		(site.indoors
			? shade(site.width, shaded(dark(site.floor)), FLOOR, 90, [0, 0.5], [1, 0])
			: shade(site.width, shaded(dark(site.floor)), FLOOR, HEIGHT - FLOOR, [0, 0.5], [0.12, 0], [1, 0.5]))
	);
}

/** The ceiling of a room with its beams, and the moulding where it ends. */
export function ceiling(site: Site): Markup {
	const { width, wall } = site;
	const pale = light(wall, 0.55);
	const beams = times(Math.ceil(width / 180) + 1, (i) => {
		const far = (i - Math.ceil(width / 180) / 2) * 180;
		return `M${Math.round(width / 2 + far * 2.567) - 45} ${UP}h90L${width / 2 + far + 17} ${CEILING}h-34z`;
	});
	return (
		fading(
			[
				[0.6, mix(wall, shaded(wall), 0.5)],
				[1, mix(pale, wall, 0.6)],
			],
			(fill) => box(0, UP, width, CEILING - UP, fill),
		) +
		shape(beams, mix(wall, shaded(wall), 0.5)) +
		shade(width, "#4a2412", CEILING + 26, 40, [0, 0.2], [1, 0]) +
		box(0, CEILING - 6, width, 32, dark(pale, 0.05)) +
		box(0, CEILING - 6, width, 9, pale) +
		box(0, CEILING + 10, width, 4, dark(wall, 0.12)) +
		box(0, CEILING + 20, width, 6, dark(wall, 0.16))
	);
}

/** The shades of such lamps, below their cord: a bell, a saucer, a ball of paper, a box of cloth. */
const SHADES = [
	"M-20 176h40q66 22 74 90h-188q8 -68 74 -90z",
	"M-18 190h36q10 26 92 76h-220q82 -50 92 -76z",
	"M-24 172h48q46 18 46 56q0 36 -40 50h-60q-40 -14 -40 -50q0 -38 46 -56z",
	"M-66 182h132l18 84h-168z",
] as const;

/** The cord of a lamp or lantern that hangs so low. */
export const hungTo = (x: number, y: number, wide = 6): Markup =>
	box(x - wide / 2, UP, wide, y - UP, "#8b5a3c");

/** Lamps that hang above what ordinary screens show, one for each of them. */
export function ceilingLamps(site: Site): Markup {
	if (site.ownLamp) return "";
	const lit = site.time !== "day";
	const [color, count] = [mix(site.floor, site.wall, 0.25), Math.max(1, Math.round(site.width / WIDTH))];
	const lamp =
		line(`M0 ${UP}V180`, dark(site.wall, 0.45), 6) +
		oval(0, 266, 34, 20, lit ? "#FFF3C0" : "#fffaf0") +
		across(
			[
				[0, light(color, 0.3)],
				[0.4, color],
				[1, dark(color, 0.22)],
			],
			(fill) => shape(SHADES[(site.variety >> 2) % SHADES.length] ?? SHADES[0], fill),
		) +
		box(-24, 170, 48, 12, dark(color, 0.3), 5);
	return times(count, (i) => {
		const x = site.width / 2 + (i - (count - 1) / 2) * WIDTH;
		return glow(x, 276, 420, 300, lit ? GLOW : SUN, lit ? 0.5 : 0.4) + at(x, 0, lamp);
	});
}

/** Carved woodwork between the wall and the ceiling of an old house. */
export function lattice(site: Site, wood: string): Markup {
	const [top, high, step] = [CEILING + 26, 108, 75];
	const columns = Array.from({ length: Math.ceil(site.width / step) }, (_, i) => i * step);
	return (
		box(0, top, site.width, high, light(site.wall, 0.5)) +
		line(
			columns.map((x) => `M${x} ${top}v${high}M${x + 18} ${top + 30}h${step - 36}v48h${36 - step}z`).join(""),
			mix(wood, site.wall, 0.3),
			7,
		) +
		boxes(wood, [
			[0, top, site.width, 12],
			[0, top + high, site.width, 16],
		])
	);
}
