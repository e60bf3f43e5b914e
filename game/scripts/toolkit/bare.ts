import type { Node } from "../../../engine";
import { isBefore } from "./reach";
import { seenAt } from "./stir";

/**
 * A finger feels a thing only where nothing is seen before it: people and a tray of its scene keep the touch from it, and so does
 * the panel, which comes later.
 */
export function feelsWhereBare(thing: Node | null, scene: Node, panel: () => Node | undefined): void {
	if (!thing) return;
	thing.shape = (point, isInside) => {
		const bar = panel();
		if (!isInside || (bar && seenAt(bar, point))) return false;
		const seen = seenAt(scene, point);
		return !seen || thing.holdsNode(seen) || !isBefore(seen, thing);
	};
}
