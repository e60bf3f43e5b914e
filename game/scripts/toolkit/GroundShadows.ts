import { Component, distance, type Node, type Point } from "../../../engine";

/** Whoever has moved so far has been lifted, or stands elsewhere. */
const MOVED = 3;

/** Shows each of its children, a shadow, as long as the thing that throws it stands where it stood at first. */
export class GroundShadows extends Component {
	/** Who throws them, in the order of the shadows. */
	things: Node[] = [];
	private homes: Point[] = [];

	onLoad(): void {
		this.homes = this.things.map(({ position }) => position);
		this.update();
	}

	update(): void {
		const shadows = this.node.children;
		for (const [i, thing] of this.things.entries()) {
			const stands = thing.valid && thing.inPlay && distance(thing, this.homes[i]) < MOVED;
			const opacity = stands ? thing.opacity : 0;
			if (shadows[i].opacity !== opacity) shadows[i].opacity = opacity;
		}
	}
}
