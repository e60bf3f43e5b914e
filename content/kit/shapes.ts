import type { Picture } from "../../engine/assets/picture";
import type { Traits } from "../../game/scripts/toolkit/traits";
import { inLight } from "./gradients";
import { dim, gleaming, quiet } from "./mixing";
import { box, line, type Markup, nameOf, shape } from "./outlines";
import { atHome } from "./variety";

export * from "./mixing";
export * from "./outlines";
export { randomFrom } from "./random";

/** A picture's name, and what it is beside that, if others need to know: `{ name: "steam", flies: true }`. */
export type Title = string | ({ readonly name: string } & Traits);

/** The title of what is made from another picture, and stays what that was. */
export const like = ({ is }: Picture, name: string): Title => ({ ...is, name });

/** The same of what no longer gives the light that it gave. */
export const likeGoneOut = ({ is }: Picture, name: string): Title => ({
	...is,
	name,
	shines: is?.shines && undefined,
});

/** A picture as it is drawn. Its markup is made when it is first shown. Icons have three digits, and need them all. */
export function drawing(title: Title, width: number, height: number, draw: () => Markup): Picture {
	const drawn = atHome(draw);
	const svg = () =>
		eachLightOnce(drawn())
			.replace(/(\.\d{3})\d+/g, "$1")
			.replace(/"0\./g, '".');
	if (typeof title === "string") return { name: title, width, height, svg };
	const { name, ...is } = title;
	return { name, width, height, is, svg };
}

/** The same of something solid: it gets light and shade, unless it is drawn with its own. */
export const picture = (title: Title, width: number, height: number, draw: () => Markup): Picture =>
	drawing(title, width, height, () => {
		const body = draw();
		return body.includes("Gradient") ? litAround(body, width, height) : inLight(body, width, height);
	});

/**
 * What hangs in a picture has its light already, and its own group: all else gets light, too. Whoever lights a part of it
 * himself has lit the whole.
 */
function litAround(body: Markup, width: number, height: number): Markup {
	const pieces = body.split(/(<\/?g\b[^>]*>)/);
	const own: number[] = [];
	let depth = 0;
	for (const [i, piece] of pieces.entries()) {
		if (i % 2) depth += piece.startsWith("</") ? -1 : 1;
		else if (!depth) own.push(i);
	}
	if (own.some((i) => pieces[i]?.includes("Gradient"))) return body;
	for (const i of own) pieces[i] = inLight(pieces[i] ?? "", width, height);
	return pieces.join("");
}

/** Equal gradients have the same id: the first one is enough for the whole picture. */
function eachLightOnce(body: Markup): Markup {
	const known = new Set<string>();
	return body.replace(/<(linear|radial)Gradient id="([^"]+)".*?<\/\1Gradient>/g, (light, _, id: string) => {
		if (known.has(id)) return "";
		known.add(id);
		return light;
	});
}

/** The markup of a picture. */
export function markup(source: Picture): Markup {
	return typeof source.svg === "function" ? source.svg() : (source.svg ?? "");
}

/** Moves a piece; the scale and the turn (degrees) work around its own origin. */
export function at(x: number, y: number, body: Markup, scale = 1, turn = 0): Markup {
	const more = (turn ? ` rotate(${turn})` : "") + (scale === 1 ? "" : ` scale(${scale})`);
	return `<g transform="translate(${x} ${y})${more}">${body}</g>`;
}

/** Mirrors a piece left to right within a width. */
export function mirrored(width: number, body: Markup): Markup {
	return `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>`;
}

/** A piece, and the same once more at each of these distances from it. It is written down only once. */
export function again(body: Markup, distances: readonly (readonly [x: number, y: number])[]): Markup {
	const id = `v${nameOf(body)}`;
	const others = distances.map(
		([x, y]) => `<use href="#${id}"${x ? ` x="${x}"` : ""}${y ? ` y="${y}"` : ""}/>`,
	);
	return `<g id="${id}">${body}</g>${others.join("")}`;
}

/** Draws lines in two ways, each given as attributes: the second ones may lie beside the first. */
export function doubled(d: string, first: string, second: string): Markup {
	const id = `v${nameOf(d)}`;
	return `<g fill="none" ${first}><path id="${id}" d="${d}"/><use href="#${id}" ${second}/></g>`;
}

/** A piece at the left, and the same mirrored at the right. */
export function onBothSides(width: number, body: Markup): Markup {
	const id = `v${nameOf(body)}`;
	return `<g id="${id}">${body}</g><use href="#${id}" transform="translate(${width} 0) scale(-1 1)"/>`;
}

const COLOR = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/gi;
const long = (color: string) =>
	(color.length > 4 ? color : color.replace(/[0-9a-f]/gi, "$&$&")).toLowerCase();

/** A drawing in other colours. Its gradients get other names, too: the first drawing may be beside it. */
export function recolored(body: Markup, paint: (own: string) => string): Markup {
	const changed = body.replace(COLOR, (own) => paint(long(own)));
	return body.includes(" id=") ? changed.replace(/ id="|url\(#|href="#/g, `$&l${nameOf(changed)}-`) : changed;
}

/** A piece in other colours, by those that it has; their light and shade change along. */
export function repainted(body: Markup, colors: Readonly<Record<string, string>>): Markup {
	const all: Record<string, string> = {};
	for (const paint of [quiet, (color: string) => color])
		for (const from in colors) {
			const [own, its] = [paint(from), paint(colors[from])];
			all[gleaming(own)] = gleaming(its);
			all[dim(own)] = dim(its);
			all[own] = its;
		}
	Object.assign(all, colors);
	return recolored(body, (color) => all[color] ?? color);
}

export function faint(opacity: number, body: Markup): Markup {
	return `<g opacity="${opacity}">${body}</g>`;
}

/** Shows only what lies within a rectangle; the body counts from its corner. */
export function cutTo(x: number, y: number, width: number, height: number, body: Markup): Markup {
	return `<svg x="${x}" y="${y}" width="${width}" height="${height}">${body}</svg>`;
}

/** Joins what `draw` makes for 0 … count - 1. */
export function times(count: number, draw: (index: number) => Markup): Markup {
	let all = "";
	for (let index = 0; index < count; index++) all += draw(index);
	return all;
}

/** Puts a picture on the ground: (x, y) is the middle of its lower edge. A soft shadow keeps it from floating. */
export function stand(thing: Picture, x: number, y: number, scale = 1): Markup {
	const width = thing.width * scale;
	const [left, wide, high] = [x + width * 0.1, width * 0.58, Math.min(20, 8 + width * 0.03)].map(Math.round);
	return (
		// Without a group, since there are many.
		`<ellipse cx="${left}" cy="${y + 2}" rx="${wide}" ry="${high}" fill="#2a1830" opacity=".2"/>` +
		at(x - width / 2, y - thing.height * scale, markup(thing), scale)
	);
}

/** Draws a picture within another one, as something that hangs there: (x, y) is the middle of the picture, not its corner. */
export function hang(thing: Picture, x: number, y: number, scale = 1): Markup {
	return at(x - (thing.width * scale) / 2, y - (thing.height * scale) / 2, markup(thing), scale);
}

/** The same picture so many times as large: furniture that is drawn for a whole room fits into a corner of one. */
export function resized(source: Picture, by: number): Picture {
	const [width, height] = [source.width * by, source.height * by];
	return drawing(like(source, `${source.name} × ${by}`), width, height, () =>
		hang(source, width / 2, height / 2, by),
	);
}

/** Hangs a picture on the wall, where the light from the upper left throws its shadow: (x, y) is its middle. */
export function mount(thing: Picture, x: number, y: number, corner = 12): Markup {
	const { width, height } = thing;
	const shadow = box(x - width / 2 + 9, y - height / 2 + 13, width, height, "#4a2412", corner);
	return faint(0.2, shadow) + hang(thing, x, y);
}

/** Puts a piece of furniture with an even outline along a wall, on which it throws such a shadow, too. */
export function along(thing: Picture, x: number, y: number): Markup {
	const { width, height } = thing;
	return (
		faint(0.13, box(x - width / 2 + 16, y - height + 4, width, height - 20, "#4a2412", 12)) +
		stand(thing, x, y)
	);
}

/** Where all that was mounted or put along a wall is: its shadow there tells. */
export const shadowsOnWall = (body: Markup) =>
	Array.from(
		body.matchAll(
			/<g opacity="\.?[\d.]+"><rect(?: x="([-\d.]+)")?(?: y="([-\d.]+)")? width="([\d.]+)" height="([\d.]+)" rx="\d+" fill="#4a2412"/g,
		),
		(found) => {
			const [left = 0, top = 0, width = 0, height = 0] = found.slice(1).map((side = "0") => Number(side));
			return { x: left + width / 2, y: top + height / 2, width, height };
		},
	);

/** Many dots of one colour and size as one short path. */
export function dots(fill: string, size: number, list: Iterable<readonly [x: number, y: number]>): Markup {
	let d = "";
	for (const [x, y] of list) d += `M${x} ${y}h.1`;
	return line(d, fill, size);
}

/** Many boxes of one colour as one short path. */
export function boxes(
	fill: string,
	list: Iterable<readonly [x: number, y: number, width: number, height: number]>,
): Markup {
	let d = "";
	for (const [x, y, width, height] of list) d += `M${x} ${y}h${width}v${height}h${-width}z`;
	return d ? shape(d, fill) : "";
}
