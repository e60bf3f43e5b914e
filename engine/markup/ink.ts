import type { Picture } from "../assets/picture";
import type { Rect } from "../core/geometry";
import { type Bounds, boundsOf, include, nowhere } from "./bounds";
import { type Attributes, type Element, number, read, type Tree } from "./read";

/** Where a point of a piece of markup lies in the whole: x becomes a·x + c·y + e, y becomes b·x + d·y + f. */
export type Place = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

const HERE: Place = [1, 0, 0, 1, 0, 0];

/** What is never seen by itself. */
const HIDDEN = new Set(["defs", "clipPath", "mask", "filter", "linearGradient", "radialGradient"]);
const STEPS = /(\w+)\(([^)]*)\)/g;

const inks = new WeakMap<Picture, Rect>();

/**
 * The smallest rectangle round all that a picture shows, counted from its middle, y upwards. A picture has air around it: a hat
 * for a head, or a stick that a hand holds at its end. Without markup it fills its box.
 */
export function inkOf(picture: Picture): Rect {
	let ink = inks.get(picture);
	if (!ink) {
		ink = measure(picture);
		inks.set(picture, ink);
	}
	return ink;
}

function measure(picture: Picture): Rect {
	const { width, height } = picture;
	const found = nowhere();
	eachShape(picture, ({ name, is, place }) => {
		const edge = is["stroke"] === "none" ? 0 : number(is, "stroke-width", 1) / 2;
		includeAll(found, place, outlineOf(name, is), edge);
	});
	const [left, right] = [Math.max(0, found.left), Math.min(width, found.right)];
	const [top, bottom] = [Math.max(0, found.top), Math.min(height, found.bottom)];
	if (!(right > left && bottom > top)) return { x: -width / 2, y: -height / 2, width, height };
	return { x: left - width / 2, y: height / 2 - bottom, width: right - left, height: bottom - top };
}

/** An element that is drawn, with all that it takes on from those around it. */
export interface Shape {
	readonly name: string;
	readonly is: Attributes;
	readonly place: Place;
	/** How much of it is seen, from 0 to 1. */
	readonly opacity: number;
}

/** Hears of each shape of a picture, back to front. What is cut off elsewhere counts, too. */
export function eachShape({ svg }: Picture, seen: (shape: Shape) => void): void {
	if (!svg) return;
	const tree = read(typeof svg === "function" ? svg() : svg);
	walk(seen, tree, tree.root, HERE, { stroke: "none", fill: "" }, 1);
}

function walk(
	seen: (shape: Shape) => void,
	tree: Tree,
	{ name, is: own, children }: Element,
	outer: Place,
	style: Attributes,
	outerOpacity: number,
): void {
	if (HIDDEN.has(name) || own["opacity"] === "0") return;
	const is: Attributes = { ...style, ...own };
	const inherited = { stroke: is["stroke"], fill: is["fill"], "stroke-width": is["stroke-width"] };
	const place = moved(outer, own["transform"]);
	const opacity = outerOpacity * number(own, "opacity", 1);
	if (name === "use") {
		const other = tree.byId.get(own["href"]?.slice(1) ?? "");
		const there = after(place, [1, 0, 0, 1, number(own, "x"), number(own, "y")]);
		if (other) walk(seen, tree, other, there, inherited, opacity);
	} else if (name === "g" || name === "svg") {
		const inside = name === "svg" ? after(place, windowOf(own)) : place;
		for (const child of children) walk(seen, tree, child, inside, inherited, opacity);
	} else if (is["fill"] !== "none" || is["stroke"] !== "none") seen({ name, is, place, opacity });
}

function includeAll(found: Bounds, [a, b, c, d, e, f]: Place, from: Bounds, edge: number): void {
	if (from.right < from.left) return;
	for (const x of [from.left - edge, from.right + edge])
		for (const y of [from.top - edge, from.bottom + edge])
			include(found, a * x + c * y + e, b * x + d * y + f);
}

/** How far an outline reaches. */
function outlineOf(name: string, is: Attributes): Bounds {
	if (name === "path") return boundsOf(is["d"] ?? "");
	if (name === "rect") {
		const [left, top] = [number(is, "x"), number(is, "y")];
		return { left, top, right: left + number(is, "width"), bottom: top + number(is, "height") };
	}
	const [x, y, r] = [number(is, "cx"), number(is, "cy"), number(is, "r")];
	const [wide, high] = [number(is, "rx", r), number(is, "ry", r)];
	return { left: x - wide, top: y - high, right: x + wide, bottom: y + high };
}

/** One place within another one. */
const after = ([a, b, c, d, e, f]: Place, [g, h, i, j, k, l]: Place): Place => [
	a * g + c * h,
	b * g + d * h,
	a * i + c * j,
	b * i + d * j,
	a * k + c * l + e,
	b * k + d * l + f,
];

function moved(place: Place, transform = ""): Place {
	for (const [, step, text] of transform.matchAll(STEPS)) {
		const [a = 0, b, c = 0, d = 0, e = 0, f = 0] = text.trim().split(/[ ,]+/).map(Number);
		if (step === "translate") place = after(place, [1, 0, 0, 1, a, b ?? 0]);
		else if (step === "scale") place = after(place, [a, 0, 0, b ?? a, 0, 0]);
		else if (step === "matrix") place = after(place, [a, b ?? 0, c, d, e, f]);
		else if (step === "rotate") {
			const [cos, sin] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
			place = after(place, [1, 0, 0, 1, b ?? 0, c]);
			place = after(place, [cos, sin, -sin, cos, 0, 0]);
			place = after(place, [1, 0, 0, 1, -(b ?? 0), -c]);
		}
	}
	return place;
}

/** What a window shows begins at its corner, as large as it has room. */
function windowOf(is: Attributes): Place {
	const [x, y] = [number(is, "x"), number(is, "y")];
	if (!is["viewBox"]) return [1, 0, 0, 1, x, y];
	const [left, top, across, down] = is["viewBox"].split(/[ ,]+/).map(Number);
	const [width, height] = [number(is, "width", across), number(is, "height", down)];
	const scale = Math.min(width / across, height / down);
	const [asideX, asideY] = [(width - across * scale) / 2, (height - down * scale) / 2];
	return [scale, 0, 0, scale, x + asideX - left * scale, y + asideY - top * scale];
}
