import type { Point } from "../core/geometry";
import type { Node } from "../core/node";

/** A finger on the screen. */
export interface Finger {
	readonly id: number;
	readonly location: Point;
}

/** What the listeners of a node hear of a touch. */
export class TouchEvent {
	/** The node whose listener is being called, whichever node was touched. */
	readonly target: Node;
	readonly currentTarget: Node;

	constructor(
		node: Node,
		/** Where the finger is, in world space. */
		readonly location: Point,
		/** The way since the last event of this touch. */
		readonly delta: Point,
		/** All fingers on the screen. */
		readonly touches: readonly Finger[],
	) {
		this.target = node;
		this.currentTarget = node;
	}
}
