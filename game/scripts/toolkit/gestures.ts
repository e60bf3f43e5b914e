import { distance, type Node, type Point, type Running, type Tween, tween } from "../../../engine";
import type { Direction } from "../utils/Tools";
import { SWING, TweenUtil } from "../utils/TweenUtil";

/** How far a node turns to either side, and how far it goes its way meanwhile. */
const [TURN, STEP] = [10, 24];

/** How many times a head is shaken. */
const SHAKES = 1;

/** What is wider than that goes to both sides instead of turning: its ends would go too far. */
const [WIDE, ASIDE] = [340, 14];

const STEPS: Readonly<Record<Direction, Point>> = {
	up: { x: 0, y: STEP },
	down: { x: 0, y: -STEP },
	left: { x: -STEP, y: 0 },
	right: { x: STEP, y: 0 },
};

/** The motions of each node's gesture: two gestures at once would swing it too far. */
const gestures = new WeakMap<Node, readonly Running[]>();

/** No: the node shakes its head. Whatever refuses does it by this, unless a level only speaks or has a motion of its own. */
export function shakeHead(node: Node | null | undefined): void {
	if (!isStill(node)) return;
	makes(node, node.width > WIDE ? tween().repeat(SHAKES, sway()) : TweenUtil.shakeAction(SHAKES, TURN));
}

function sway() {
	const third = SWING / 3;
	return tween()
		.by(third / 2, { x: -ASIDE })
		.by(third, { x: 2 * ASIDE })
		.by(third, { x: -2 * ASIDE })
		.by(third / 2, { x: ASIDE });
}

/** I'm loose: the node rocks, and goes a little the way that it can go. */
export function showLoose(node: Node | null | undefined, way?: Direction): void {
	if (!isStill(node)) return;
	makes(node, TweenUtil.shakeAction(1, TURN), ...(way ? [stepAside(STEPS[way])] : []));
}

/** Use me: the node rocks, and leans towards its target, a place in world space. */
export function beckon(node: Node | null | undefined, target?: Point): void {
	if (!isStill(node)) return;
	const to = target ? (node.parent?.toLocal(target) ?? target) : node.position;
	const share = STEP / Math.max(STEP, distance(node.position, to));
	const lean = stepAside({ x: (to.x - node.x) * share, y: (to.y - node.y) * share });
	makes(node, TweenUtil.shakeAction(1, TURN), lean);
}

/**
 * A refused item is back in its place; out of a bar it has flown there (`ItemTray`). Every way to drag ends here, and what
 * refused items do beside that is added here: `makes(item, TweenUtil.jump(2))` lets them hop twice. Out of a bar, the item is the
 * picture in its slot.
 */
export function returnRefused(item: Node, home: Point = item.position): void {
	item.position = home;
}

/** Ends a gesture at once, and the node is where it was before. Whoever takes hold of it does this first. */
export function endGesture(node: Node): void {
	for (const motion of gestures.get(node) ?? []) motion.finish();
}

function isStill(node: Node | null | undefined): node is Node {
	return !!node && !gestures.get(node)?.some(({ running }) => running);
}

function makes(node: Node, ...motions: readonly Tween<Node>[]): void {
	endGesture(node);
	gestures.set(
		node,
		motions.map((motion) => motion.on(node).start()),
	);
}

function stepAside({ x, y }: Point): Tween<Node> {
	const half = SWING / 2;
	return tween().by(half, { x, y }, "quadOut").by(half, { x: -x, y: -y }, "quadIn");
}
