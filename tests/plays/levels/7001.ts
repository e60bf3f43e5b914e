import { expect } from "vitest";
import type { LineMatchFrame } from "../../../game/scripts/frames/find/LineMatchFrame";
import { levelOf, type Play } from "../../support/play";
import { drag, lift, moveTo, press } from "../../support/touch";
import { joinAll, joinBy } from "../joining";

/** Joins by a line, the other way round, by two taps, by a hint, and one pair wrongly. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const { content1, blackDict } = levelOf<LineMatchFrame>(play);
	const column = content1.toWorld().x;
	const isJoined = (id: number) => !!blackDict.get(`itemleft${id}`) && !!blackDict.get(`itemright${id}`);

	drag({ x: 375, y: 1150 }, { x: 500, y: 1050 });
	expect(content1.toWorld().x, "the columns stay where they are").toBe(column);

	await play.tap("itemleft0");
	await play.tap("itemright1");
	expect(isJoined(0)).toBe(false);
	// A finger that comes down while the wrong pair rattles does nothing, however long it stays.
	const [left, right] = [play.node("itemleft0"), play.node("itemright0")];
	press(right);
	await play.wait(0.4);
	moveTo(right, left);
	lift(left);
	expect(levelOf<LineMatchFrame>(play).state, "no other wrong pair").toBe(1);
	await joinBy(play, "itemleft0", "itemright0");
	// Whatever has been tapped before, a line begins where the finger comes down.
	await play.tap("itemleft2");
	await joinBy(play, "itemright1", "itemleft1");
	await play.tap("itemleft2");
	await play.tap("itemright2");
	expect([0, 1, 2].map(isJoined)).toEqual([true, true, true]);

	await joinAll(play);
	await play.wait(1.5);
	expect([play.node("lineNode").inPlay, play.node("lineNode").opacity], "the lines stay to be read").toEqual([
		true,
		255,
	]);
	await play.until("somebody has the last word", () => play.node("afterwards/last word").inPlay, 5);
}
