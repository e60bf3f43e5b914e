import { distance, holds, meets, type Node, type Point, type Rect } from "../../../engine";

/** What a finger has to hit: the thing's child "rect", if it has one, or the thing itself. */
const gripOf = (node: Node): Node => node.child("rect") ?? node;

/** Whether a shown thing lies at a point, turned or scaled as it is. One without a size is as large as what it holds. */
export function liesAt(node: Node, point: Point): boolean {
	const grip = gripOf(node);
	if (!grip.inPlay) return false;
	return grip.width ? grip.holdsPoint(point) : holds(grip.worldBox(), point);
}

/** Whether two shown things touch each other. */
export function touch(a: Node, b: Node): boolean {
	const [one, other] = [gripOf(a), gripOf(b)];
	return one.inPlay && other.inPlay && meets(boxOf(one), boxOf(other));
}

/** The upright box round a thing, without what it holds; one without a size is as large as that. */
const boxOf = (node: Node): Rect => (node.width ? node.ownWorldBox() : node.worldBox());

/** The middle of a thing, in world space. */
export function middleOf(node: Node): Point {
	const { x, y, width, height } = boxOf(gripOf(node));
	return { x: x + width / 2, y: y + height / 2 };
}

/** Which of some things under a finger is meant: the one whose middle is nearest to it. */
export function meantBy(point: Point, things: readonly Node[]): Node | undefined {
	const far = (one: Node) => distance(middleOf(one), point);
	return [...things].sort((a, b) => far(a) - far(b))[0];
}

/** Whether a thing is drawn over another one. */
export function isBefore(node: Node, other: Node): boolean {
	const path = (one: Node): Node[] => (one.parent ? [...path(one.parent), one] : [one]);
	const [a, b] = [path(node), path(other)];
	const fork = a.findIndex((one, i) => one !== b[i]);
	if (fork < 0 || !b[fork]) return !b[fork] && a.length > b.length;
	return a[fork].siblingIndex > b[fork].siblingIndex;
}
