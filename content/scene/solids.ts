import { type NodeSpec, type Picture, Sprite } from "../../engine";
import { drawing } from "../kit/shapes";
import { drawSide, EYES, isSolid, sidesOf } from "../kit/solid";
import { Thing, thing } from "./thing";

/** Where the wall of a place meets its floor. */
const WALL = -130;

/** Shows the top and the side of each box-shaped thing, as they are seen from the middle of the scene. */
export function withSides(things: readonly NodeSpec[]): void {
	for (const one of things) {
		if (!(one instanceof Thing) || one.angle) continue;
		const { x = 0, y = 0, width = 0, height = 0, anchorX = 0.5, anchorY = 0.5, scaleX = 1, scaleY = 1 } = one;
		const sprite = one.components.find(({ type }) => type === Sprite);
		const picture = sprite?.settings.picture as Picture | undefined;
		if (!picture && !x && !y && !width) withSides(one.children);
		if (!isSolid(picture) || !width || scaleX < 0) continue;
		const [across, down] = [width / picture.width, height / picture.height];
		const left = x / (across * scaleX) - anchorX * picture.width;
		const below = (WALL + EYES - y) / (down * scaleY) - (1 - anchorY) * picture.height;
		const sides = sidesOf(picture, left, below).map((one) => {
			const [from, top, to, bottom] = one.box;
			const side = drawing(`side ${one.steps}`, to - from, bottom - top, () => drawSide(one, -from, -top));
			return thing("", side)
				.at(
					((from + to) / 2 - anchorX * picture.width) * across,
					((1 - anchorY) * picture.height - (top + bottom) / 2) * down,
				)
				.scaled(across, down);
		});
		one.children.unshift(...sides);
	}
}
