import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("nv_zuoL"); // She stays: nothing has been shown yet.
	for (const seat of ["R", "R", "R", "L", "L", "R", "L", "L"]) await sendHome(play, seat);
}

export async function lost(play: Play): Promise<void> {
	for (const seat of ["L", "R", "R", "L", "L", "R", "L", "L"]) await sendHome(play, seat);
}

async function sendHome(play: Play, seat: string): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until("the next trial", () => !level.isClick);
	await play.untilOpen();
	await play.tap("luo");
	await play.tap(`nv_zuo${seat}`);
}
