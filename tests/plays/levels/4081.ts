import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "paintbrush", "ruler", "television", "comb", "lotion", "bread");
	await play.untilOpen();
	await play.tap("dian_shan");
	await give(play, "scissors", "ribbon", "phone");
}
