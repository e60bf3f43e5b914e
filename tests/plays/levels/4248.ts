import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "hua1", "hua2", "yizi");
	await play.untilOpen();
	await play.swipe("chuanglianLeft", "left");
	await play.untilOpen();
	await play.swipe("chuanglianRight", "right");
	await give(play, "yifu", "maozi", "cup", "guozi", "yifuNv", "phone", "beizi", "sweeper", "xiezi");
}
