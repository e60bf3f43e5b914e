import { type Node, Skeleton, Sprite } from "../../../engine";
import { GroundShadows } from "./GroundShadows";

/** What is seen of a thing: its own picture, or the one that it shows of several looks. */
const seenOf = (thing: Node) =>
	thing.get(Sprite) ?? thing.children.find(({ active, x, y }) => active && !x && !y)?.get(Sprite);

/** A thing that moves, or turns into another one, throws the shadow of what is seen of it at the moment. */
function follow(shadow: Node, thing: Node): void {
	const [own, slot] = [shadow.get(Sprite), thing.get(Skeleton)?.posed()[0]];
	if (!own || !slot || own.picture === slot.picture) return;
	const { picture, x, y } = slot;
	own.picture = picture;
	shadow.setSize(picture.width, picture.height);
	shadow.anchorX = 0.5 - x / picture.width;
	shadow.anchorY = 0.5 - y / picture.height;
}

/** Shadows of what hangs on a wall: each has the shape of its thing, whatever that looks like meanwhile. */
export class WallShadows extends GroundShadows {
	override updateLate(): void {
		super.updateLate();
		for (const [i, shadow] of this.node.children.entries()) {
			follow(shadow, this.things[i]);
			// What is rolled up or pulled open.
			const { scaleX, scaleY } = this.things[i];
			if (shadow.scaleX !== scaleX) shadow.scaleX = scaleX;
			if (shadow.scaleY !== scaleY) shadow.scaleY = scaleY;
			const [own, look] = [shadow.get(Sprite), seenOf(this.things[i])];
			if (!own || !look) continue;
			if (own.picture !== look.picture) {
				own.picture = look.picture;
				shadow.setSize(look.node.width, look.node.height);
			}
			if (own.enabled !== look.enabled) own.enabled = look.enabled;
		}
	}
}
