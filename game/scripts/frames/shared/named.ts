import { type Node, Skeleton } from "../../../../engine";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import { idle } from "./idle";

/** What holds the bubbles, which are called like their speakers. */
const BUBBLES = ["duihua", "talk"];

/** Everything in a scene by its name, but for the bubbles. Its figures begin to idle. */
export function named(scene: Node): DictionaryUtil<Node> {
	const nodes = new DictionaryUtil<Node>();
	for (const node of scene.descendants()) {
		if (BUBBLES.includes(node.parent?.name ?? "")) continue;
		nodes.set(node.name, node);
		const figure = node.get(Skeleton);
		if (figure) idle(figure);
	}
	return nodes;
}
