import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	const inTray = ["shuitong", "jiandao", "gou", "shouji", "laba", "banlang", "dianshan", "lingshi"];
	await giveInLine(play, "ren", 1, ...inTray);
	await play.untilOpen();
	await play.tap("kou_dai");
	await giveInLine(play, "ren", 9, "dahongbao", "xianhua");
}

export const lost = (play: Play) => giveInLine(play, "ren", 1, "gou", "hongbao");
