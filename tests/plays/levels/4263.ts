import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "xichenqi", "yangqipin", "fengshan", "chuwuji", "dahuoji", "nuanfengji", "nan");
	await play.until("Touch/chuifengji", () => play.node("Touch/chuifengji").inPlay);
	await give(play, "chuifengji", "maojin", "shouji");
}

export const lost = (play: Play) => give(play, "xichenqi", "choufengji");
