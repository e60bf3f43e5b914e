import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fu", "mojing", "lian", "mama", "xie", "siwa");
	await play.tapInTurn("lalian");
	await give(play, "wuzi", "tui", "erlian", "xifulian", "shou");
}
