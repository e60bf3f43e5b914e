import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const seat of ["R", "R", "R", "L", "L", "R", "L", "L"]) await sendAway(play, seat);
}

export async function lost(play: Play): Promise<void> {
	for (const seat of ["L", "R", "R", "L", "L", "R", "L", "L"]) await sendAway(play, seat);
}

async function sendAway(play: Play, seat: string): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until("the next two", () => !level.isClick);
	await play.untilOpen();
	await play.tap("bell");
	await play.tap(`nv_zuo${seat}`);
}
