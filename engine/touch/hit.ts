import type { Point } from "../core/geometry";
import type { Node } from "../core/node";
import { Mask } from "../widgets/Mask";
import { Blocker } from "./Blocker";

const TOUCHES = ["touchstart", "touchmove", "touchend", "touchcancel"] as const;
const LEAVING = ["mouseleave"] as const;

/** The hit test: the topmost shown node that listens to touches and holds the point. */
export function topmost(root: Node, point: Point): Node | null {
	const { children } = root;
	for (let i = children.length - 1; i >= 0; i--) {
		if (!children[i].active) continue;
		const found = topmost(children[i], point);
		if (found) return found;
	}
	return root.listensTo(TOUCHES) && isTouchedAt(root, point) ? root : null;
}

/** Who hears a touch of this node: the node, then every listening ancestor, up to one that keeps its touches. */
export function receiversOf(first: Node): Node[] {
	const receivers: Node[] = [];
	for (let node: Node | null = first; node; node = node.parent) {
		if (node.listensTo(TOUCHES)) receivers.push(node);
		if (node.getAll(Blocker).some((blocker) => blocker.enabled)) break;
	}
	return receivers;
}

/** All shown nodes that want to know when the mouse leaves them, and have it now. */
export function underMouse(root: Node, point: Point, found: Node[] = []): Node[] {
	if (root.listensTo(LEAVING) && isTouchedAt(root, point)) found.push(root);
	for (const child of root.children) if (child.active) underMouse(child, point, found);
	return found;
}

/** Whether the node holds the point and no mask above it hides that place. */
export function isTouchedAt(node: Node, point: Point): boolean {
	if (!node.inPlay || !node.holdsPoint(point)) return false;
	for (let up: Node | null = node; up; up = up.parent)
		for (const mask of up.getAll(Mask)) if (mask.enabled && !mask.shows(point)) return false;
	return true;
}
