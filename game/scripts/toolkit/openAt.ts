import type { Node, Point } from "../../../engine";
import { isDrawnAt } from "./drawnAt";
import { isBefore } from "./reach";
import { SpeechBubble } from "./SpeechBubble";
import { seenAt } from "./stir";

/** Whether a thing of a scene is drawn at a point and can be seen there: a desk hides the legs behind it. */
export function isOpenAt(scene: Node, thing: Node, point: Point, held: Node): boolean {
	if (!isDrawnAt(thing, point)) return false;
	const seen = seenAt(scene, point, held);
	if (!seen || seen.holdsNode(thing) || thing.holdsNode(seen) || seen.get(SpeechBubble)) return true;
	return !isBefore(seen, thing) || !isDrawnAt(seen, point);
}
