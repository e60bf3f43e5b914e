import { expect } from "vitest";
import { Skeleton } from "../../../engine";
import type { DoorChoiceFrame } from "../../../game/scripts/frames/choose/DoorChoiceFrame";
import { levelOf, type Play } from "../../support/play";
import { passDoors } from "../doors";

export const won = (play: Play) => passDoors(play);

/** Two wrong doors at once, and he stands: he doesn't ride on while she leaves him behind. */
export async function lostAtOnce(play: Play): Promise<void> {
	const level = levelOf<DoorChoiceFrame>(play);
	await play.until("the door", () => play.node("touch").active);
	for (const [turn, side] of ["left", "right"].entries()) {
		await play.until("the next door", () => level.count === turn);
		await play.untilOpen();
		await play.tap(`touch/${side}`);
	}
	await play.until("the loss", () => level.isDecided, 30);
	await play.wait(1);
	expect(play.node("si_ji").get(Skeleton)?.animation).toBe("idle3");
}

/** Stands still after a while. */
export const lost = (play: Play) => passDoors(play, 7);
