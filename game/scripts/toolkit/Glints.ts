import { Component, type Node } from "../../../engine";
import { DragOrClick } from "./drags";

/** Where the stars are, counted from the middle of what they lie on in halves of its size; and how large they are. */
const STARS = [
	{ x: -0.8, y: 0.72, scale: 1 },
	{ x: 0.86, y: 0.3, scale: 0.72 },
	{ x: -0.5, y: -0.86, scale: 0.6 },
] as const;

/** On the stars that a scene has for whatever is worth a look: while nothing else helps, they twinkle on what does. */
export class Glints extends Component {
	/** Lays them on a thing; without one they go. Where a press means something else than a drag, they would mislead. */
	lieOn(thing: Node | null): void {
		const { node } = this;
		node.active = !!thing && !thing.get(DragOrClick);
		if (!thing || !node.active || node.parent === thing) return;
		const { width, height, anchorX, anchorY, scaleX, scaleY } = thing;
		thing.addChild(node);
		node.setPosition((0.5 - anchorX) * width, (0.5 - anchorY) * height);
		for (const [i, star] of node.children.entries()) {
			const { x, y, scale } = STARS[i % STARS.length];
			star.setPosition((x * width) / 2, (y * height) / 2);
			star.scaleX = scale / (Math.abs(scaleX) || 1);
			star.scaleY = scale / (Math.abs(scaleY) || 1);
		}
	}
}
