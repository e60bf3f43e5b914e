import { Component } from "../core/component";
import type { Point } from "../core/geometry";
import { physics } from "./physics";

/** A solid part of a body, in pixels of its node, measured from the node's origin. */
export type BodyShape =
	| { readonly circle: number; readonly x?: number; readonly y?: number }
	| {
			readonly width: number;
			readonly height: number;
			readonly x?: number;
			readonly y?: number;
			readonly angle?: number;
	  }
	/** The corners of a convex outline, at most eight. */
	| { readonly corners: readonly Point[] };

/** Two bodies that have begun to touch. */
export interface Contact {
	readonly self: Body;
	readonly other: Body;
}

/**
 * Makes a node solid. A free body falls and is pushed, and takes its node along; a fixed one stays where the
 * scene, a script or a tween puts it. The shape grows and shrinks with the node, and a hidden node is no obstacle.
 */
export class Body extends Component {
	static readonly settings = ["free", "shapes", "density", "friction", "bounce", "turns"];

	/** Whether it falls and is pushed; else it stays where it is put. */
	free = false;
	/** Its solid parts; none given: the node's rectangle. */
	shapes: readonly BodyShape[] = [];
	/** How heavy it is for its size. */
	density = 1;
	/** How much it holds on to what it slides along: 0 to 1. */
	friction = 0.2;
	/** How much of its speed it keeps when it hits something: 0 to 1. */
	bounce = 0;
	/** Whether a free body can turn. */
	turns = true;
	/** Called after the world's step for each body that has begun to touch this one. */
	onBeginContact: ((contact: Contact) => void) | null = null;

	override onEnable(): void {
		physics.bodies.add(this);
	}

	override onDisable(): void {
		physics.bodies.delete(this);
	}
}
