import type { Picture } from "../assets/picture";
import type { Point } from "../core/geometry";
import { follow } from "./bounds";
import { eachShape, type Shape } from "./ink";
import { number } from "./read";

/** What lets more light through is hardly seen. */
const FAINT = 0.5;
/** The corners of a round shape. */
const CORNERS = 24;

/** A shape that is drawn: its outline in several pieces, whether it is filled, and half the width of its line. */
interface Solid {
	readonly pieces: readonly (readonly Point[])[];
	readonly isFilled: boolean;
	/** What an outline surrounds twice is a hole. */
	readonly hasHoles: boolean;
	readonly edge: number;
}

const known = new WeakMap<Picture, readonly Solid[]>();

/** Whether a picture shows something at a place, counted from its middle, y upwards: not in the hole of a ring, nor in its corners. */
export function isInkAt(picture: Picture, { x, y }: Point): boolean {
	if (Math.abs(x) > picture.width / 2 || Math.abs(y) > picture.height / 2) return false;
	let solids = known.get(picture);
	if (!solids) {
		const found: Solid[] = [];
		eachShape(picture, (shape) => {
			if (shape.opacity >= FAINT) found.push(solidOf(shape));
		});
		solids = found;
		known.set(picture, solids);
	}
	const at = { x: x + picture.width / 2, y: picture.height / 2 - y };
	return !solids.length || solids.some((one) => covers(one, at));
}

function solidOf({ name, is, place: [a, b, c, d, e, f] }: Shape): Solid {
	const pieces: Point[][] = [];
	follow(name === "path" ? (is["d"] ?? "") : "", (x, y, isFirst) => {
		if (isFirst || !pieces.length) pieces.push([]);
		pieces.at(-1)?.push({ x, y });
	});
	if (name !== "path") pieces.push(name === "rect" ? cornersOf(is) : roundOf(is));
	return {
		pieces: pieces.map((one) => one.map(({ x, y }) => ({ x: a * x + c * y + e, y: b * x + d * y + f }))),
		isFilled: is["fill"] !== "none",
		hasHoles: is["fill-rule"] === "evenodd",
		edge:
			is["stroke"] === "none" ? 0 : (number(is, "stroke-width", 1) / 2) * Math.sqrt(Math.abs(a * d - b * c)),
	};
}

function cornersOf(is: Shape["is"]): Point[] {
	const [left, top] = [number(is, "x"), number(is, "y")];
	const [right, bottom] = [left + number(is, "width"), top + number(is, "height")];
	return [
		{ x: left, y: top },
		{ x: right, y: top },
		{ x: right, y: bottom },
		{ x: left, y: bottom },
		{ x: left, y: top },
	];
}

function roundOf(is: Shape["is"]): Point[] {
	const r = number(is, "r");
	return Array.from({ length: CORNERS + 1 }, (_, i) => ({
		x: number(is, "cx") + number(is, "rx", r) * Math.cos((2 * Math.PI * i) / CORNERS),
		y: number(is, "cy") + number(is, "ry", r) * Math.sin((2 * Math.PI * i) / CORNERS),
	}));
}

function covers({ pieces, isFilled, hasHoles, edge }: Solid, at: Point): boolean {
	if (isFilled) {
		const rounds = pieces.reduce((all, piece) => all + roundsOf(piece, at), 0);
		if (hasHoles ? rounds % 2 : rounds) return true;
	}
	return (
		edge > 0 && pieces.some((piece) => piece.some((to, i) => i > 0 && isNear(piece[i - 1], to, at, edge)))
	);
}

/** How often an outline goes round a point; backwards counts against it. */
function roundsOf(piece: readonly Point[], { x, y }: Point): number {
	let rounds = 0;
	let from = piece.at(-1);
	for (const to of piece) {
		if (from && from.y <= y !== to.y <= y) {
			const side = (to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x);
			if (from.y <= y ? side > 0 : side < 0) rounds += from.y <= y ? 1 : -1;
		}
		from = to;
	}
	return rounds;
}

/** Whether a line passes a point no farther away than that. */
function isNear(from: Point, to: Point, { x, y }: Point, far: number): boolean {
	const [across, down] = [to.x - from.x, to.y - from.y];
	const length = across * across + down * down;
	const along = length ? Math.max(0, Math.min(1, ((x - from.x) * across + (y - from.y) * down) / length)) : 0;
	return Math.hypot(from.x + along * across - x, from.y + along * down - y) <= far;
}
