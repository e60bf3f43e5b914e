import { expect } from "vitest";
import { GameApp } from "../../game/scripts";
import type { LineMatchFrame } from "../../game/scripts/frames/find/LineMatchFrame";
import { levelOf, type Play } from "../support/play";
import { drag } from "../support/touch";

/** Draws a line from one card to another one, straight away from the others of its column. */
export async function joinBy(play: Play, from: string, to: string): Promise<void> {
	drag(play.seen(from), play.seen(to));
	await play.wait(0.1);
}

/** Joins what is left, the first pair by a hint; each pair gets a colour of its own. */
export async function joinAll(play: Play): Promise<void> {
	await play.untilOpen();
	const { content1, blackDict } = levelOf<LineMatchFrame>(play);
	const left = () => content1.children.map((_, id) => id).filter((id) => !blackDict.get(`itemleft${id}`));
	const before = left().length;
	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.2);
	expect(left(), "a hint joins one pair").toHaveLength(before - 1);
	for (const id of left()) await joinBy(play, `itemleft${id}`, `itemright${id}`);
	const colors = content1.children.map((item) => item.color);
	expect(new Set(colors).size, "colours").toBe(colors.length);
}
