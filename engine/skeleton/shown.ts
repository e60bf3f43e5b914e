import { type Point, pointBetween, type Rect } from "../core/geometry";
import { inkOf } from "../markup/ink";
import { type Bend, edgesOf, isBent } from "./bend";
import type { PosedSlot } from "./Skeleton";

/** Four corners, one after the other. */
type Piece = readonly [Point, Point, Point, Point];

/** Where a part of a picture lies on its figure: in one piece, or in several ones if the picture is bent. */
function piecesOf(slot: PosedSlot, { x, y, width, height }: Rect): readonly Piece[] {
	const [left, right, low, high] = [x, x + width, y, y + height];
	if (!isBent(slot)) {
		const { a, b, c, d } = slot;
		const at = (u: number, v: number) => ({ x: a * u + c * v + slot.x, y: b * u + d * v + slot.y });
		return [[at(left, low), at(right, low), at(right, high), at(left, high)]];
	}
	const { picture } = slot;
	const [top, bottom] = [0.5 - high / picture.height, 0.5 - low / picture.height];
	const edges = edgesOf(slot).map(([start, end, down]) => {
		const at = (u: number) => pointBetween(start, end, 0.5 + u / picture.width);
		return { down, start: at(left), end: at(right) };
	});
	return edges.slice(1).flatMap((next, i): Piece[] => {
		const last = edges[i];
		const [from, to] = [Math.max(last.down, top), Math.min(next.down, bottom)];
		if (to <= from) return [];
		const [above, below] = [from, to].map((down) => (down - last.down) / (next.down - last.down));
		return [
			[
				pointBetween(last.start, next.start, above),
				pointBetween(last.end, next.end, above),
				pointBetween(last.end, next.end, below),
				pointBetween(last.start, next.start, below),
			],
		];
	});
}

/** Whether a place lies within these corners, whichever way round they are. */
function isWithin(corners: readonly Point[], { x, y }: Point): boolean {
	const sides = corners.map((from, i) => {
		const to = corners[(i + 1) % corners.length];
		return (to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x);
	});
	return sides.every((side) => side >= 0) || sides.every((side) => side <= 0);
}

/** The same for a piece, by its halves: where a knee bends, the upper and the lower edge of a piece may cross. */
const isOnPiece = ([one, two, three, four]: Piece, at: Point): boolean =>
	isWithin([one, two, three], at) || isWithin([one, three, four], at);

/**
 * Whether a place lies outside the bounding box of a picture of a pose. A touch asks every part of every figure, and nearly all are
 * far away.
 */
function isFarFrom(slot: PosedSlot, at: Point, near: number): boolean {
	const { a, b, c, d, x, y, picture } = slot;
	if (!isBent(slot))
		return (
			Math.abs(at.x - x) > (Math.abs(a) * picture.width + Math.abs(c) * picture.height) / 2 + 2 * near ||
			Math.abs(at.y - y) > (Math.abs(b) * picture.width + Math.abs(d) * picture.height) / 2 + 2 * near
		);
	// What is bent may reach farther where it is widened.
	if (near) return false;
	let [isLeft, isRight, isBelow, isAbove] = [true, true, true, true];
	for (const [one, other] of edgesOf(slot)) {
		isLeft &&= at.x < one.x && at.x < other.x;
		isRight &&= at.x > one.x && at.x > other.x;
		isBelow &&= at.y < one.y && at.y < other.y;
		isAbove &&= at.y > one.y && at.y > other.y;
	}
	return isLeft || isRight || isBelow || isAbove;
}

/** Whether a picture of a pose is seen at a place of its figure, or so near to it: the hit test of figures. */
export function isShownAt(slot: PosedSlot, at: Point, near = 0): boolean {
	if (isFarFrom(slot, at, near)) return false;
	const { width, height } = slot.picture;
	const [across, up] = [near / Math.hypot(slot.a, slot.b), near / Math.hypot(slot.c, slot.d)];
	const isOn = ({ x, y, width, height }: Rect) => {
		const around = { x: x - across, y: y - up, width: width + 2 * across, height: height + 2 * up };
		return piecesOf(slot, around).some((piece) => isOnPiece(piece, at));
	};
	// Looking at what it shows takes longer, once.
	return isOn({ x: -width / 2, y: -height / 2, width, height }) && isOn(inkOf(slot.picture));
}

/** The middle of what a picture of a pose shows, on its figure. */
export function middleShown(slot: PosedSlot): Point {
	const pieces = piecesOf(slot, inkOf(slot.picture));
	const [from, , to] = pieces[Math.floor(pieces.length / 2)] ?? [slot, slot, slot];
	return pointBetween(from, to, 0.5);
}

/** How far a place lies to one side of a line. */
function aside(from: Point, to: Point, { x, y }: Point): number {
	const [across, up] = [to.x - from.x, to.y - from.y];
	return (across * (y - from.y) - up * (x - from.x)) / (Math.hypot(across, up) || 1);
}

/** Which place of a bent picture, from its middle, is seen at a place of the figure; none where it doesn't reach. */
export function placeOnPicture(slot: PosedSlot & { readonly bend: Bend }, at: Point): Point | undefined {
	const { width, height } = slot.picture;
	const edges = edgesOf(slot);
	for (const [i, [left, right, to]] of edges.slice(1).entries()) {
		const [upperLeft, upperRight, from] = edges[i];
		const [above, below] = [aside(upperLeft, upperRight, at), aside(left, right, at)];
		if (above * below > 0) continue;
		const share = above / (above - below || 1);
		const [start, end] = [pointBetween(upperLeft, left, share), pointBetween(upperRight, right, share)];
		const [x, y] = [end.x - start.x, end.y - start.y];
		const across = ((at.x - start.x) * x + (at.y - start.y) * y) / (x * x + y * y || 1);
		if (across >= 0 && across <= 1)
			return { x: (across - 0.5) * width, y: (0.5 - from - share * (to - from)) * height };
	}
	return undefined;
}
