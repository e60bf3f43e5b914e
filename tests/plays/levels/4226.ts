import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yaoshi", "shouji", "shenfz", "gou", "yinxiang");
	await give(play, "zhaopian", "tuoxie", "mifeng", "neiyi", "hongshu");
}
