import { Component, type Node, type Point, Skeleton } from "../../../engine";
import { Drag } from "./drags";

/** Keeps a thing that somebody has where it lies on him, wherever he goes; not while the finger holds it. */
export class CarriedThing extends Component {
	/** Who has it, or what goes along with his hand or his head. */
	owner: Node | null = null;
	/** The slot of his figure that shows it. */
	slot = "";
	/** Where it lies on that picture; without a slot, on the owner. */
	place: Point = { x: 0, y: 0 };
	/** How it is turned while its owner stands straight, if it turns with him. */
	turn: number | null = null;

	update(): void {
		const { node, owner, place, turn } = this;
		if (!owner?.valid || !node.parent || node.get(Drag)?.isHeld) return;
		const shown = this.slot ? owner.get(Skeleton)?.posed() : [];
		const { a, b, c, d, x, y } = shown?.find(({ name }) => name === this.slot) ?? UNMOVED;
		const at = (up: number) => {
			const [u, v] = [place.x, place.y + up];
			return owner.toWorld({ x: a * u + c * v + x, y: b * u + d * v + y });
		};
		const here = at(0);
		node.position = node.parent.toLocal(here);
		if (turn === null) return;
		const above = at(1);
		node.angle = turn + (Math.atan2(here.x - above.x, above.y - here.y) * 180) / Math.PI;
	}
}

const UNMOVED = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
