import {
	isBent,
	isInkAt,
	isShownAt,
	type Node,
	type Point,
	type PosedSlot,
	placeOnPicture,
	Skeleton,
	Sprite,
} from "../../../engine";
import { AROUND } from "./reach";

/** Whether something of a thing is drawn at a point: not in the hole of a ring, nor in the empty corners of its picture. */
export function isDrawnAt(node: Node, point: Point): boolean {
	if (!node.inPlay || !node.opacity) return false;
	const at = node.toLocal(point);
	const parts = node.get(Skeleton)?.posed() ?? [];
	if (parts.some((part) => isPartDrawnAt(part, at)) || isPictureDrawnAt(node, at)) return true;
	return node.children.some((one) => isDrawnAt(one, point));
}

/** The same for a part of a figure, at a place of that. */
export function isPartDrawnAt(part: PosedSlot, at: Point): boolean {
	if (AROUND.includes(part.name)) return false;
	if (isBent(part)) {
		const place = isShownAt(part, at) && placeOnPicture(part, at);
		return !!place && isInkAt(part.picture, place);
	}
	const { a, b, c, d, picture } = part;
	const [right, up, size] = [at.x - part.x, at.y - part.y, a * d - b * c];
	return isInkAt(picture, { x: (d * right - c * up) / size, y: (a * up - b * right) / size });
}

/** The same for a node's own picture. */
export function isPictureDrawnAt(node: Node, { x, y }: Point): boolean {
	const picture = node.get(Sprite)?.picture;
	if (!picture || !node.width || !node.height) return false;
	const [across, up] = [x / node.width + node.anchorX - 0.5, y / node.height + node.anchorY - 0.5];
	return isInkAt(picture, { x: across * picture.width, y: up * picture.height });
}
