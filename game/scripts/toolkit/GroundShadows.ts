import { Component, distance, type Node, type Point, Skeleton } from "../../../engine";

/** A figure that has moved so far has been lifted, or stands elsewhere. */
const MOVED = 3;

/** What moves by itself has a shadow only while it rests. */
const rests = (thing: Node) => (thing.get(Skeleton)?.animation ?? "idle").startsWith("idle");

const ORIGIN: Point = { x: 0, y: 0 };

/** Shows each of its children, a shadow, as long as the thing that throws it stands where it stood at first. */
export class GroundShadows extends Component {
	/** The figures that throw them, in the order of the shadows. */
	things: Node[] = [];
	private homes: Point[] = [];

	override onLoad(): void {
		this.homes = this.things.map(({ position }) => position);
		this.updateLate();
	}

	override updateLate(): void {
		const shadows = this.node.children;
		for (const [i, thing] of this.things.entries()) {
			const stands =
				thing.valid &&
				thing.inPlay &&
				distance(thing, this.homes[i]) < MOVED &&
				!this.isCarried(thing) &&
				rests(thing);
			const opacity = stands ? thing.opacity : 0;
			if (shadows[i].opacity !== opacity) shadows[i].opacity = opacity;
		}
	}

	/** Its group has moved, and has taken it along. */
	private isCarried({ parent }: Node): boolean {
		return !!parent && parent !== this.node.parent && distance(parent, ORIGIN) >= MOVED;
	}
}

/** Whether a node is such a shadow, which may be hidden. */
export const isShadow = ({ parent }: Node): boolean => !!parent?.get(GroundShadows);
