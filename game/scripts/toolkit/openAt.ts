import { type Node, type Point, Skeleton, Sprite } from "../../../engine";
import { isDrawnAt } from "./drawnAt";
import { isSeenThrough } from "./stir";

/** What is fainter than that hides nothing. */
const FAINT = 128;

/** Whether a thing of a scene is drawn at a point and can be seen there: a desk hides the legs behind it. */
export function isOpenAt(scene: Node, thing: Node, point: Point, held?: Node): boolean {
	if (!isDrawnAt(thing, point)) return false;
	for (let one = thing; one !== scene && one.parent; one = one.parent) {
		const before = one.parent.children.slice(one.siblingIndex + 1);
		if (before.some((other) => covers(other, point, held))) return false;
	}
	return true;
}

/** Whether anything firm is drawn there. */
function covers(one: Node, point: Point, held?: Node): boolean {
	if (!one.active || one.opacity <= FAINT || one === held || isSeenThrough(one)) return false;
	if (one.get(Skeleton) || one.get(Sprite)?.enabled) return isDrawnAt(one, point);
	return one.children.some((child) => covers(child, point, held));
}
