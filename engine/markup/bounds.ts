/** A rectangle by its sides. */
export interface Bounds {
	left: number;
	top: number;
	right: number;
	bottom: number;
}

/** How many numbers each command takes. */
const TAKES: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** Curves are looked at in so many points: what lies between them is out by less than a thousandth. */
const POINTS = 16;

const COMMANDS = /([a-z])([^a-z]*)/gi;
const NUMBER = /[-+]?(?:\d+\.?\d*|\.\d+)/g;
/** The two flags of an arc may stand together with what follows: "a5 5 0 01.5 3" is short for "a5 5 0 0 1 .5 3". */
const ARC =
	/([\d.]+)[ ,]*([\d.]+)[ ,]*([-\d.]+)[ ,]*([01])[ ,]*([01])[ ,]*(-?(?:\d+\.?\d*|\.\d+))[ ,]*(-?(?:\d+\.?\d*|\.\d+))/g;

/** The bounds of nothing yet. */
export const nowhere = (): Bounds => ({ left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity });

/** The smallest rectangle round an outline: light that fills it is as large. */
export function boundsOf(d: string): Bounds {
	const found = nowhere();
	follow(d, (x, y) => include(found, x, y));
	return found;
}

/** Hears of the points of an outline, one after the other; with the first one of each piece it begins anew. */
type Visit = (x: number, y: number, isFirst?: boolean) => void;

/** Goes along an outline. */
export function follow(d: string, visit: Visit): void {
	let [x, y, startX, startY] = [0, 0, 0, 0];
	/** The last handle of the curve before, from which a smooth one goes on. */
	let [handleX, handleY] = [0, 0];
	let former = "";
	for (const [, command, text] of d.matchAll(COMMANDS)) {
		const kind = command.toLowerCase();
		const isNear = command === kind;
		const values =
			kind === "a"
				? [...text.matchAll(ARC)].flatMap((arc) => arc.slice(1).map(Number))
				: (text.match(NUMBER) ?? []).map(Number);
		if (kind === "z") {
			[x, y] = [startX, startY];
			visit(x, y);
		}
		for (let i = 0; i < values.length; i += TAKES[kind]) {
			const [baseX, baseY] = isNear ? [x, y] : [0, 0];
			const last = i + TAKES[kind] - 1;
			const toX = kind === "v" ? x : baseX + values[kind === "h" ? last : last - 1];
			const toY = kind === "h" ? y : baseY + values[last];
			if (kind === "a") alongArc(visit, x, y, values.slice(i, i + 5), toX, toY);
			else if ("csqt".includes(kind)) {
				const goesOn = kind === "s" ? "cs".includes(former) : kind === "t" && "qt".includes(former);
				const handles = values.slice(i, last - 1).map((value, at) => value + (at % 2 ? baseY : baseX));
				if (kind === "s" || kind === "t")
					handles.unshift(goesOn ? 2 * x - handleX : x, goesOn ? 2 * y - handleY : y);
				[handleX, handleY] = handles.slice(-2);
				alongCurve(visit, x, y, handles, toX, toY);
			}
			visit(toX, toY, kind === "m" && i === 0);
			[x, y] = [toX, toY];
			if (kind === "m" && i === 0) [startX, startY] = [x, y];
			former = kind;
		}
	}
}

/** Widens bounds to a point. */
export function include(found: Bounds, x: number, y: number): void {
	found.left = Math.min(found.left, x);
	found.right = Math.max(found.right, x);
	found.top = Math.min(found.top, y);
	found.bottom = Math.max(found.bottom, y);
}

/** A curve with one handle or two. */
function alongCurve(visit: Visit, x: number, y: number, handles: number[], toX: number, toY: number): void {
	const [ax, ay, bx, by] = handles;
	for (let i = 1; i < POINTS; i++) {
		const t = i / POINTS;
		const s = 1 - t;
		if (handles.length === 2)
			visit(s * s * x + 2 * s * t * ax + t * t * toX, s * s * y + 2 * s * t * ay + t * t * toY);
		else {
			const [first, second, third, fourth] = [s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t];
			visit(
				first * x + second * ax + third * bx + fourth * toX,
				first * y + second * ay + third * by + fourth * toY,
			);
		}
	}
}

/** A piece of an ellipse, which is given by its radii, its turn, and which of the four pieces it is. */
function alongArc(
	visit: Visit,
	x: number,
	y: number,
	[width, height, degrees, isLong, isClockwise]: readonly number[],
	toX: number,
	toY: number,
): void {
	if (!width || !height || (x === toX && y === toY)) return;
	const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
	// Seen from half way between the two ends, along the axes, where the ellipse is a circle of radius 1.
	const [halfX, halfY] = [(x - toX) / 2, (y - toY) / 2];
	let [fromX, fromY] = [(cos * halfX + sin * halfY) / width, (cos * halfY - sin * halfX) / height];
	const apart = Math.hypot(fromX, fromY);
	// One that is too small for the way between them grows.
	const grown = Math.max(1, apart);
	[fromX, fromY] = [fromX / grown, fromY / grown];
	const away = Math.sqrt(Math.max(0, (grown / apart) ** 2 - 1)) * (isLong === isClockwise ? -1 : 1);
	const [middleX, middleY] = [away * fromY, -away * fromX];
	const from = Math.atan2(fromY - middleY, fromX - middleX);
	let way = Math.atan2(-fromY - middleY, -fromX - middleX) - from;
	if (isClockwise && way < 0) way += 2 * Math.PI;
	if (!isClockwise && way > 0) way -= 2 * Math.PI;
	for (let i = 1; i < POINTS; i++) {
		const angle = from + (way * i) / POINTS;
		const along = (middleX + Math.cos(angle)) * width * grown;
		const across = (middleY + Math.sin(angle)) * height * grown;
		visit((x + toX) / 2 + cos * along - sin * across, (y + toY) / 2 + sin * along + cos * across);
	}
}
