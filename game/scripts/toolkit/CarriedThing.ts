import { Component, distance, type Node, type Point } from "../../../engine";
import { Drag } from "./drags";

/** Keeps an item at its place on its owner, wherever that goes; not while the finger holds it. */
export class CarriedThing extends Component {
	/** The figure that has it, or a node that goes along with a hand or a head. */
	owner: Node | null = null;
	/** Where it lies on that. */
	place: Point = { x: 0, y: 0 };
	/** How it is turned while its owner stands straight, if it turns with its owner. */
	turn: number | null = null;
	/** How large it is in the owner's measure, if it grows with its owner. */
	scale: number | null = null;
	/** It is a part of its owner, like his fingers: light falls on it as on him. */
	isLimb = false;

	override updateLate(): void {
		const { node, owner, place, turn, scale } = this;
		const { parent } = node;
		if (!owner?.valid || !parent || node.get(Drag)?.isHeld) return;
		const here = owner.toWorld(place);
		node.position = parent.toLocal(here);
		if (turn === null && scale === null) return;
		const above = owner.toWorld({ x: place.x, y: place.y + 1 });
		if (scale !== null) node.scale = scale * distance(parent.toLocal(here), parent.toLocal(above));
		if (turn !== null) node.angle = turn + (Math.atan2(here.x - above.x, above.y - here.y) * 180) / Math.PI;
	}
}
