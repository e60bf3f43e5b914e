import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "xizhi", "maoyifu");
	for (const cut of ["baoxianmo", "mao"]) {
		await play.untilOpen();
		await play.drag("Touch/jiandao", cut);
	}
	await give(play, "baoxiandai", "yifu", "yijiayifu", "ditan", "dayi", "niao", "nv2", "maopi");
}
