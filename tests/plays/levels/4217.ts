import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tap("buttons");
	await play.tap("feng_shan");
	await give(play, "qiqiu", "shouji", "naichabei", "toukui", "zhiwu", "shu", "hongyao", "O2", "sb");
}

export const lost = (play: Play) => give(play, "shu", "CO2");
export const lostAsleep = (play: Play) => give(play, "anmianyao");
