import { clock, distance, type Node, type Point, tween } from "../../../engine";
import type { Direction } from "../utils/Tools";
import { TweenUtil } from "../utils/TweenUtil";

/** How far a node turns to either side, how far it goes that way, and the seconds that both take. */
const [TURN, STEP, SECONDS] = [10, 24, 0.4];

/** What is wider than that goes to both sides instead of turning: its ends would go too far. */
const [WIDE, ASIDE] = [340, 14];

const STEPS: Readonly<Record<Direction, Point>> = {
	up: { x: 0, y: STEP },
	down: { x: 0, y: -STEP },
	left: { x: -STEP, y: 0 },
	right: { x: STEP, y: 0 },
};

/** When each node ends its gesture: two at once would leave it crooked. */
const ends = new WeakMap<Node, number>();

/** No: the node shakes its head. Everything that refuses does it by this. */
export function shakeHead(node: Node | null | undefined, done: () => void = () => {}): void {
	if (!begins(node)) {
		done();
		return;
	}
	if (node.width <= WIDE) {
		TweenUtil.shakeAction(1, TURN).call(done).on(node).start();
		return;
	}
	const quarter = SECONDS / 4;
	tween(node)
		.by(quarter / 2, { x: -ASIDE })
		.by(quarter, { x: 2 * ASIDE })
		.by(quarter, { x: -2 * ASIDE })
		.by(quarter, { x: ASIDE })
		.call(done)
		.start();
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

function begins(node: Node | null | undefined): node is Node {
	if (!node || clock.now < (ends.get(node) ?? 0)) return false;
	ends.set(node, clock.now + SECONDS * 1000);
	return true;
}

function stepAside(node: Node, { x, y }: Point): void {
	const half = SECONDS / 2;
	tween(node).by(half, { x, y }, "quadOut").by(half, { x: -x, y: -y }, "quadIn").start();
}
