import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "ranfa", "garlic", "yaokongqi", "comb", "lotion", "television");
	await play.untilOpen();
	await play.tap("dian_shan");
	await give(play, "scissors", "heels", "phone");
}
