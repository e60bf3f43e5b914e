import { fading, fadingFrom } from "../gradients";
import {
	at,
	box,
	boxes,
	dark,
	dots,
	doubled,
	faint,
	light,
	line,
	type Markup,
	mix,
	shaded,
	shape,
	times,
} from "../shapes";
import { choice } from "../variety";
import { HEIGHT, type Site } from "./place";

// What lies under the open sky. The sun stands in the upper left: whatever rises has a bright and a shaded side.

const steps = (from: number, to: number, step: number) =>
	Array.from({ length: Math.max(0, Math.ceil((to - from) / step)) }, (_, i) => from + i * step);

/** How near a spot on the ground is: things there are drawn so large. */
const nearness = (y: number) => 0.55 + Math.max(0, y - 960) / 560;

/** The air between here and the horizon. */
export const farAir = ({ sky }: Site): string =>
	mix(sky.low.toLowerCase(), mix(sky.top.toLowerCase(), "#6f9cc4", 0.4), 0.5);

/** On the side of a hill that the sun doesn't reach. */
export const SHADE = "#2a4a5a";

/** Rolling land from its crest down to the lower edge. */
export function land(site: Site, y: number, color: string, swing = 40, stretch = 300): Markup {
	let [crest, sunny, shady] = [`M0 ${y}`, "", ""];
	const shift = site.random() < 0.5 ? 1 : 0;
	const half = stretch / 2;
	for (let x = 0, i = shift; x < site.width; x += stretch, i++) {
		crest += `q${half} ${i % 2 ? swing : -swing} ${stretch} 0`;
		if (i % 2) continue;
		sunny += `M${x} ${y + 3}q${half / 2} ${-swing / 2} ${half} ${-swing / 2}`;
		// A ridge runs down from the top.
		shady += `M${x + half} ${y - swing / 2}q${half / 2} 0 ${half} ${swing / 2}l${half * 0.5} ${swing * 1.5}q${-half * 0.7} ${-swing * 0.3} ${-half * 0.9} ${-swing * 0.8}t${-half * 0.6} ${-swing * 1.2}z`;
	}
	const ground = fading(
		[
			[0, light(color, 0.26)],
			[0.16, color],
			[0.5, mix(color, shaded(color), 0.24)],
			[1, mix(color, shaded(color), 0.7)],
		],
		(fill) => shape(`${crest}V${HEIGHT}H0z`, fill),
	);
	if (swing < 30) return ground;
	return (
		ground +
		fading(
			[
				[0, SHADE, 0.2],
				[1, SHADE, 0],
			],
			(fill) => shape(shady, fill),
		) +
		faint(0.6, line(sunny, light(color, 0.55), 6))
	);
}

/** Woods far away: a row of tree tops along a crest, with gaps. */
export function woods(site: Site, y: number, color: string, size = 1): Markup {
	const { width, random } = site;
	const tops: (readonly [number, number])[] = [];
	let pines = "";
	for (let x = -20; x < width + 20; x += 24 * size) {
		// Groups with clearings between them.
		if (Math.sin(x / 97 + site.seed) < -0.25) continue;
		const top = Math.round(y + random() * 14 * size);
		const spot = Math.round(x);
		if (Math.sin(x / 41) > 0.2) {
			const [wide, high] = [Math.round(17 * size), Math.round((54 + random() * 26) * size)];
			pines += `M${spot} ${top - high}l${wide} ${high + 22}h${-2 * wide}z`;
		} else tops.push([spot, top]);
	}
	return (
		shape(pines, dark(color, 0.1)) +
		doubled(
			tops.map(([x, top]) => `M${x} ${top}h.1`).join(""),
			`stroke="${color}" stroke-width="${46 * size}" stroke-linecap="round"`,
			`x="${-7 * size}" y="${-8 * size}" stroke="${light(color, 0.3)}" stroke-opacity=".5" stroke-width="${24 * size}"`,
		)
	);
}

/** Peaks with snow on them. */
export function peaks(site: Site, y: number, high: number, color: string, snow = "#ffffff"): Markup {
	const far = mix(color, site.sky.low.toLowerCase(), 0.55);
	const behind = times(Math.ceil(site.width / 190) + 1, (i) => {
		const top = y - high * (0.5 + ((i * 5 + site.seed) % 3) * 0.17);
		return `M${i * 190 - 260} ${y}L${i * 190 - 60} ${top}L${i * 190 + 170} ${y}z`;
	});
	/** One of them may tower above the others. */
	const main = choice(site.variety, 71, [0, 1, 2, 3, -1]);
	const near = times(Math.ceil(site.width / 260) + 1, (i) => {
		const x = i * 260 - 20;
		const tall = high * (i % 4 === main ? 1.3 : 0.5 + ((i * 3 + site.seed) % 4) * 0.13);
		const top = y - tall;
		const half = 120 + tall * 0.3;
		/** A spot on the mountain: so far down, and so far to its side (-1 to 1). */
		const spot = (down: number, aside: number) =>
			`${Math.round(x + aside * down * half)} ${Math.round(top + down * tall)}`;
		return (
			fading(
				[
					[0, light(color, 0.3)],
					[1, light(mix(color, far, 0.4), 0.2)],
				],
				(fill) => shape(`M${spot(1, -1)}L${spot(0, 0)}L${spot(1, 1)}z`, fill),
			) +
			fading(
				[
					[0, mix(color, shaded(color), 0.5)],
					[1, mix(color, far, 0.45)],
				],
				(fill) =>
					shape(
						`M${spot(0, 0)}L${spot(1, 1)}L${spot(1, 0.1)}L${spot(0.72, 0.28)}L${spot(0.5, -0.06)}L${spot(0.28, 0.16)}z`,
						fill,
					),
			) +
			shape(
				`M${spot(0, 0)}L${spot(0.34, -1)}L${spot(0.3, -0.62)}L${spot(0.42, -0.4)}L${spot(0.3, -0.1)}L${spot(0.42, 0.1)}L${spot(0.28, 0.16)}z`,
				snow,
			) +
			shape(
				`M${spot(0, 0)}L${spot(0.32, 1)}L${spot(0.27, 0.7)}L${spot(0.38, 0.5)}L${spot(0.28, 0.16)}z`,
				mix(snow, color, 0.36),
			)
		);
	});
	return shape(behind, far) + near;
}

/** Where the sun or the moon lies on the water. */
const glitter = ({ sky: hue }: Site, y: number, high: number) =>
	faint(
		0.36,
		line(
			times(
				7,
				(i) =>
					`M${222 - i * 9 + (i % 2) * 22} ${Math.round(y + 14 + i * Math.min(20, high / 9))}h${34 + i * 12}`,
			),
			hue.light,
			6,
		),
	);

/** Open water from a shore line down: light far away, deep in front, with glints and long waves. */
export function water(site: Site, y: number, color = "#6fc4e6", low = HEIGHT): Markup {
	const high = low - y;
	const waves = (count: number, long: number) =>
		times(Math.round((count * site.width) / 900), () => {
			const x = Math.round(site.random() * site.width);
			const down = site.random();
			const near = 0.5 + down;
			const reach = Math.round(long * near);
			return `M${x} ${Math.round(y + 22 + down * (high - 40))}q${reach / 2} ${-10 * near} ${reach} 0t${reach} 0`;
		});
	const many = Math.max(6, Math.round(high / 26));
	return (
		fading(
			[
				[0, light(color, 0.42)],
				[0.2, color],
				[1, mix(color, shaded(color), 0.75)],
			],
			(fill) => box(0, y, site.width, high, fill),
		) +
		faint(0.35, line(waves(many, 70), mix(color, shaded(color), 0.8), 9)) +
		faint(0.7, line(waves(many, 30), light(color, 0.65), 5)) +
		(site.indoors || site.ownSun ? "" : glitter(site, y, high)) +
		box(0, y, site.width, 5, light(color, 0.6))
	);
}

/** The tips of a tuft's blades and the notches between them, for one that is 10 high. */
const BLADES = [
	[-5, -8],
	[4, 5],
	[3, -8],
	[1, 8],
	[5, -5],
] as const;

/** A tuft of grass, as one outline. */
const tuft = (x: number, y: number, size: number): Markup =>
	`M${Math.round(x)} ${Math.round(y)}${BLADES.map(([dx, dy]) => `l${Math.round(dx * size * 0.1)} ${Math.round(dy * size * 0.1)}`).join("")}L${Math.round(x + size * 0.3)} ${Math.round(y)}z`;

/** Broad swathes of light and shade on the ground, wider the nearer they are. */
export function swathes(site: Site, from: number, color: string): Markup {
	const { width } = site;
	const band = (i: number) => {
		const [top, high] = [from + i * i * 26 + i * 44, 16 + i * 9];
		const wave = i % 2 ? high : -high;
		return `M0 ${top}q${width / 4} ${wave} ${width / 2} 0t${width / 2} 0v${high}q${-width / 4} ${wave * 0.4} ${-width / 2} ${high * 0.4}t${-width / 2} 0z`;
	};
	return (
		faint(0.5, shape([0, 2].map(band).join(""), light(color, 0.28))) +
		faint(0.35, shape([1, 3].map(band).join(""), mix(color, shaded(color), 0.5)))
	);
}

/** How flowers stand together. */
const DRIFT = [
	[0, 0],
	[34, -9],
	[-30, -12],
	[62, 6],
	[-8, 17],
	[-64, 4],
	[28, 20],
] as const;

/** Grass, small flowers or pebbles, strewn over the ground: the nearer, the larger. */
export function strewn(
	site: Site,
	from: number,
	color: string,
	kind: "grass" | "flowers" | "pebbles" = "grass",
	dense = 1,
): Markup {
	const count = Math.round((site.width / 55) * dense);
	const spots = Array.from({ length: count }, () => {
		// More of them far away.
		const y = Math.round(from + site.random() ** 1.4 * (HEIGHT - from));
		return { x: Math.round(site.random() * site.width), y, near: nearness(y) };
	});
	const tufts = (shaded: 0 | 1) =>
		spots.map(({ x, y, near }, i) => (i % 2 === shaded ? tuft(x, y, 27 * near) : "")).join("");
	if (kind === "grass")
		return shape(tufts(0), color) + faint(0.5, shape(tufts(1), mix(color, shaded(color), 0.9)));
	if (kind === "flowers") {
		// In drifts, each round one of the spots.
		const some = spots
			.filter((_, i) => i % 4 === 1)
			.flatMap(({ x, y, near }) =>
				DRIFT.map(([dx, dy]) => [Math.round(x + dx * near), Math.round(y + dy * near)] as const),
			);
		return dots(color, 15, some) + dots("#ffd45e", 6, some);
	}
	const stones = (near: boolean, lower: number) =>
		spots
			.filter(({ y }) => near === y > 1200)
			.map(({ x, y }) => `M${x + lower} ${y + lower}h${near ? 13 : 7}`)
			.join("");
	return [false, true]
		.map((near) => {
			const size = near ? 15 : 9;
			return (
				line(stones(near, 3), dark(color, 0.2), size) + line(stones(near, 0), light(color, 0.14), size - 2)
			);
		})
		.join("");
}

/** A road from left to right with its kerbs and a broken line. */
export function road(site: Site, y: number, high: number, color = "#8b8fa0"): Markup {
	const { width } = site;
	return (
		box(0, y - 20, width, 24, "#efe8de") +
		box(0, y - 4, width, 8, "#c3b8ac") +
		fading(
			[
				[0, mix(color, shaded(color), 0.5)],
				[0.08, color],
				[0.5, light(color, 0.12)],
				[1, mix(color, shaded(color), 0.5)],
			],
			(fill) => box(0, y, width, high, fill),
		) +
		// Worn tracks.
		faint(
			0.25,
			boxes(
				light(color, 0.4),
				[0.2, 0.34, 0.66, 0.82].map((part) => [0, y + high * part, width, 12] as const),
			),
		) +
		boxes(
			"#fff6dc",
			steps(20, width, 150).map((x) => [x, y + high / 2 - 7, 84, 14]),
		) +
		box(0, y + high, width, 20, "#f0e9df") +
		box(0, y + high + 16, width, 8, "#c3b8ac")
	);
}

/** Slabs of stone from one height down to another, larger the nearer they are. */
export function paving(site: Site, y: number, high: number, color: string, rows = 4): Markup {
	const { width } = site;
	const rowAt = (row: number) => Math.round(y + high * (row / rows) ** 1.3);
	const middle = width / 2;
	let [seams, pale, deep] = ["", "", ""];
	for (let row = 0; row < rows; row++) {
		const [top, low] = [rowAt(row), rowAt(row + 1)];
		const [far, near] = [1 + (top - y) / 900, 1 + (low - y) / 900];
		seams += `M0 ${top}H${width}`;
		for (let k = -Math.ceil(width / 220); k <= width / 220; k++) {
			const place = k * 116 + (row % 2) * 58;
			const x = (part: number, scale: number) => Math.round(middle + (place + part) * scale);
			seams += `M${x(0, far)} ${top}L${x(0, near)} ${low}`;
			const slab = `M${x(0, far)} ${top}H${x(116, far)}L${x(116, near)} ${low}H${x(0, near)}z`;
			const tone = (k * 7 + row * 5 + 70) % 6;
			if (tone === 0) deep += slab;
			if (tone === 2) pale += slab;
		}
	}
	return (
		fading(
			[
				[0, mix(color, shaded(color), 0.3)],
				[0.2, color],
				[1, light(color, 0.16)],
			],
			(fill) => box(0, y, width, high, fill),
		) +
		shape(pale, light(color, 0.24)) +
		shape(deep, dark(color, 0.06)) +
		line(seams, dark(color, 0.17), 3)
	);
}

/** Ripples that wind or water has left in sand, wider the nearer they are. */
export function ripples(site: Site, from: number, color: string): Markup {
	const draw = (shift: number) =>
		times(Math.round(site.width / 60), (i) => {
			const y = from + ((i * 0.377) % 1) ** 1.3 * (1560 - from);
			const reach = Math.round(46 * nearness(y));
			return `M${Math.round((i * 263 + 40) % site.width) - reach} ${Math.round(y) + shift}q${reach / 2} -14 ${reach} 0t${reach} 0t${reach} 0`;
		});
	return faint(0.55, line(draw(5), light(color, 0.6), 6)) + line(draw(0), dark(color, 0.13), 5);
}

/** A way over the ground, with trodden edges; `outline` is its form. */
export const path = (outline: string, color: string, y = 900): Markup =>
	at(-7, 5, shape(outline, dark(color, 0.28))) +
	fadingFrom(
		y,
		HEIGHT,
		[
			[0, light(color, 0.4)],
			[0.4, color],
			[1, dark(color, 0.14)],
		],
		(fill) => shape(outline, fill),
	);
