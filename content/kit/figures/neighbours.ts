import type { Node } from "../../../engine";

/** Neighbours stand at least so far apart. */
const APART = 90;

/** What somebody is called without the place or the number that tells him from the others. */
const calling = (name: string) => name.match(/^[^\d ]*/)![0];

/** A number for whoever stands there in a level; those who stand side by side have others, which follow each other. */
export function numberAt({ name, x }: Pick<Node, "name" | "x">, level: number): number {
	let number = Math.floor((x + 7 * APART * 20) / APART) + level;
	for (const letter of calling(name)) number += letter.charCodeAt(0);
	return number;
}
