import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const seat of ["R", "R", "R", "L", "L", "R", "L", "L"]) await sendHome(play, seat);
}

export async function lost(play: Play): Promise<void> {
	for (const seat of ["L", "R", "R", "L", "L", "R", "L", "L"]) await sendHome(play, seat);
}

/** One right choice doesn't count: nothing has been shown yet. */
export async function lostWithoutGong(play: Play): Promise<void> {
	await sendHome(play, "R", false);
	for (const seat of ["R", "R", "L", "L", "R", "L", "L"]) await sendHome(play, seat);
}

async function sendHome(play: Play, seat: string, shown = true): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until("the next trial", () => !level.isClick);
	await play.untilOpen();
	if (shown) await play.tap("luo");
	await play.tap(`nv_zuo${seat}`);
}
