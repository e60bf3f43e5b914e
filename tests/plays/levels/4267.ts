import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yifu", "zazhi", "niao", "chatou", "nuanbaobao");
	for (const girl of ["nv7", "nv6"]) {
		await play.untilOpen();
		await play.drag("Touch/shuihu", girl);
		await play.wait(1);
	}
	await play.tapInTurn("yueliang", "kongtiao");
	await give(play, "redekuai");
}
