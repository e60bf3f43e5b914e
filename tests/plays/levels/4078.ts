import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("naozhong");
	await give(play, "yashua");
	await play.untilOpen();
	await play.swipe("zhentou", "up");
	await give(play, "mianbao", "shoubiao");
	await play.untilOpen();
	await play.swipe("gongjiaoche", "right");
	await play.untilOpen();
	await play.tap("rili");
}
