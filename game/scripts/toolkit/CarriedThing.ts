import { Component, type Node, type Point, Skeleton } from "../../../engine";
import { Drag } from "./drags";

/** Keeps a thing that somebody has where it lies on him, wherever he goes; not while the finger holds it. */
export class CarriedThing extends Component {
	/** Who has it. */
	owner: Node | null = null;
	/** The slot of his figure that shows it, if it has one: it goes along with his hand. */
	slot = "";
	/** Where it lies on him otherwise, in his own space. */
	place: Point = { x: 0, y: 0 };

	update(): void {
		const { node, owner } = this;
		if (!owner?.valid || !node.parent || node.get(Drag)?.isHeld) return;
		const shown = this.slot ? owner.get(Skeleton)?.posed() : [];
		const place = shown?.find(({ name }) => name === this.slot) ?? this.place;
		node.position = node.parent.toLocal(owner.toWorld(place));
	}
}
