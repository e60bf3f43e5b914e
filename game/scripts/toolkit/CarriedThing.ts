import { Component, type Node, type Point, Skeleton } from "../../../engine";
import { Drag } from "./drags";

/** Keeps a thing that somebody has where it lies on him, wherever he goes; not while the finger holds it. */
export class CarriedThing extends Component {
	/** Who has it. */
	owner: Node | null = null;
	/** The slot of his figure that shows it, or on which it lies: it goes along with his hand, or his head. */
	slot = "";
	/** Where it lies on that picture; without a slot, on himself. */
	place: Point = { x: 0, y: 0 };
	/** How it is turned while he stands straight, if it turns with the slot. */
	turn: number | null = null;

	update(): void {
		const { node, owner, place, turn } = this;
		if (!owner?.valid || !node.parent || node.get(Drag)?.isHeld) return;
		const shown = this.slot ? owner.get(Skeleton)?.posed() : [];
		const slot = shown?.find(({ name }) => name === this.slot);
		if (!slot) {
			node.position = node.parent.toLocal(owner.toWorld(place));
			return;
		}
		const { a, b, c, d, x, y } = slot;
		const at = { x: a * place.x + c * place.y + x, y: b * place.x + d * place.y + y };
		node.position = node.parent.toLocal(owner.toWorld(at));
		if (turn !== null) node.angle = turn + (Math.atan2(b, a) * 180 * Math.sign(owner.scaleX)) / Math.PI;
	}
}
