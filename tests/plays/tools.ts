import { Label, type Node, ScrollView } from "../../engine";
import type { PropTableEntry } from "../../game/scripts/frames/give/PropBarFrame";
import type { Play } from "../support/play";
import { middleSeen } from "../support/seen";
import { lift, moveTo, pointOf, press } from "../support/touch";

/** The tools of a table in the order of their answers. */
export const byAnswer = (tools: Readonly<Record<string, PropTableEntry>>): string[] =>
	Object.entries(tools)
		.sort(([, a], [, b]) => Number(a.answerId) - Number(b.answerId))
		.map(([name]) => name);

/** Pulls tools out of the tray, by what stands under them, and drops them where they are used. */
export async function useTools(play: Play, names: readonly string[], target = "jiao"): Promise<void> {
	for (const name of names) {
		await play.untilOpen();
		play.reach(target);
		const slot = await inSight(play, name);
		const [from, to] = [pointOf(slot), middleSeen(play.seen(target), play.random)];
		// First up, so that the tray doesn't take the finger for its own.
		const above = { x: from.x, y: to.y };
		press(from);
		moveTo(from, above);
		moveTo(above, to);
		lift(to);
		await play.wait(0.2);
	}
}

/** Scrolls the tray until a tool can be seen. */
export async function inSight(play: Play, name: string): Promise<Node> {
	const lists = play.level.node.descendants().filter((node) => node.name === "propList");
	const slot = lists
		.flatMap((list) => list.children)
		.find((one) => one.child("name")?.get(Label)?.text === name);
	const list = slot?.parent;
	if (!list) throw new Error(`the tray has no ${name}`);
	list.parent?.parent?.get(ScrollView)?.scrollTo(slot.x / list.width, 0);
	await play.wait(0.1);
	return slot;
}
