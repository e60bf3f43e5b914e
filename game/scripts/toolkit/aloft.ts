import { distance, type Node, TOP_Z } from "../../../engine";

/**
 * Brings what is held over the whole map, where no scenery hides it; what lies elsewhere, as in a tray, over its siblings. The call
 * that it gives puts it back among those, where it was seen last.
 */
export function bringAloft(node: Node, map: Node | null | undefined): () => void {
	const { parent, siblingIndex, zIndex, scaleX, scaleY, angle } = node;
	if (!parent || !map?.holdsNode(node)) {
		node.siblingIndex = Number.POSITIVE_INFINITY;
		return () => {
			node.siblingIndex = siblingIndex;
		};
	}
	const from = node.toWorld();
	const [origin, right, top] = [from, node.toWorld({ x: 1, y: 0 }), node.toWorld({ x: 0, y: 1 })].map((at) =>
		map.toLocal(at),
	);
	const isMirrored = (right.x - origin.x) * (top.y - origin.y) < (right.y - origin.y) * (top.x - origin.x);
	map.addChild(node, TOP_Z);
	node.position = origin;
	node.scaleX = distance(origin, right);
	node.scaleY = distance(origin, top) * (isMirrored ? -1 : 1);
	node.angle = (Math.atan2(right.y - origin.y, right.x - origin.x) * 180) / Math.PI;
	return () => {
		if (node.parent !== map || !parent.valid) return;
		const there = node.toWorld();
		parent.addChild(node, zIndex);
		node.siblingIndex = siblingIndex;
		node.position = parent.toLocal(there);
		Object.assign(node, { scaleX, scaleY, angle });
	};
}
