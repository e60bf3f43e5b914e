import type { Node, Point } from "../../../engine";

/** Brings places from one node's space to another's. */
export class PointConvert {
	/** A world point in the node's space: a child that is put there shows at the point. */
	static worldConvertLocalPointAR(node: Node, worldPoint: Point): Point {
		return node.toLocal(worldPoint);
	}

	/** The node's place in another node's space: a child of the other one that is put there lies over the node. */
	static convetOtherNodeSpaceAR(node: Node, other: Node): Point {
		return other.toLocal(node.toWorld());
	}

	/** The node's place in the world. */
	static localConvertWorldPointAR(node: Node): Point {
		return node.toWorld();
	}
}
