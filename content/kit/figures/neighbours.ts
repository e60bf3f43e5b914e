import type { Node } from "../../../engine";
import { TallRoom } from "../../../game/scripts/toolkit/TallRoom";

/** Neighbours stand at least so far apart. */
const APART = 90;

/** What somebody is called without the place or the number that tells him from the others. */
const calling = (name: string) => name.match(/^[^\d ]*/)![0];

/** How far from the middle the scene has put somebody: what he does there stays the same on a tall screen, which moves him. */
export const placeOf = (node: Node): number => node.get(TallRoom)?.usualX ?? node.x;

/** A number for whoever stands there in a level; those who stand side by side have others, which follow each other. */
export function numberAt(node: Node, level: number): number {
	let number = Math.floor((placeOf(node) + 7 * APART * 20) / APART) + level;
	for (const letter of calling(node.name)) number += letter.charCodeAt(0);
	return number;
}
