import {
	type Component,
	columnsOf,
	Drawing,
	edgesOf,
	engine,
	isBent,
	Label,
	LiquidSprite,
	Mask,
	meets,
	type Node,
	type Picture,
	type Point,
	type PosedSlot,
	type Rect,
	report,
	Skeleton,
	Sprite,
} from "../../engine";
import { vivid } from "../../engine/web/markup/vivid";
import { liquid } from "./liquid";
import { css, n, nextId } from "./markup";
import { cutOut, overhang } from "./png";
import { words } from "./words";

/** What the screen shows at a moment, as SVG markup in world space with y downwards. */
export interface Still {
	readonly markup: string;
	readonly view: Rect;
	/** Drawn over it, in the same space. */
	marks?: string;
	/** Stands beneath it. */
	caption?: string;
}

/** The part of the world that is drawn now. */
let part: Rect = engine.view;

/** Draws the scene as it stands, or a part of it, without a browser. */
export function takeStill(view = engine.view): Still {
	part = view;
	return { markup: draw(engine.scene), view };
}

/** Draws a picture in the middle of a box, on a ground on which white things can be seen. */
export function stillOf(picture: Picture, width: number, height: number): Still {
	const scale = Math.min(width / picture.width, height / picture.height);
	const [x, y] = [(width - picture.width * scale) / 2, (height - picture.height * scale) / 2];
	const markup = `<g transform="translate(${n(x)} ${n(y)}) scale(${n(scale)})">${body(picture)}</g>`;
	const ground = `<rect width="${n(width)}" height="${n(height)}" fill="#ffe9c8"/>`;
	return { markup: ground + markup, view: { x: 0, y: -height, width, height } };
}

function draw(node: Node): string {
	const opacity = (Math.max(0, Math.min(255, node.opacity)) / 255) * node.shownOpacity;
	const [across, up] = [node.scaleX * node.shownScale, node.scaleY * node.shownScale];
	if (!node.active || opacity === 0 || across === 0 || up === 0) return "";
	let inner = "";
	let clips = "";
	for (const component of node.allComponents) {
		if (!component.enabled) continue;
		if (component instanceof Mask) {
			const [markup, use] = clip(component);
			inner += markup;
			clips += use;
		} else inner += look(component);
	}
	for (const child of node.children) inner += draw(child);
	if (!inner) return "";
	const place = `translate(${n(node.x)} ${n(-node.y)})`;
	const turn = node.angle ? ` rotate(${n(-node.angle)})` : "";
	const size = across === 1 && up === 1 ? "" : ` scale(${n(across)} ${n(up)})`;
	const faded = opacity < 1 ? ` opacity="${n(opacity)}"` : "";
	return `<g transform="${place}${turn}${size}"${faded}${clips}>${inner}</g>`;
}

/** The shape of a mask, and the attribute that uses it. */
function clip({ circles, inverted, node }: Mask): [markup: string, use: string] {
	const { width, height, anchorX, anchorY } = node;
	const shape = circles
		? circles.map(({ x, y, radius }) => `<circle cx="${n(x)}" cy="${n(-y)}" r="${n(radius)}"/>`).join("")
		: `<rect x="${n(-anchorX * width)}" y="${n((anchorY - 1) * height)}" width="${n(width)}" height="${n(height)}"/>`;
	const id = nextId();
	if (!inverted) return [`<clipPath id="${id}">${shape}</clipPath>`, ` clip-path="url(#${id})"`];
	const all = `x="-4000" y="-4000" width="8000" height="8000"`;
	return [
		`<mask id="${id}" maskUnits="userSpaceOnUse" ${all}><rect ${all} fill="white"/>${shape}</mask>`,
		` mask="url(#${id})"`,
	];
}

/** How far figures and texts may reach beyond their nodes, and pictures that are shown larger than they are. */
const [REACH, LARGER] = [700, 40];

/** Whether anything can be seen of what reaches so far beyond a box. */
const isNear = ({ x, y, width, height }: Rect, reach: number): boolean =>
	meets({ x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach }, part);

/** Whether a part of a figure can be seen: bent, it reaches less than twice as far. */
function isShown(node: Node, { x, y, a, b, c, d, picture }: PosedSlot): boolean {
	const [middle, end] = [node.toWorld({ x, y }), node.toWorld({ x: x + a + c, y: y + b + d })];
	const size = Math.hypot(end.x - middle.x, end.y - middle.y);
	return isNear({ ...middle, width: 0, height: 0 }, size * Math.hypot(picture.width, picture.height));
}

function look(component: Component): string {
	// The renderer breaks down at what lies far away.
	if (!(component instanceof Drawing) && !isNear(component.node.worldBox(), REACH)) return "";
	if (component instanceof LiquidSprite) return liquid(component);
	if (component instanceof Sprite) return sprite(component);
	if (component instanceof Label) return words(component);
	if (component instanceof Drawing) return component.strokes.map(stroke).join("");
	if (component instanceof Skeleton) return figure(component);
	return "";
}

const figure = (skeleton: Skeleton): string =>
	tinted(
		skeleton
			.posed()
			.filter((slot) => isShown(skeleton.node, slot))
			.map((slot) => drawSlot(slot, skeleton.shadeOn(slot)))
			.join(""),
		skeleton.node.tint,
	);

/** One picture of a figure, bent or not, in a shade. */
export function drawSlot(slot: PosedSlot, shade = 0xffffff): string {
	const { picture, opacity, a, b, c, d, x, y } = slot;
	const middle = `translate(${n(-picture.width / 2)} ${n(-picture.height / 2)})`;
	const place = `matrix(${n(a)} ${n(-b)} ${n(-c)} ${n(d)} ${n(x)} ${n(-y)}) ${middle}`;
	const faded = opacity < 1 ? ` opacity="${n(opacity)}"` : "";
	const seen = slot.turn ? turned(body(picture), picture, slot.turn) : body(picture);
	const whole = isBent(slot)
		? `<g${faded}>${bent(seen, slot)}</g>`
		: `<g transform="${place}"${faded}>${seen}</g>`;
	// Tinted in the end: each of its pieces would need a filter of its own.
	return tinted(whole, shade);
}

/** A picture that is turned aside, column by column; each reaches a little under the next one. */
function turned(shown: string, { width, height }: Picture, turn: NonNullable<PosedSlot["turn"]>): string {
	const columns = columnsOf(width, turn);
	const id = nextId();
	let all = "";
	for (let i = 1; i < columns.length; i++) {
		const [[from, start], [to, end]] = [columns[i - 1], columns[i]];
		const size = (end - start) / (to - from);
		const clip = nextId();
		const inner = all ? `<use href="#${id}"/>` : `<g id="${id}">${shown}</g>`;
		const reach = (to - from) * width + (i < columns.length - 1 ? 0.7 : 0);
		all += `<clipPath id="${clip}"><rect x="${n(from * width)}" width="${n(reach)}" height="${n(height)}"/></clipPath><g transform="matrix(${size.toFixed(5)} 0 0 1 ${n((start - from * size) * width)} 0)"><g clip-path="url(#${clip})">${inner}</g></g>`;
	}
	return all;
}

/** A piece of a bent picture that keeps less of its size than this is folded flat: it isn't seen, and drawing it would fail. */
const FLAT = 0.02;

/** A piece whose corners lie so well in place isn't bent itself: both its triangles are drawn as one. */
const STRAIGHT = 0.1;

/** A bent picture, triangle by triangle, as the screen has it; each reaches a little under the next one. */
function bent(shown: string, slot: Parameters<typeof edgesOf>[0]): string {
	const { width, height } = slot.picture;
	const edges = edgesOf(slot);
	const whole = Math.abs(slot.a * slot.d - slot.b * slot.c);
	const id = nextId();
	let triangles = "";
	/** Shows what lies within an outline; a corner of the picture, and what lies beside and above or below it, have their places. */
	const add = (outline: string, [x, y]: readonly [number, number], at: Point, across: Point, down: Point) => {
		if (Math.abs(across.x * down.y - across.y * down.x) < Math.max(0.004, FLAT * whole)) return;
		const place = [across.x, -across.y, down.x, -down.y];
		const corner = [at.x - across.x * x - down.x * y, -at.y + across.y * x + down.y * y];
		const inner = triangles ? `<use href="#${id}"/>` : `<g id="${id}">${shown}</g>`;
		const clip = nextId();
		triangles += `<clipPath id="${clip}"><path d="${outline}"/></clipPath><g transform="matrix(${[...place, ...corner].map((value) => Number(value.toFixed(5))).join(" ")})"><g clip-path="url(#${clip})">${inner}</g></g>`;
	};
	const way = (from: Point, to: Point, length: number) => ({
		x: (to.x - from.x) / length,
		y: (to.y - from.y) / length,
	});
	for (let i = 1; i < edges.length; i++) {
		const [[upperLeft, upperRight, above], [left, right, below]] = [edges[i - 1], edges[i]];
		const [top, foot] = [above * height, below * height];
		const high = foot - top;
		// Nobody sees so thin a strip, and drawing it would fail.
		if (high < 0.3) continue;
		// Round a sharp bend, more would stand out.
		const turns = Math.abs(
			Math.atan2(right.y - left.y, right.x - left.x) -
				Math.atan2(upperRight.y - upperLeft.y, upperRight.x - upperLeft.x),
		);
		const under = slot.bend.isJoint ? Math.min(1.2, high * (turns > 0.12 ? 0.16 : 0.4)) : 2;
		const skewed = [
			upperRight.x - upperLeft.x + left.x - right.x,
			upperRight.y - upperLeft.y + left.y - right.y,
		];
		if (Math.hypot(...skewed) < STRAIGHT) {
			const outline = `M0 ${n(top)}H${n(width)}V${n(foot + under)}H0z`;
			add(outline, [0, top], upperLeft, way(upperLeft, upperRight, width), way(upperLeft, left, high));
			continue;
		}
		add(
			`M0 ${n(top)}H${n(width)}v${n(under)}L0 ${n(foot + under)}z`,
			[0, top],
			upperLeft,
			way(upperLeft, upperRight, width),
			way(upperLeft, left, high),
		);
		add(
			`M${n(width)} ${n(top)}V${n(foot + under)}H0v${n(-under)}z`,
			[width, foot],
			right,
			way(left, right, width),
			way(upperRight, right, high),
		);
	}
	return triangles;
}

function sprite({ picture, fill, gray, node }: Sprite): string {
	if (!picture || !node.width || !node.height || !isNear(node.ownWorldBox(), LARGER)) return "";
	let inner = body(picture);
	if (!inner) return "";
	if (fill) {
		const share = (value: number) => Math.max(0, Math.min(1, value)) * picture.width;
		const [from, to] = [share(fill.start), share(fill.start + fill.amount)].sort((a, b) => a - b);
		const id = nextId();
		const part = `<rect x="${n(from)}" width="${n(to - from)}" height="${n(picture.height)}"/>`;
		inner = `<clipPath id="${id}">${part}</clipPath><g clip-path="url(#${id})">${inner}</g>`;
	}
	if (gray) inner = filtered(inner, `type="saturate" values="0"`);
	const corner = `translate(${n(-node.anchorX * node.width)} ${n((node.anchorY - 1) * node.height)})`;
	const size = `scale(${n(node.width / picture.width)} ${n(node.height / picture.height)})`;
	// An upright line has no width by which a filter could be measured: the whole picture has.
	const all = `<path d="M0 0H${n(picture.width)}V${n(picture.height)}" fill="none"/>`;
	return tinted(`<g transform="${corner} ${size}">${all}${inner}</g>`, node.tint);
}

function stroke({ points, color, width }: Drawing["strokes"][number]): string {
	const path = points.map(({ x, y }) => `${n(x)},${n(-y)}`).join(" ");
	return width === 0
		? `<polygon points="${path}" fill="${css(color)}"/>`
		: `<polyline points="${path}" fill="none" stroke="${css(color)}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

const bodies = new WeakMap<Picture, string>();

/** A picture's markup, with ids of its own; one that cannot be drawn says so, once, and shows nothing. */
function body(picture: Picture): string {
	let markup = bodies.get(picture);
	if (markup === undefined) {
		try {
			markup = bodyOf(picture);
		} catch (error) {
			report(`picture "${picture.name}" cannot be drawn:`, error);
			markup = "";
		}
		if (!picture.url) bodies.set(picture, markup);
	}
	return markup;
}

/** What pictures show that come from an address, as markup for a size; whoever draws them puts it here. */
export const fromAddress = new Map<string, (width: number, height: number) => string>();

/** Addresses of pictures that were to be drawn and couldn't. */
export const unknownAddresses = new Set<string>();

function bodyOf({ cut, svg, url, width, height, isExact }: Picture): string {
	if (url) {
		const draw = fromAddress.get(url);
		if (!draw) unknownAddresses.add(url);
		return draw?.(width, height) ?? "";
	}
	if (cut) {
		const { from, x, y } = cut;
		return cutOut(body(from), { x, y, width, height }, Math.max(from.width, from.height));
	}
	const id = nextId();
	const written = typeof svg === "function" ? svg() : (svg ?? "");
	const markup = (isExact ? written : vivid(written))
		.replace(/ id="/g, ` id="${id}-`)
		.replace(/url\((['"]?)#/g, `url($1#${id}-`)
		.replace(/href="#/g, `href="#${id}-`);
	const box = `width="${n(width)}" height="${n(height)}"`;
	const beyond = overhang(markup, width, height);
	// To cut something off takes the renderer three times as long.
	if (beyond < 1) return markup;
	// What reaches far beyond its box would make the layers round it too large for the renderer; a filter's has a bound.
	if (beyond > 0.2 * Math.max(width, height))
		return `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" ${box}><feOffset/></filter><g filter="url(#${id})">${markup}</g>`;
	return `<svg ${box}>${markup}</svg>`;
}

function filtered(inner: string, matrix: string): string {
	const id = nextId();
	// Lines reach beyond the outline by which a filter is measured.
	return `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB"><feColorMatrix ${matrix}/></filter><g filter="url(#${id})">${inner}</g>`;
}

/** Multiplies all colours by one, as the screen does. */
function tinted(inner: string, color: number): string {
	if (color === 0xffffff || !inner) return inner;
	const [red, green, blue] = [color >> 16, (color >> 8) & 255, color & 255].map((part) => n(part / 255));
	return filtered(inner, `values="${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0"`);
}
