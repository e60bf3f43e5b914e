import type { Node } from "../../../../engine";
import { Collision } from "../../toolkit/Collision";
import { Drag } from "../../toolkit/drags";
import { Triggers } from "../../toolkit/Triggers";

/**
 * Prepares items that have one use only, at a certain time, where all else is pressed: their targets take them only while they
 * are wanted, and a press is enough to give them.
 */
export function takeAnswers(scene: Node, keys: Iterable<string>, isWanted: (key: string) => boolean): void {
	const answers = new Set(keys);
	if (!answers.size) return;
	for (const node of scene.descendants()) {
		for (const trigger of node.getAll(Triggers))
			if (answers.has(trigger.brushType)) trigger.gate = () => isWanted(trigger.brushType);
		const drag = node.get(Drag);
		if (drag && answers.has(node.get(Collision)?.brushType ?? "")) drag.takesPress = true;
	}
}
