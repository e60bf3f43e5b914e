import {
	distance,
	holds,
	inkOf,
	isShownAt,
	meets,
	type Node,
	type Point,
	type PosedSlot,
	type Rect,
	Skeleton,
	Sprite,
	topmost,
} from "../../../engine";

/** What a figure shows that is no part of its body. */
export const AROUND: readonly string[] = ["shadow", "puff", "mark"];

/** Whether something of a thing is seen at a point: of its figure, of its picture, or of what it holds. */
export function isSeenAt(node: Node, point: Point): boolean {
	if (!node.inPlay || !node.opacity) return false;
	const at = node.toLocal(point);
	if (
		node
			.get(Skeleton)
			?.posed()
			.some((part) => isPartAt(part, at))
	)
		return true;
	return isPicturedAt(node, at) || node.children.some((child) => isSeenAt(child, point));
}

/** Whether a thing shows something, itself or by what it holds; an empty place stands for what is seen there. */
export const showsAnything = (node: Node): boolean =>
	!!node.get(Skeleton) || !!node.get(Sprite)?.picture || node.children.some(showsAnything);

/** Whether a part of a figure's body, or what it wears and holds, is seen at a place of it. */
export const isPartAt = (part: PosedSlot, at: Point): boolean =>
	!AROUND.includes(part.name) && isShownAt(part, at);

/** Whether a node's own picture shows something at a place, counted from its anchor. */
export function isPicturedAt(node: Node, { x, y }: Point): boolean {
	const picture = node.get(Sprite)?.picture;
	if (!picture || !node.width || !node.height) return false;
	const [across, up] = [x / node.width + node.anchorX - 0.5, y / node.height + node.anchorY - 0.5];
	if (Math.max(Math.abs(across), Math.abs(up)) > 0.5) return false;
	return holds(inkOf(picture), { x: across * picture.width, y: up * picture.height });
}

const ALL_ROUND = [0, 1, 2, 3, 4, 5, 6, 7].map((eighth) => (eighth * Math.PI) / 4);

/** The places so far from one, on all sides. */
export const allRound = ({ x, y }: Point, far: number): Point[] =>
	ALL_ROUND.map((way) => ({ x: x + far * Math.cos(way), y: y + far * Math.sin(way) }));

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

/** An item that was moved no farther than this, or dropped so near to its tray, has only been put back. */
export const BACK = 70;

/** Whether a node is a tray that is shown. */
export const isTray = ({ inPlay, name }: Node): boolean =>
	inPlay && (name === "tray" || name.startsWith("propScrollView"));

/** Whether a tray of a level lies there, or beside, or so little below: who drops something on its wood puts it back. */
export function hasTrayAt(level: Node, at: Point, above = 0): boolean {
	return level.descendants().some((one) => {
		if (!isTray(one)) return false;
		const { y, height } = one.ownWorldBox();
		return at.y > y && at.y < y + height + above;
	});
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

/** What can be touched itself and lies over a thing at a point, if it comes before that which is touched for the thing. */
export function coverAt(thing: Node, point: Point, touched: Node): Node | null {
	for (let one: Node | null = thing; one?.parent; one = one.parent)
		for (const other of one.parent.children.slice(one.siblingIndex + 1)) {
			if (other.holdsNode(touched)) return null;
			const cover = other.active && topmost(other, point);
			if (cover) return cover;
		}
	return null;
}
