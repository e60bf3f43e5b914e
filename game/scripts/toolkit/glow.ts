import { Node, Sprite } from "../../../engine";

const glows = new WeakSet<Node>();

/** The light around a lamp. */
export function newGlow(): Node {
	const glow = new Node("glow");
	glow.add(Sprite);
	glows.add(glow);
	return glow;
}

/** Whether a node is the light of a lamp, which may be hidden. */
export const isGlow = (node: Node): boolean => glows.has(node);
