import { distance, type Node } from "../../engine";
import { Triggers } from "../../game/scripts";
import type { Play } from "../support/play";

/** Whoever takes the items of a key; of several, the one who stands nearest. */
export function takerOf(play: Play, key: string): Node {
	const takers = play.level.node
		.descendants()
		.filter((node) => node.getAll(Triggers).some((trigger) => trigger.brushType === key));
	const { x, y } = play.node(itemOf(play, key)).toWorld();
	const away = (node: Node) => (node.inPlay ? 0 : 1e6) + distance(node.toWorld(), { x, y });
	const [taker] = takers.sort((a, b) => away(a) - away(b));
	if (!taker) throw new Error(`nobody takes "${key}"`);
	return taker;
}

/** An item of a table: in the tray, or where it lies in the scene. */
export const itemOf = (play: Play, key: string): string =>
	play.has(`Touch/${key}`) ? `Touch/${key}` : `Lying/${key}`;

/** Drags items to those who take them, each when input is open again and it lies there, and he too. */
export async function give(play: Play, ...keys: readonly string[]): Promise<void> {
	for (const key of keys) {
		await play.untilThere(itemOf(play, key));
		await play.until(`whoever takes "${key}"`, () => play.level.isDecided || takerOf(play, key).inPlay, 12);
		await play.drag(itemOf(play, key), takerOf(play, key).name);
	}
}

/** Gives things to those who stand in a line, named `who` and a number, beginning with that one. */
export async function giveInLine(
	play: Play,
	who: string,
	from: number,
	...keys: readonly string[]
): Promise<void> {
	for (const [i, key] of keys.entries()) {
		await play.untilOpen();
		await play.drag(itemOf(play, key), `${who}${from + i}`);
	}
}
