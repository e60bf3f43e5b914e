import { aslant, fadingFrom } from "../gradients";
import { box, light, type Markup, mix, nameOf, shaded } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";
import { WIDTH } from "./sizes";
import { farAir } from "./terrain";

// The edge of a wood behind everybody: one large calm shape, deeper than the faces before it and than the land behind.

/** Where its trees stand, how far up their middle is and how large they are. */
const TREES = [
	[-6, 106, 100],
	[92, 138, 84],
	[186, 102, 78],
	[276, 60, 66],
	[388, 36, 62],
	[508, 44, 64],
	[610, 76, 74],
	[716, 128, 88],
	[824, 102, 84],
] as const;

/** The trees all across a place, before a ground at 0; the gap between them is somewhere else in each level. */
function across({ width, variety }: Site, draw: (x: number, y: number, size: number) => string): string {
	const shift = choice(variety, 73, [0, 150, -170]);
	let all = "";
	for (let from = (width % WIDTH) / 2 - WIDTH; from < width + WIDTH; from += WIDTH)
		for (const [at, up, size] of TREES) {
			const x = from + at + shift;
			if (x > -size && x < width + size) all += draw(x, -up, size);
		}
	return all;
}

/** Draws trees twice: those behind are the same ones mirrored, farther up, in a colour of their own. */
function twice({ width }: Site, y: number, trees: Markup, far: string, near: string): Markup {
	const id = `v${nameOf(trees)}`;
	return (
		`<g fill="${far}" transform="matrix(-1 0 0 1.1 ${width} ${y - 90})"><g id="${id}">${trees}</g></g>` +
		`<use href="#${id}" y="${y}" fill="${near}"/>`
	);
}

/** Trees with round crowns, before a land of that colour; what comes next hides their feet at `y`. */
export function woodside(site: Site, y: number, color: string): Markup {
	const near = mix(color, "#34905a", 0.66);
	const far = mix(mix(color, "#2f7c72", 0.66), farAir(site), 0.16);
	const crowns = across(site, (x, up, size) => `<circle cx="${x}" cy="${up}" r="${size}"/>`);
	const onCrowns = (tone: string, draw: (fill: string) => Markup) =>
		aslant(
			[
				[0, light(mix(tone, "#d8d860", 0.2), 0.12)],
				[0.45, tone],
				[1, mix(tone, shaded(tone), 0.45)],
			],
			draw,
		);
	return (
		onCrowns(far, (behind) => onCrowns(near, (before) => twice(site, y, crowns, behind, before))) +
		// Their feet, in the shade of the crowns and then in the haze over the grass.
		fadingFrom(
			y - 90,
			y + 100,
			[
				[0, mix(near, shaded(near), 0.2), 0],
				[0.3, mix(near, shaded(near), 0.2)],
				[1, mix(near, light(color, 0.3), 0.4)],
			],
			(fill) => box(0, y - 90, site.width, 190, fill),
		)
	);
}

/** One side of a fir from its tip down, in shares of its size. */
const BOUGHS = [
	[0.34, 0.9],
	[0.18, 0.84],
	[0.5, 1.56],
	[0.3, 1.5],
	[0.7, 2.5],
] as const;

/** What the sun or snow lies on. */
const LIT = [
	[-0.34, 0.9],
	[-0.1, 0.7],
	[-0.16, 1.2],
	[-0.5, 1.56],
	[0, 1.1],
] as const;

/** Firs, with snow on the side of the light if there is some. */
export function firs(site: Site, y: number, color: string, snow = false): Markup {
	/** An outline round those corners, counted from the tip. */
	const outline = (x: number, top: number, size: number, corners: readonly (readonly [number, number])[]) => {
		let [d, lastX, lastY] = [`M${x} ${top}`, 0, 0];
		for (const [out, down] of corners) {
			const [toX, toY] = [Math.round(out * size), Math.round(down * size)];
			d += `l${toX - lastX} ${toY - lastY}`;
			[lastX, lastY] = [toX, toY];
		}
		return `${d}z`;
	};
	const left = BOUGHS.toReversed().map(([out, down]) => [-out, down] as const);
	const tip = (up: number, size: number) => Math.round(up - size * 1.3);
	const whole = across(site, (x, up, size) => outline(x, tip(up, size), size, [...BOUGHS, ...left]));
	const lit = across(site, (x, up, size) => outline(x, tip(up, size), size, LIT));
	const trees = `<path d="${whole}"/><path d="${lit}" fill="#ffffff" fill-opacity="${snow ? 0.86 : 0.13}"/>`;
	const shades = (far: number, draw: (fill: string) => Markup) => {
		const tone = mix(color, farAir(site), far);
		return fadingFrom(
			-240,
			60,
			[
				[0, tone],
				[0.5, mix(tone, shaded(tone), 0.3)],
				[1, mix(tone, farAir(site), 0.4)],
			],
			draw,
		);
	};
	return shades(0.36, (behind) => shades(0.06, (before) => twice(site, y, trees, behind, before)));
}
