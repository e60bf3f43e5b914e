import type { Node } from "../../../engine";

/** Scales a ring to 1.2 times what it rings, between half and whole. */
export function fitRing(circle: Node, node: Node): void {
	const fit = (own: number, ring: number) => Math.max(0.5, Math.min(1, ring > 0 ? (1.2 * own) / ring : 1));
	circle.scale = Math.max(fit(node.width, circle.width), fit(node.height, circle.height));
}
