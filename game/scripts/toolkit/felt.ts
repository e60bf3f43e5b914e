import { type Node, type Point, Skeleton } from "../../../engine";
import { isDrawnAt, isPictureDrawnAt } from "./drawnAt";
import { isShadow } from "./GroundShadows";
import { isGlow } from "./glow";
import { isOpenAt } from "./openAt";
import { allRound, isBefore, isSeenAt, showsAnything } from "./reach";
import { isControl, seenAt } from "./stir";
import { TriggerManager } from "./TriggerManager";
import { isAlive } from "./whatMatters";

/** A finger still means what is seen so far beside it. */
const BESIDE = 30;
/** What is fainter than that hides nothing. */
const FAINT = 128;

/**
 * A finger feels a thing in its rectangle, and wherever it is seen beyond that: a figure leans, and a tree grows. The rectangle of a
 * figure has empty corners, and so has a picture: what is seen there is meant. What stands before a thing keeps the touch.
 */
export function feelsWhereSeen(node: Node): void {
	const isThere = (point: Point, isInside: boolean) =>
		(isInside && !node.get(Skeleton)) ||
		isSeenAt(node, point) ||
		(isInside && allRound(point, BESIDE).some((beside) => isSeenAt(node, beside)));
	node.shape ??= (point, isInside) =>
		isThere(point, isInside) &&
		!isHiddenAt(node, point) &&
		(isDrawnAt(node, point) || !isOthersAt(node, point) || isGapAt(node, point));
}

/** How far from the middle of a gap what surrounds it is looked for. */
const GAP = [8, 16, 24];

/**
 * Whether something of a thing is drawn on two opposite sides of a place: between the wires of a basket one presses the basket. But
 * between an arm and its body one sees who is behind.
 */
const isGapAt = (node: Node, { x, y }: Point): boolean =>
	!node.get(Skeleton) &&
	[
		{ x: 1, y: 0 },
		{ x: 0, y: 1 },
	].some((way) =>
		[-1, 1].every((side) =>
			GAP.some((far) => isDrawnAt(node, { x: x + side * far * way.x, y: y + side * far * way.y })),
		),
	);

const TOUCHES = ["touchstart", "touchmove", "touchend"] as const;

/**
 * Whether something else that waits for the finger is drawn at a place where this thing only has an empty corner; whoever has it on
 * him is nobody else.
 */
export function isOthersAt(node: Node, point: Point, owner?: Node): boolean {
	const map = TriggerManager.Instance?.map;
	if (!map?.holdsNode(node) || !showsAnything(node)) return false;
	const isIn = (holder: Node): boolean =>
		holder.children.some((one) => {
			if (!one.active || one === node) return false;
			const waits = one !== owner && one.listensTo(TOUCHES) && !one.holdsNode(node);
			return (waits && isDrawnAt(one, point) && one.holdsPoint(point)) || isIn(one);
		});
	return isIn(map);
}

/**
 * The same for what costs the player the level: only what is drawn of it is felt, and nothing beside it. Whoever presses what lies
 * before it, be it something that he has found there, doesn't mean it.
 */
export function feelsWhereDrawn(node: Node): void {
	node.shape ??= (point) => {
		const map = TriggerManager.Instance?.map;
		return (map ? isOpenAt(map, node, point) : isDrawnAt(node, point)) && !isHiddenAt(node, point);
	};
}

/** What one sees at a place where it lies over a thing. */
export function lidOf(node: Node, point: Point): Node | null {
	const map = TriggerManager.Instance?.map;
	const seen = map && seenAt(map, point);
	if (!seen || seen.holdsNode(node) || node.holdsNode(seen)) return null;
	return isBefore(seen, node) && isDrawnAt(seen, point) ? seen : null;
}

/** Whether somebody, a tray or a panel stands before a thing at a place. */
export function isHiddenAt(node: Node, point: Point): boolean {
	const map = TriggerManager.Instance?.map;
	// An empty place stands for whoever is seen there, and over the scene there are only signs, as that of a tap.
	let isEmpty = !showsAnything(node);
	for (let one: Node | null = node; one?.parent; one = one.parent) {
		isEmpty ||= one === map;
		if (one.parent.children.slice(one.siblingIndex + 1).some((other) => hides(other, point, isEmpty)))
			return true;
	}
	return false;
}

function hides(node: Node, point: Point, onlyControls: boolean): boolean {
	if (!node.active || node.opacity < FAINT || isShadow(node) || isGlow(node)) return false;
	if (isControl(node) && isPictureDrawnAt(node, node.toLocal(point))) return true;
	if (isAlive(node)) return !onlyControls && isDrawnAt(node, point);
	return node.children.some((child) => hides(child, point, onlyControls));
}
