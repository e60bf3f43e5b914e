import { distance, Label, type Node, type Point, type PosedSlot, Skeleton, Sprite } from "../../engine";
import { isPartAt, middleOf } from "../../game/scripts/toolkit/reach";
import { isBackdrop, seenAt } from "../../game/scripts/toolkit/stir";

/** What is seen where a place lies that shows nothing itself: a thing, or a part of somebody. */
interface Mark {
	readonly thing: Node;
	readonly part: string | null;
	/** Where on that. */
	readonly at: Point;
	/** Where the thing itself stood. */
	readonly stood: Point;
}

/** Nobody has gone who stands so near to where he stood. */
const STEP = 20;

const marks = new WeakMap<Node, Mark>();

const isBare = (one: Node): boolean =>
	!!one.width && !one.children.length && !(one.get(Sprite) ?? one.get(Skeleton) ?? one.get(Label));

/** Remembers what is seen at the unseen places of a scene when it opens: that is what a player touches from then on. */
export function markPlaces(scene: Node): void {
	for (const place of scene.descendants()) {
		if (!isBare(place)) continue;
		const middle = middleOf(place);
		const thing = seenAt(scene, middle, place);
		if (!thing || isBackdrop(thing)) continue;
		const at = thing.toLocal(middle);
		const part = partsOf(thing).findLast((one) => isPartAt(one, at));
		marks.set(place, {
			thing,
			part: part?.name ?? null,
			at: part ? within(part, at) : at,
			stood: thing.position,
		});
	}
}

/**
 * Where a player sees by now what an unseen place stands for; nothing if that isn't there any more. Whoever has gone elsewhere
 * has left the place behind.
 */
export function markOf(place: Node): Point | null {
	const mark = marks.get(place);
	if (!mark?.thing.inPlay || distance(mark.thing.position, mark.stood) > STEP) return null;
	const { thing, part, at } = mark;
	if (!part) return thing.toWorld(at);
	const slot = partsOf(thing).find(({ name }) => name === part);
	if (!slot) return null;
	const { a, b, c, d, x, y } = slot;
	return thing.toWorld({ x: a * at.x + c * at.y + x, y: b * at.x + d * at.y + y });
}

const partsOf = (thing: Node): readonly PosedSlot[] => thing.get(Skeleton)?.posed() ?? [];

/** A point of a figure in the measure of one of its parts. */
function within({ a, b, c, d, x, y }: PosedSlot, at: Point): Point {
	const [right, up, size] = [at.x - x, at.y - y, a * d - b * c];
	return { x: (d * right - c * up) / size, y: (a * up - b * right) / size };
}
