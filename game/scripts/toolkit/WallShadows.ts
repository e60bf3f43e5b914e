import { type Node, Sprite } from "../../../engine";
import { GroundShadows } from "./GroundShadows";

/** What is seen of a thing: its own picture, or the one that it shows of several looks. */
const seenOf = (thing: Node) =>
	thing.get(Sprite) ?? thing.children.find(({ active, x, y }) => active && !x && !y)?.get(Sprite);

/** Shadows of what hangs on a wall: each has the shape of its thing, whatever that looks like meanwhile. */
export class WallShadows extends GroundShadows {
	update(): void {
		super.update();
		for (const [i, shadow] of this.node.children.entries()) {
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
