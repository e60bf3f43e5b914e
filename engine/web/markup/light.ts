import type { Bounds } from "../../markup/bounds";
import { type Element, number, type Tree } from "../../markup/read";

type Pen = OffscreenCanvasRenderingContext2D;

/** A colour that changes on its way, ready to be used. */
export interface Light {
	readonly fill: CanvasGradient;
	/** Where it is given for a box one unit wide and high, which has to be stretched to this one. */
	readonly stretched?: Bounds;
}

const HREF = "href";

const KNOWN = new Set("id href gradientUnits spreadMethod x1 y1 x2 y2 cx cy r".split(" "));

/** Makes the gradient of that name, for something with these bounds. */
export function lightOf(pen: Pen, { byId }: Tree, id: string, bounds: () => Bounds): Light {
	const own = byId.get(id);
	// One that names another has its way, and colours of its own.
	const other = own?.is[HREF] ? byId.get(own.is[HREF].slice(1)) : undefined;
	if (!own || (own.is[HREF] && !other)) throw new Error(`there is no gradient "${id}"`);
	const is = { ...other?.is, ...own.is };
	for (const name in is) if (!KNOWN.has(name)) throw new Error(`unknown: ${name}`);
	const stops = (own.children.length ? own : (other ?? own)).children;
	const isFixed = is["gradientUnits"] === "userSpaceOnUse";
	if (own.name === "radialGradient") {
		const half = isFixed ? Number.NaN : 0.5;
		const [x, y, radius] = [number(is, "cx", half), number(is, "cy", half), number(is, "r", half)];
		const fill = coloured(pen.createRadialGradient(x, y, 0, x, y, radius), stops);
		return isFixed ? { fill } : { fill, stretched: bounds() };
	}
	const [x1, y1] = [number(is, "x1"), number(is, "y1")];
	const [x2, y2] = [number(is, "x2", isFixed ? Number.NaN : 1), number(is, "y2")];
	if (is["spreadMethod"] === "repeat") {
		if (!isFixed || y1 !== y2) throw new Error("only folds of cloth are repeated");
		const { left, right } = bounds();
		const step = x2 - x1;
		const from = Math.floor((left - x1) / step);
		const count = Math.max(1, Math.ceil((right - x1) / step) - from);
		const fill = pen.createLinearGradient(x1 + from * step, 0, x1 + (from + count) * step, 0);
		for (let i = 0; i < count; i++) coloured(fill, stops, i / count, 1 / count);
		return { fill };
	}
	if (isFixed) return { fill: coloured(pen.createLinearGradient(x1, y1, x2, y2), stops) };
	// Its lines lean with the box that it fills.
	const { left, top, right, bottom } = bounds();
	const [width, height] = [right - left || 1, bottom - top || 1];
	const [across, down] = [(x2 - x1) / width, (y2 - y1) / height];
	const way = ((x2 - x1) ** 2 + (y2 - y1) ** 2) / (across ** 2 + down ** 2);
	const [x, y] = [left + x1 * width, top + y1 * height];
	return { fill: coloured(pen.createLinearGradient(x, y, x + across * way, y + down * way), stops) };
}

/** Gives a gradient its colours, on a part of its way. */
function coloured(fill: CanvasGradient, stops: readonly Element[], from = 0, share = 1): CanvasGradient {
	for (const { is } of stops) {
		const color = is["stop-color"] ?? "#000000";
		const opacity = number(is, "stop-opacity", 1);
		fill.addColorStop(from + number(is, "offset") * share, opacity < 1 ? withOpacity(color, opacity) : color);
	}
	return fill;
}

function withOpacity(color: string, opacity: number): string {
	if (!/^#[0-9a-f]{6}$/i.test(color)) throw new Error(`no colour for a gradient: ${color}`);
	const part = Math.round(opacity * 255);
	return color + part.toString(16).padStart(2, "0");
}
