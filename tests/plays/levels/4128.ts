import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the last guest", () => play.node("6langren").active && play.node("select").inPlay);
	await play.untilOpen();
	await play.tap("29chuangClick");
}

/** The first guest gets in, and that is found out at the end. */
export async function lost(play: Play): Promise<void> {
	await choose(play, 1);
	await play.until("the next guest", () => levelOf<SelectPanelFrame>(play).count === 1);
	await chooseRight(play);
	await choose(play, 0);
}
