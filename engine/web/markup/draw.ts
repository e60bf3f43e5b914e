import { type Bounds, include, nowhere } from "../../markup/bounds";
import { type Attributes, type Element, number, read, type Tree } from "../../markup/read";
import type { Spot } from "../layOut";
import { lightOf } from "./light";
import { type Outline, outlineOf } from "./outline";
import { enterWindow, move } from "./place";

export type Pen = OffscreenCanvasRenderingContext2D;

/** What an element's children take over from it, unless they say something else. */
const PLAIN = {
	fill: "#000000",
	"fill-opacity": "1",
	"fill-rule": "nonzero",
	stroke: "none",
	"stroke-opacity": "1",
	"stroke-width": "1",
	"stroke-linecap": "butt",
	"stroke-linejoin": "miter",
	"stroke-dasharray": "",
	"stroke-dashoffset": "0",
};
type Style = Readonly<typeof PLAIN>;

/** All else that is understood here. */
const KNOWN = new Set(
	"id d x y width height rx ry cx cy r transform opacity href viewBox preserveAspectRatio clip-rule clip-path".split(
		" ",
	),
);

/** What is never seen by itself. */
const HIDDEN = new Set(["defs", "clipPath", "linearGradient", "radialGradient"]);

const URL = /^url\(#(.+)\)$/;
const COLOR = /^(?:#(?:[0-9a-f]{3,4}){1,2}|black|white)$/i;

/**
 * Draws the markup of pictures as the browser would, but beside the page, and without all that a document needs
 * besides. Fails at whatever it doesn't know.
 */
export class Drawing {
	private readonly tree: Tree;
	/** While something is only measured: how far it reaches, in the canvas's own pixels. */
	private reach: Bounds | undefined;

	/** The pen stands anywhere on its canvas, and draws nothing outside of `spot`, in the canvas's own pixels. */
	constructor(
		private pen: Pen,
		markup: string,
		private spot: Spot,
	) {
		this.tree = read(markup);
	}

	/** Draws everything where the pen stands. */
	draw(): void {
		for (const element of this.tree.root.children) this.add(element, PLAIN, 1);
	}

	/** The part of the spot in which it shows anything. */
	get room(): Spot {
		return this.roomFor(() => this.draw());
	}

	/** Draws from now on with another pen, in another spot. */
	moveTo(pen: Pen, spot: Spot): void {
		this.pen = pen;
		this.spot = spot;
	}

	private add(element: Element, outer: Style, outerOpacity: number): void {
		if (HIDDEN.has(element.name)) return;
		const { is } = element;
		const style = styleOf(outer, is);
		const opacity = outerOpacity * number(is, "opacity", 1);
		if (opacity < 1 && !this.reach && !this.isSingle(element, style))
			this.addThrough(element, style, opacity);
		else this.addPlain(element, style, opacity);
	}

	private addPlain(element: Element, style: Style, opacity: number): void {
		const { name, is } = element;
		const { pen } = this;
		const isWindow = name === "svg";
		const cut = URL.exec(is["clip-path"] ?? "")?.[1];
		const isMoved = isWindow || is["transform"] || name === "use" || cut;
		if (isMoved) pen.save();
		if (is["transform"]) move(pen, is["transform"]);
		if (cut) pen.clip(this.cutOf(cut));
		if (isWindow) enterWindow(pen, is);
		if (name === "use") pen.translate(number(is, "x"), number(is, "y"));
		const parts = this.partsOf(element);
		if (parts) for (const part of parts) this.add(part, style, opacity);
		else this.paint(outlineOf(element), style, opacity);
		if (isMoved) pen.restore();
	}

	/** The outline outside of which nothing is seen. */
	private cutOf(id: string): Path2D {
		const cut = this.tree.byId.get(id);
		if (cut?.name !== "clipPath" || cut.is["clipPathUnits"]) throw new Error(`no outline: "${id}"`);
		const whole = new Path2D();
		for (const part of cut.children) {
			if (part.is["transform"] || part.is["clip-path"]) throw new Error(`an outline that is moved: "${id}"`);
			whole.addPath(outlineOf(part).path);
		}
		return whole;
	}

	/** What a group consists of; none for an outline. */
	private partsOf({ name, is, children }: Element): readonly Element[] | undefined {
		if (name === "g" || name === "svg") return children;
		if (name !== "use") return undefined;
		const other = this.tree.byId.get(is["href"]?.slice(1) ?? "");
		if (!other) throw new Error(`there is no "${is["href"]}"`);
		return [other];
	}

	/** Whether nothing in it covers anything else of it: then each colour can be thinner by itself. */
	private isSingle(element: Element, style: Style): boolean {
		const parts = this.partsOf(element)?.filter(({ name }) => !HIDDEN.has(name));
		if (!parts) return style.fill === "none" || style.stroke === "none";
		return parts.length === 1 && this.isSingle(parts[0], styleOf(style, parts[0].is));
	}

	/** Draws a group on a sheet of its own first, so that one sees through all of it alike. */
	private addThrough(element: Element, style: Style, opacity: number): void {
		const { pen, spot } = this;
		const { x, y, width, height } = this.roomFor(() => this.addPlain(element, style, 1));
		if (!(width > 0 && height > 0)) return;
		const sheet = new OffscreenCanvas(width, height);
		this.pen = penOn(sheet);
		this.pen.translate(-x, -y);
		const { a, b, c, d, e, f } = pen.getTransform();
		this.pen.transform(a, b, c, d, e, f);
		this.spot = { x: 0, y: 0, width, height };
		this.addPlain(element, style, 1);
		this.spot = spot;
		this.pen = pen;
		pen.save();
		pen.resetTransform();
		pen.globalAlpha = opacity;
		pen.drawImage(sheet, x, y);
		pen.restore();
		empty(sheet);
	}

	/** The part of the spot that something takes: a cloud needs no sheet as large as the sky. */
	private roomFor(add: () => void): Spot {
		const { spot } = this;
		this.reach = nowhere();
		add();
		const { left, top, right, bottom } = this.reach;
		this.reach = undefined;
		const x = Math.max(spot.x, Math.floor(left) - 1);
		const y = Math.max(spot.y, Math.floor(top) - 1);
		const width = Math.min(spot.x + spot.width, Math.ceil(right) + 1) - x;
		const height = Math.min(spot.y + spot.height, Math.ceil(bottom) + 1) - y;
		return { x, y, width, height };
	}

	/** Notes how far an outline reaches, with its edge. */
	private measure(reach: Bounds, { bounds }: Outline, style: Style): void {
		const { a, b, c, d, e, f } = this.pen.getTransform();
		const { left, top, right, bottom } = bounds();
		// Pointed corners stand out farther than the line is wide.
		const edge = style.stroke === "none" ? 0 : Number(style["stroke-width"]) * 2;
		for (const x of [left - edge, right + edge])
			for (const y of [top - edge, bottom + edge]) include(reach, a * x + c * y + e, b * x + d * y + f);
	}

	private paint(outline: Outline, style: Style, opacity: number): void {
		if (this.reach) {
			this.measure(this.reach, outline, style);
			return;
		}
		const { pen } = this;
		if (style.fill !== "none") {
			pen.globalAlpha = opacity * Number(style["fill-opacity"]);
			this.fill(outline, style);
		}
		if (style.stroke === "none") return;
		pen.globalAlpha = opacity * Number(style["stroke-opacity"]);
		pen.lineWidth = Number(style["stroke-width"]);
		pen.lineCap = style["stroke-linecap"] as CanvasLineCap;
		pen.lineJoin = style["stroke-linejoin"] as CanvasLineJoin;
		pen.miterLimit = 4;
		pen.setLineDash(style["stroke-dasharray"].split(/[ ,]+/).filter(Boolean).map(Number));
		pen.lineDashOffset = Number(style["stroke-dashoffset"]);
		const light = this.lightIn(style.stroke, outline);
		if (light?.stretched) throw new Error("a line whose light is stretched");
		pen.strokeStyle = light?.fill ?? style.stroke;
		pen.stroke(outline.path);
	}

	private fill(outline: Outline, style: Style): void {
		const { pen } = this;
		const rule = style["fill-rule"] as CanvasFillRule;
		const light = this.lightIn(style.fill, outline);
		pen.fillStyle = light?.fill ?? style.fill;
		if (!light?.stretched) {
			pen.fill(outline.path, rule);
			return;
		}
		const { left, top, right, bottom } = light.stretched;
		const [width, height] = [right - left, bottom - top];
		if (!(width > 0 && height > 0)) return;
		// The light is stretched with the pen, and the outline isn't.
		const path = new Path2D();
		path.addPath(outline.path, { a: 1 / width, d: 1 / height, e: -left / width, f: -top / height });
		pen.save();
		pen.transform(width, 0, 0, height, left, top);
		pen.fill(path, rule);
		pen.restore();
	}

	/** The light that a colour names; none for a plain colour. */
	private lightIn(color: string, { bounds }: Outline) {
		const name = URL.exec(color)?.[1];
		if (name) return lightOf(this.pen, this.tree, name, bounds);
		if (!COLOR.test(color)) throw new Error(`unknown: ${color}`);
		return undefined;
	}
}

/** A pen whose strokes are drawn by the processor, as sharp as the browser's own. */
export function penOn(canvas: OffscreenCanvas): Pen {
	const pen = canvas.getContext("2d", { willReadFrequently: true });
	if (!pen) throw new Error("no pen");
	return pen;
}

/** Gives a canvas's memory back, which would otherwise wait until somebody tidies up. */
export function empty(canvas: OffscreenCanvas): void {
	canvas.width = canvas.height = 0;
}

function styleOf(outer: Style, is: Attributes): Style {
	let style: Record<string, string> | undefined;
	for (const name in is) {
		if (name in PLAIN) {
			style ??= { ...outer };
			style[name] = is[name] as string;
		} else if (!KNOWN.has(name)) throw new Error(`unknown: ${name}`);
	}
	return (style as Style | undefined) ?? outer;
}
