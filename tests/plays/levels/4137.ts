import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("xianrenzhang");
	await play.untilOpen();
	await play.tap("dazuihua");
	await play.untilOpen();
	await play.tap("wandou");
	await play.untilOpen();
	await play.tap("huo");
	await play.untilOpen();
	await play.tap("bing");
	await play.untilOpen();
	await play.tap("lijiao");
	await give(play, "wdh", "xrz", "wdb", "dzh", "lj");
}
