import { dark, dim, gleaming, light } from "./mixing";
import { box, type Markup, nameOf, oval } from "./outlines";

/** A colour at a share of the way, and how much of it is seen there. */
export type Stop = readonly [at: number, color: string, opacity?: number];

/** Fills what `draw` makes with colours that change on the way, or from the middle outwards. */
function graded(
	kind: "linear" | "radial",
	way: string,
	stops: readonly Stop[],
	draw: (fill: string) => Markup,
): Markup {
	// Equal gradients share an id. No colour begins with its first letter: the light of the hour would change it.
	const id = `${kind[0]}${nameOf(way + stops.join(" "))}`;
	const all = stops.map(
		([at, color, opacity = 1]) =>
			`<stop${at ? ` offset="${at}"` : ""} stop-color="${color}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ""}/>`,
	);
	return `<${kind}Gradient id="${id}"${way && ` ${way}`}>${all.join("")}</${kind}Gradient>${draw(`url(#${id})`)}`;
}

/** Fills what `draw` makes with colours that change from above. */
export const fading = (stops: readonly Stop[], draw: (fill: string) => Markup): Markup =>
	graded("linear", 'x2="0" y2="1"', stops, draw);

/** The same from the left to the right. */
export const across = (stops: readonly Stop[], draw: (fill: string) => Markup): Markup =>
	graded("linear", "", stops, draw);

/** The same from the upper left corner to the lower right one, as light falls into a room. */
export const aslant = (stops: readonly Stop[], draw: (fill: string) => Markup): Markup =>
	graded("linear", 'x2="1" y2="1"', stops, draw);

/** The same between two heights of what is drawn around it, so that many pieces share one light. */
export const fadingFrom = (
	top: number,
	bottom: number,
	stops: readonly Stop[],
	draw: (fill: string) => Markup,
): Markup =>
	graded("linear", `gradientUnits="userSpaceOnUse" x2="0" y1="${top}" y2="${bottom}"`, stops, draw);

/** The same between two places from the left to the right, or as many degrees lower on that way. */
export const acrossFrom = (
	left: number,
	right: number,
	stops: readonly Stop[],
	draw: (fill: string) => Markup,
	turn = 0,
): Markup =>
	graded(
		"linear",
		`gradientUnits="userSpaceOnUse" x1="${left}" x2="${right}"${turn ? ` gradientTransform="rotate(${turn})"` : ""}`,
		stops,
		draw,
	);

/** The same from the left to the right, again and again in even steps: the folds of a cloth that hangs. */
export const pleated = (
	from: number,
	step: number,
	stops: readonly Stop[],
	draw: (fill: string) => Markup,
): Markup =>
	graded(
		"linear",
		`gradientUnits="userSpaceOnUse" spreadMethod="repeat" x1="${from}" x2="${from + step}"`,
		stops,
		draw,
	);

/** Round heaps, of which clouds and the crowns of trees consist: on each the light falls from the upper left. */
export const heaped = (
	stops: readonly Stop[],
	list: readonly (readonly [x: number, y: number, radius: number])[],
): Markup =>
	aslant(
		stops,
		(fill) =>
			`<g fill="${fill}">${list.map(([x, y, r]) => `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(r)}"/>`).join("")}</g>`,
	);

/** A round thing of one colour: light falls on it from above and the left. */
export const lit = (color: string, draw: (fill: string) => Markup): Markup =>
	graded(
		"linear",
		'x2="1" y2="1"',
		[
			[0, light(color, 0.2)],
			[0.4, color],
			[1, dark(dim(color), 0.1)],
		],
		draw,
	);

/** Light and shade over what is already drawn, whatever its colours. */
export const sheenOn = (draw: (fill: string) => Markup): Markup =>
	aslant(
		[
			[0, "#ffffff", 0.22],
			[0.4, "#ffffff", 0],
			[0.5, "#4a2412", 0],
			[1, "#4a2412", 0.24],
		],
		draw,
	);

/** The same over a whole front, such as that of a cupboard. */
export const sheen = (x: number, y: number, width: number, height: number, round = 8): Markup =>
	sheenOn((fill) => box(x, y, width, height, fill, round));

/** On what is almost black nobody would see any. */
export const showsLight = (color: string) => /^#(..){0,2}[7-9a-f]/.test(color);

const FILL = /fill="(#[0-9a-f]{6})"/g;

/** A flat drawing in a box of that size: the same light falls on all its colours, and leaves the lower right. */
export function inLight(body: Markup, width: number, height = width, x = 0, y = 0): Markup {
	const colors = new Set(Array.from(body.matchAll(FILL), ([, color]) => color).filter(showsLight));
	const way = `gradientUnits="userSpaceOnUse" cx="${Math.round(x + width * 0.34)}" cy="${Math.round(y + height * 0.28)}" r="${Math.round(Math.max(width, height) * 0.9)}"`;
	const place = `i${nameOf(way)}`;
	const name = (color: string) => `${place}${color.slice(1)}`;
	const lights = Array.from(
		colors,
		(color) =>
			`<radialGradient id="${name(color)}" href="#${place}"><stop stop-color="${gleaming(color)}"/><stop offset="1" stop-color="${dim(color)}"/></radialGradient>`,
	);
	if (!lights.length) return body;
	return (
		`<radialGradient id="${place}" ${way}></radialGradient>${lights.join("")}` +
		body.replace(FILL, (all, color) => (colors.has(color) ? `fill="url(#${name(color)})"` : all))
	);
}

/** Stops of a spot that is even up to a share of the way outwards, and then fades. */
const spot = (color: string, opacity: number, even: number): readonly Stop[] => [
	[even, color, opacity],
	[1, color, 0],
];

/** A soft spot of light or shade. */
export const glow = (
	x: number,
	y: number,
	rx: number,
	ry: number,
	color: string,
	opacity: number,
	even = 0,
): Markup => graded("radial", "", spot(color, opacity, even), (fill) => oval(x, y, rx, ry, fill));

/** Colours that change outwards from a point of what is drawn around it. */
export const centred = (
	x: number,
	y: number,
	radius: number,
	stops: readonly Stop[],
	draw: (fill: string) => Markup,
): Markup =>
	graded("radial", `gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}"`, stops, draw);

/** As much of a round spot as falls on what `draw` makes. */
export const glowOn = (
	x: number,
	y: number,
	radius: number,
	color: string,
	opacity: number,
	draw: (fill: string) => Markup,
): Markup => centred(x, y, radius, spot(color, opacity, 0.3), draw);

/** Leaves out the gradients that a drawing already has: equal ones have the same name. */
export function withoutRepeated(body: Markup): Markup {
	const known = new Set<string>();
	return body.replace(/<(\w+)Gradient .*?<\/\1Gradient>/g, (gradient) => {
		if (known.has(gradient)) return "";
		known.add(gradient);
		return gradient;
	});
}
