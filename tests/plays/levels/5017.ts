import { expect } from "vitest";
import { GameApp } from "../../../game/scripts";
import type { Play } from "../../support/play";
import { clickAll } from "../finding";

/** One thing lies under a basket: its hint points to the basket first, and moves on when that is gone. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const basket = play.node("map").children.find(({ name }) => /^\d+$/.test(name));
	const hidden = Number(basket?.name);
	for (let hint = 0; hint <= hidden; hint++) {
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.3);
	}
	expect(play.node("finger").inPlay, "a finger on the basket").toBe(true);
	await play.tap(`map/${hidden}`);
	await play.wait(0.3);
	expect(play.node(`click/${hidden}`).child("circle"), "a ring round what lay there").not.toBeNull();
	await clickAll(play);
}
