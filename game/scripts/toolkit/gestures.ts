import { clock, distance, type Node, type Point, tween } from "../../../engine";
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

/** When each node ends its gesture: two at once would swing it too far. */
const ends = new WeakMap<Node, number>();

/** No: the node shakes its head. Whatever refuses does it by this, unless a level only speaks or has a motion of its own. */
export function shakeHead(node: Node | null | undefined): void {
	if (!begins(node, SHAKES)) return;
	const shake = node.width > WIDE ? tween().repeat(SHAKES, sway()) : TweenUtil.shakeAction(SHAKES, TURN);
	shake.on(node).start();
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
	if (!begins(node)) return;
	TweenUtil.shakeAction(1, TURN).on(node).start();
	if (way) stepAside(node, STEPS[way]);
}

/** Use me: the node rocks, and leans towards its target, a place in world space. */
export function beckon(node: Node | null | undefined, target?: Point): void {
	if (!begins(node)) return;
	TweenUtil.shakeAction(1, TURN).on(node).start();
	if (!target) return;
	const to = node.parent?.toLocal(target) ?? target;
	const share = STEP / Math.max(STEP, distance(node.position, to));
	stepAside(node, { x: (to.x - node.x) * share, y: (to.y - node.y) * share });
}

function begins(node: Node | null | undefined, swings = 1): node is Node {
	if (!node || clock.now < (ends.get(node) ?? 0)) return false;
	ends.set(node, clock.now + swings * SWING * 1000);
	return true;
}

function stepAside(node: Node, { x, y }: Point): void {
	const half = SWING / 2;
	tween(node).by(half, { x, y }, "quadOut").by(half, { x: -x, y: -y }, "quadIn").start();
}
