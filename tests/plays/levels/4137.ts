import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("xianrenzhang", "dazuihua", "wandou", "huo", "bing", "lijiao");
	await give(play, "wdh", "xrz", "wdb", "dzh", "lj");
}
