import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";
import { choose } from "../choosing";

/** Looks into the guard's pockets for each guest, and takes a thing. */
async function offer(play: Play, ...places: readonly number[]): Promise<void> {
	for (const [guest, place] of places.entries()) {
		await asked(play, guest);
		await play.tap("kou_dai");
		await choose(play, place);
	}
}

async function asked(play: Play, guest: number): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until(`guest ${guest}`, () => level.count === guest && play.node("kou_dai").inPlay);
	await play.untilOpen();
}

export async function won(play: Play): Promise<void> {
	await offer(play, 0, 1, 1, 0, 1);
	await asked(play, 5);
	await play.tap("29chuangClick");
}

/** The first guest gets in, and that is found out when all have come. */
export async function lost(play: Play): Promise<void> {
	await offer(play, 1, 1, 1, 0, 1);
	await asked(play, 5);
	await play.tap("29chuangClick");
}

/** Nothing in the guard's pockets gives the last one away. */
export const lostAtLast = (play: Play) => offer(play, 0, 1, 1, 0, 1, 0);
