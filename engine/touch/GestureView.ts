import { Component } from "../core/component";
import type { Point } from "../core/geometry";

/**
 * Takes over the gestures that begin on its node or beneath it, at their first movement: whoever had the touch
 * hears that it is cancelled, and goes on hearing its moves. Switched off in mid-gesture, it gives the touch back.
 */
export abstract class GestureView extends Component {
	/** Whether it takes gestures at the moment. */
	get takesGestures(): boolean {
		return this.life.on;
	}

	/** A finger has come down. */
	touched(): void {}
	/** The gesture is the view's from here on. */
	abstract grabbed(start: Point): void;
	/** The finger has moved by so much. */
	abstract dragged(delta: Point): void;
	/** The finger has gone; without a place the touch was given back or broken off. */
	abstract released(end: Point | null): void;

	override onEnable(): void {
		this.node.on("touchstart", listen, this);
	}

	override onDisable(): void {
		this.node.off("touchstart", listen, this);
	}
}

/** A node that listens gets touches, so that nothing behind the view does. */
function listen(): void {}
