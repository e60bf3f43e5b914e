import { Sprite } from "../../../engine";
import { GroundShadows } from "./GroundShadows";

/** Shadows of what hangs on a wall: each has the shape of its thing, whatever that looks like meanwhile. */
export class WallShadows extends GroundShadows {
	update(): void {
		super.update();
		for (const [i, shadow] of this.node.children.entries()) {
			const [own, look] = [shadow.get(Sprite), this.things[i].get(Sprite)];
			if (!own || !look) continue;
			if (own.picture !== look.picture) own.picture = look.picture;
			if (own.enabled !== look.enabled) own.enabled = look.enabled;
		}
	}
}
