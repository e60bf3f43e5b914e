import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "qiqiu", "shouji", "naichabei", "toukui", "zhiwu", "shu");
	await play.drag("sb", "nv");
	await give(play, "hongyao", "O2", "anniu");
}

export const lost = (play: Play) => give(play, "shu", "CO2");
