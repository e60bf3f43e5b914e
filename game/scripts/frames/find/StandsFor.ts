import { Component, type Node, type Point } from "../../../../engine";
import { coverAt, meantBy } from "../../toolkit/reach";

/** What is touched in place of a thing that has to be found: a thing that lies over it keeps its own touches. */
export class StandsFor extends Component {
	/** The thing itself. */
	thing: Node | null = null;

	override onLoad(): void {
		this.node.shape = (point, isInside) => isInside && this.isMeant(point);
	}

	private isMeant(point: Point): boolean {
		const { node, thing } = this;
		const cover = thing && coverAt(thing, point, node);
		return !cover || meantBy(point, [node, cover]) === node;
	}
}
