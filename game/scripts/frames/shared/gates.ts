import type { Node } from "../../../../engine";
import { Triggers } from "../../toolkit/Triggers";

/** Lets whoever takes one of these things take it only while it is wanted: at other times he shakes his head at it. */
export function gateTriggers(scene: Node, keys: Iterable<string>, isWanted: (key: string) => boolean): void {
	const gated = new Set(keys);
	if (!gated.size) return;
	for (const node of scene.descendants())
		for (const trigger of node.getAll(Triggers))
			if (gated.has(trigger.brushType)) trigger.gate = () => isWanted(trigger.brushType);
}
