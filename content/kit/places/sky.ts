import { bands, cumulus, feathers } from "../clouds";
import { fading, fadingFrom, glow } from "../gradients";
import { at, box, disc, dots, faint, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { treeSide } from "./foliage";
import { freeSky } from "./freeSky";
import { FLOOR, type Site, UP, WIDTH } from "./place";
import { screensOf } from "./sizes";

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

/** Where the sun stands that nobody sees: its light comes in from there. */
const SUN_AT = { x: 40, y: 120 } as const;

/** Beams from the sun through the haze: where each leaves the upper edge, and how wide it is. */
const BEAMS = [
	[-330, 90],
	[-120, 210],
	[200, 60],
	[330, 130],
] as const;

/** The glare of a sun outside the picture, and its beams through the haze. */
function daylight(site: Site, x: number, low: number): Markup {
	const { sky: hue, lowSky } = site;
	const glare = mix(hue.light, hue.cloud, 0.86).toUpperCase();
	const y = SUN_AT.y + lowSky;
	return (
		glow(x + SUN_AT.x, y, 620, 640, glare, 0.85) +
		(hue.weather === "haze"
			? fading(
					[
						[0, glare, 0.18 * (1 - UP / low)],
						[1, glare, 0],
					],
					// Three of them, each narrower, have soft edges.
					(fill) =>
						[0, 12, 24]
							.map((edge) =>
								shape(
									BEAMS.map(([from, wide]) => {
										const [left, right] = [x + from + edge, x + from + wide - edge];
										/** How far their edges go to the right on the way down. */
										const [steep, flat] = [0.62, 0.62 + (wide * 0.8) / low];
										return `M${Math.round(left + steep * UP)} ${UP}L${Math.round(right + flat * UP)} ${UP}L${Math.round(right + flat * low)} ${low}H${Math.round(left + steep * low)}z`;
									}).join(""),
									fill,
								),
							)
							.join(""),
				)
			: "")
	);
}

/** One swallow high up, beside a tree that leans in, where nothing of the level is. */
function swallow(site: Site): Markup {
	const { inFront, middle, sky: hue } = site;
	const tree = treeSide(site);
	const [aside, y] = tree === undefined ? [50, 350] : [tree ? -210 : 210, 330];
	const x = middle + aside;
	if (
		inFront.some(
			(one) => Math.abs(one.x - x) < one.width / 2 + 130 && Math.abs(one.y - y) < one.height / 2 + 110,
		)
	)
		return "";
	return shape(
		`M${x} ${y}q-26 -30 -66 -26q34 10 50 38q-14 14 -20 34l26 -22l20 10q-4 -18 0 -24q30 -6 58 18q-16 -40 -54 -38q-4 -12 -14 -10z`,
		mix(hue.top, "#3a4a6a", 0.7),
	);
}

/** What clouds there are on one screen, drawn from its left edge. */
function cloudsOf(site: Site, low: number): Markup {
	const { sky: hue, variety, lowSky } = site;
	const base = Math.min(low, 860) + lowSky;
	const side = choice(variety, 60, [-1, 1] as const);
	const from = (x: number) => (side > 0 ? x : WIDTH - x);
	const pale = mix(hue.cloud, hue.top, 0.2).toUpperCase();
	switch (hue.weather) {
		case "tower":
			return (
				faint(0.6, cumulus(hue, "heap", from(210), base - 60, 210, side)) +
				cumulus(hue, "tower", from(600), base - 20, 330, side)
			);
		case "fair":
			return (
				faint(0.6, cumulus(hue, "heap", from(560), base - 130, 90, side)) +
				faint(0.8, cumulus(hue, "heap", from(210), base - 200, 130, side)) +
				cumulus(hue, "heap", from(650), base - 330, 200, side) +
				cumulus(hue, "heap", from(190), base - 530, 260, side)
			);
		case "cover":
			return faint(
				0.7,
				cumulus(hue, "heap", from(690), base - 550, 290, side) +
					cumulus(hue, "heap", from(170), base - 400, 270, side) +
					cumulus(hue, "heap", from(620), base - 190, 290, side),
			);
		case "bands":
			return faint(
				0.8,
				bands(
					[
						[from(200) - 300, base - 620, 620, 44],
						[from(620) - 360, base - 500, 760, 60],
						[from(300) - 300, base - 390, 560, 34],
						[from(700) - 300, base - 300, 640, 30],
						[from(240) - 300, base - 230, 520, 18],
					],
					pale,
				),
			);
		case "haze":
			return faint(0.5, cumulus(hue, "heap", from(620), base - 40, 240, side));
		default:
			return faint(
				0.5,
				feathers(
					[
						[from(30), base - 470, side * 620, 170],
						[from(120), base - 500, side * 460, 150],
						[from(10), base - 560, side * 400, 120],
						[from(360), base - 430, side * 520, 130],
						[from(470), base - 420, side * 330, 60],
						[from(560), base - 300, side * 300, 40],
					],
					pale,
				),
			);
	}
}

/** The sky behind a place in the open, with its weather; the sun shines from the upper left, mostly unseen. */
export function sky(site: Site, low = FLOOR): Markup {
	const { width, time, sky: hue } = site;
	const deep = mix(hue.top, { day: "#2f8fe0", dusk: "#c0507e", night: "#141c4a" }[time], 0.55).toUpperCase();
	const haze = mix(hue.low, hue.cloud, 0.7).toUpperCase();
	const air = fading(
		[
			[0, deep],
			[0.4, hue.top],
			[0.8, hue.low],
			[1, haze],
		],
		(fill) => box(0, 0, width, low + 40, fill),
	);
	const night = time === "night";
	const screens = screensOf(width).map((screen) => (width - WIDTH) / 2 + screen * WIDTH);
	const seen = site.sunny || night;
	return (
		air +
		(night ? stars(site, low) : "") +
		(seen && !site.ownSun ? luminary(site, ...freeSky(site)) : "") +
		(seen || site.ownSun ? "" : daylight(site, site.middle - WIDTH / 2, low)) +
		// A sinking sun stands over the land, or half behind it.
		(time === "dusk" && hue.weather === "bands" && !seen && !site.ownSun
			? luminary(site, site.middle - 150, Math.min(low, FLOOR) - 400 + site.lowSky)
			: "") +
		faint(night ? 0.45 : 1, screens.map((x) => at(x, 0, cloudsOf(site, low))).join("")) +
		// Far away all fades into the air.
		fadingFrom(
			low - 360,
			low - 60,
			[
				[0, haze, 0],
				[1, haze, 0.8],
			],
			(fill) => box(0, low - 360, width, 400, fill),
		) +
		(hue.weather === "clear" && !night && !site.lowSky ? swallow(site) : "")
	);
}
