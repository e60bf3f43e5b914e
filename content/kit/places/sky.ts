import { fading, glow } from "../gradients";
import { box, disc, dots, faint, line, type Markup, mix, shape, times } from "../shapes";
import { FLOOR, type Site, WIDTH } from "./place";

/** The bumps of a cloud on its flat base: where each stands, and how large it is. */
const BUMPS = [
	[-0.74, 0.2],
	[-0.26, 0.4],
	[0.34, 0.36],
	[0.8, 0.18],
] as const;

/** The outline of a cloud; (x, y) is the middle of its base. */
function cloudAt(x: number, y: number, size: number, flat = 1): Markup {
	const bumps = BUMPS.map(([place, radius], i) => {
		const [rx, ry] = [Math.round(radius * size), Math.round(radius * size * flat)];
		const left = Math.round(x + place * size) - rx;
		// The ends are round below, too.
		return i % 3
			? `M${left} ${y}v${-ry}a${rx} ${ry} 0 0 1 ${2 * rx} 0v${ry}z`
			: `M${left} ${y - ry}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;
	});
	const [wide, high] = [Math.round(1.54 * size), Math.round(0.17 * size * flat)];
	return `${bumps.join("")}M${Math.round(x - 0.74 * size)} ${y - high}h${wide}v${high}h${-wide}z`;
}

/** Clouds in the light: each has a bright top and a shaded belly. */
const clouds = (site: Site, seen: number, list: readonly Markup[]): Markup =>
	faint(
		seen,
		fading(
			[
				[0.35, site.sky.cloud],
				[1, mix(site.sky.cloud, site.sky.top, 0.55).toUpperCase()],
			],
			(fill) => list.map((outline) => shape(outline, fill)).join(""),
		),
	);

/** A few birds, too far away to be anybody. */
const birds = (x: number, y: number, color: string): Markup =>
	line(
		[
			[0, 0, 15],
			[46, -20, 12],
			[74, 10, 10],
			[-38, 24, 9],
		]
			.map(
				([dx = 0, dy = 0, wing = 0]) =>
					`M${x + dx - wing} ${y + dy - 4}q${wing * 0.7} -6 ${wing} 5q${wing * 0.3} -11 ${wing} -5`,
			)
			.join(""),
		color,
		4,
	);

/** Where sun and moon may stand, the best place first. */
const HIGH_UP = [
	[236, 410],
	[664, 400],
	[450, 390],
	[340, 400],
	[560, 400],
	[130, 420],
	[770, 420],
	[300, 500],
	[600, 500],
] as const;
/** So far from its middle nothing should be. */
const CLEAR = 78;

/** The first place where the scene has nothing in front of the sun, or as little as possible. */
function freeSky({ inFront, width, lowSky }: Site): readonly [x: number, y: number] {
	// A wide scene opens in its middle.
	const from = (width - WIDTH) / 2;
	// At its sides are the arrows that turn to what lies beside.
	const open = from ? HIGH_UP.filter(([x]) => x > 200 && x < 700) : HIGH_UP;
	const places = open.map(([x, y]) => [x + from, y + lowSky] as const);
	const covered = places.map(([x, y]) =>
		inFront.reduce((sum, one) => {
			const wide = Math.min(one.width, one.width / 2 + CLEAR - Math.abs(one.x - x), 2 * CLEAR);
			const high = Math.min(one.height, one.height / 2 + CLEAR - Math.abs(one.y - y), 2 * CLEAR);
			return sum + Math.max(0, wide) * Math.max(0, high);
		}, 0),
	);
	return places[covered.indexOf(Math.min(...covered))] ?? places[0]!;
}

/** The sun with its glare, or the moon with its halo. */
function luminary(site: Site, x: number, y: number): Markup {
	const { sky: hue, dark } = site;
	const glare = mix(hue.light, hue.cloud, 0.6).toUpperCase();
	if (dark)
		return (
			glow(x, y, 330, 330, glare, 0.5) +
			`<circle cx="${x}" cy="${y}" r="118" fill="none" stroke="${glare}" stroke-width="12" stroke-opacity=".16"/>` +
			disc(x, y, 62, hue.light) +
			dots("#F0DFA0", 24, [
				[x - 24, y - 14],
				[x + 8, y + 34],
			]) +
			disc(x + 22, y - 4, 17, "#F0DFA0")
		);
	return glow(x, y, 360, 360, glare, 0.75) + disc(x, y, 84, glare) + disc(x, y, 64, hue.light);
}

/** Stars, some of them nearer, and the pale band in which there are most. */
function stars({ width, random }: Site, low: number): Markup {
	const some = (count: number) =>
		Array.from(
			{ length: Math.round(count) },
			() => [Math.round(random() * width), Math.round(random() * low * 0.8)] as const,
		);
	return (
		faint(0.5, dots("#DCE4FF", 4, some(width / 14))) +
		dots("#FFF6D0", 6, some(width / 40)) +
		faint(0.85, dots("#FFF6D0", 9, some(width / 150)))
	);
}

/** The sky behind a place in the open, with sun or moon, clouds in three depths, birds or stars. */
export function sky(site: Site, low = FLOOR): Markup {
	const { width, time, sky: hue, random, lowSky } = site;
	const deep = mix(hue.top, { day: "#3f9fe8", dusk: "#d9607a", night: "#141c4a" }[time], 0.5).toUpperCase();
	const air = fading(
		[
			[0, deep],
			[0.4, hue.top],
			[0.8, hue.low],
			[1, mix(hue.low, hue.cloud, 0.7).toUpperCase()],
		],
		(fill) => box(0, 0, width, low + 40, fill),
	);
	const count = Math.round(width / 300);
	const row = (draw: (index: number) => Markup) => Array.from({ length: count }, (_, i) => draw(i));
	const high = row((i) => cloudAt(330 + i * 370, 130 + (i % 2) * 110, 130 - (i % 2) * 30, 0.6));
	const far = row((i) =>
		cloudAt(90 + i * 400, Math.round(low * 0.66) + ((i * 2) % 3) * 34, 170 + (i % 2) * 40, 0.5),
	);
	const sun = freeSky(site);
	const aside = sun[0] < width / 2 ? 235 : -235;
	/** Clouds that tower up, away from the sun: one form for each screen. */
	const near = Array.from({ length: Math.max(1, Math.round(width / WIDTH)) }, (_, i) => {
		const [x, y] = [
			width / 2 + aside + (i - Math.floor(width / WIDTH / 2)) * WIDTH + random() * 60 - 30,
			600 + lowSky,
		];
		return cloudAt(x, y, 230, 0.8) + cloudAt(x - 46, y - 90, 150, 0.95) + cloudAt(x + 20, y - 168, 84, 1);
	});
	const seen = time === "night" ? 0.45 : 1;
	return (
		air +
		(time === "night" ? stars(site, low) : "") +
		(site.ownSun ? "" : luminary(site, ...sun)) +
		clouds(site, seen * 0.5, [...far, ...high]) +
		clouds(site, seen * 0.95, near) +
		(time === "night"
			? ""
			: faint(
					0.45,
					times(Math.max(1, Math.round(width / 900)), (i) =>
						birds(590 + i * 900, 300 + lowSky, mix(hue.top, "#3a4a6a", 0.7)),
					),
				))
	);
}
