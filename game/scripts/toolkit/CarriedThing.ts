import { Component, type Node, type Point } from "../../../engine";
import { Drag } from "./drags";

/** Keeps a thing that somebody has where it lies on him, wherever he goes; not while the finger holds it. */
export class CarriedThing extends Component {
	/** Who has it. */
	owner: Node | null = null;
	/** Where it lies on him, in his own space. */
	place: Point = { x: 0, y: 0 };

	update(): void {
		const { node, owner } = this;
		if (!owner?.valid || !node.parent || node.get(Drag)?.isHeld) return;
		node.position = node.parent.toLocal(owner.toWorld(this.place));
	}
}
