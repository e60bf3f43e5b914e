import { distance, type Node, type Point, type PosedSlot, type Rect, Sprite } from "../../../engine";

/** The upright square of that size round a point. */
export const squareAt = ({ x, y }: Point, side: number): Rect => ({
	x: x - side / 2,
	y: y - side / 2,
	width: side,
	height: side,
});

/** The face that is drawn on a thing, in world space, as the thing shows itself now. */
export function drawnFace(node: Node, posed: readonly PosedSlot[]): Rect | null {
	const { width, height, anchorX, anchorY } = node;
	const sprite = node.get(Sprite);
	const still = { a: 1, b: 0, c: 0, d: 1, x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height };
	const shown =
		posed.find(({ picture }) => picture.face) ??
		(sprite?.enabled && sprite.picture?.face ? { ...still, picture: sprite.picture } : null);
	const face = shown?.picture.face;
	if (!face) return null;
	const at = (x: number, y: number) =>
		node.toWorld({ x: shown.x + shown.a * x + shown.c * y, y: shown.y + shown.b * x + shown.d * y });
	const middle = at(face.x + face.width / 2, face.y + face.height / 2);
	return squareAt(middle, 2 * distance(middle, at(face.x, face.y + face.height / 2)));
}
