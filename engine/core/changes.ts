import type { Node } from "./node";

/** What can change on a node between two draws: bits of `node.changes`. */
export const CHANGE = { place: 1, scale: 2, look: 4, children: 8, content: 16 } as const;

/** Nodes that have changed since the last draw; the painter empties the list, or the engine where nobody paints. */
export const changedNodes: Node[] = [];
