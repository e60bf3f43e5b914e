import { expect } from "vitest";
import { GameApp } from "../../../game/scripts";
import type { Play } from "../../support/play";
import { clickAll } from "../finding";

/** The number of the parcel among the finds. */
const PARCEL = 10;

/** The parcel lies under a basket: its hint points to the basket first, and moves on when that is gone. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (let hint = 0; hint <= PARCEL; hint++) {
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.3);
	}
	expect(play.node("finger").inPlay, "a finger on the basket").toBe(true);
	await play.tap(`map/${PARCEL}`);
	await play.wait(0.3);
	expect(play.node(`click/${PARCEL}`).child("circle"), "a ring round the parcel").not.toBeNull();
	await clickAll(play);
}
