import { expect } from "vitest";
import { GameApp } from "../../../game/scripts";
import type { LineMatchFrame } from "../../../game/scripts/frames/LineMatchFrame";
import { levelOf, type Play } from "../../support/play";
import { drag } from "../../support/touch";

/** Joins by a line, the other way round, by two taps, by a hint, and one pair wrongly. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const { content1, blackDict } = levelOf<LineMatchFrame>(play);
	const column = content1.toWorld().x;
	const isJoined = (id: number) => !!blackDict.get(`itemleft${id}`) && !!blackDict.get(`itemright${id}`);

	drag({ x: 375, y: 1150 }, { x: 500, y: 1050 });
	expect(content1.toWorld().x, "the columns stay where they are").toBe(column);

	await play.drag("itemleft0", "itemright1");
	expect(isJoined(0)).toBe(false);
	await play.wait(0.4);
	await play.drag("itemleft0", "itemright0");
	// Whatever has been tapped before, a line begins where the finger comes down.
	await play.tap("itemleft2");
	await play.drag("itemright1", "itemleft1");
	await play.tap("itemleft2");
	await play.tap("itemright2");
	expect([0, 1, 2].map(isJoined)).toEqual([true, true, true]);

	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.2);
	const left = content1.children.map((_, id) => id).filter((id) => !isJoined(id));
	expect(left).toHaveLength(content1.children.length - 4);
	for (const id of left) await play.drag(`itemleft${id}`, `itemright${id}`);
	const colors = content1.children.map((item) => item.color);
	expect(new Set(colors).size, "colours").toBe(colors.length);
}
