import { distance, Node, type Point, type TouchEvent } from "../../../engine";

/** A touch event, or what a level hands over when it plays a move itself: the node, or a record that names it. */
export type TouchLike = TouchEvent | Node | { target?: Node; currentTarget?: Node };

/** A finger that moves less than this has tapped: fingers slip. */
export const SLIP = 20;

const PUT_BACK = 30;
/** Nobody loses by what was carried less than a hand's breadth. */
export const HAND = 100;

/** Whether what is let go at a place has only been put back: it lies near where it was taken. */
export const isPutBack = (at: Point, from: Point | null | undefined, near = PUT_BACK): boolean =>
	!!from && distance(at, from) < near;

/** Where the finger is, or nothing for a move that the level plays itself. */
export function touchLocation(event: TouchLike | null | undefined): Point | null {
	return (event as { location?: Point } | null | undefined)?.location ?? null;
}

/** What was touched: the event's node, or the node that a level handed over itself. */
export function touchedNode(event: TouchLike | null | undefined): Node | null {
	return event instanceof Node ? event : (event?.target ?? event?.currentTarget ?? null);
}
