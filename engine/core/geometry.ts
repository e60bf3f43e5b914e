/** A point or a distance, in design pixels, y upwards. */
export interface Point {
	x: number;
	y: number;
}

/** A rectangle by its bottom-left corner. Its edges belong to it. */
export interface Rect {
	x: number;
	y: number;
	width: number;
	height: number;
}

/** Whether the rectangle holds the point, edges included; one without width or height holds none. */
export function holds(box: Rect, point: Point): boolean {
	return (
		box.width > 0 &&
		box.height > 0 &&
		point.x >= box.x &&
		point.x <= box.x + box.width &&
		point.y >= box.y &&
		point.y <= box.y + box.height
	);
}

/** Whether two rectangles share a point, touching edges included; one without width or height meets none. */
export function meets(a: Rect, b: Rect): boolean {
	return (
		a.width > 0 &&
		a.height > 0 &&
		b.width > 0 &&
		b.height > 0 &&
		a.x <= b.x + b.width &&
		b.x <= a.x + a.width &&
		a.y <= b.y + b.height &&
		b.y <= a.y + a.height
	);
}

/** The straight-line distance between two points. */
export function distance(a: Point, b: Point): number {
	const [x, y] = [a.x - b.x, a.y - b.y];
	// `hypot` takes several times as long, for the sake of numbers that no scene has.
	return Math.sqrt(x * x + y * y);
}

/** What lies so far on the way from one number to another, 0 to 1. */
export const partWay = (from: number, to: number, share: number): number => from + (to - from) * share;

/** The point that lies so far on the way from one to another. */
export const pointBetween = (from: Point, to: Point, share: number): Point => ({
	x: partWay(from.x, to.x, share),
	y: partWay(from.y, to.y, share),
});

/** The upright rectangle round some points. */
export function boxAround(points: readonly Point[]): Rect {
	const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
	const [x, y] = [Math.min(...xs), Math.min(...ys)];
	return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
