import type { Play } from "../../support/play";
import { give, itemOf } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yifu", "zazhi", "niao");
	// It lies on her bed already.
	await play.untilOpen();
	await play.drag(itemOf(play, "chatou"), "nv4");
	await give(play, "chatou", "nuanbaobao");
	await play.untilOpen();
	await play.drag("Touch/shuihu", "nv7");
	// She'd rather have tea.
	await play.untilOpen();
	await play.drag(itemOf(play, "ping"), "nv6");
	await give(play, "ping");
	await play.untilThere(itemOf(play, "shuihu2"));
	await play.drag(itemOf(play, "shuihu2"), "nv6");
	await play.wait(1);
	await play.tapInTurn("yueliang", "kongtiao");
	await give(play, "redekuai");
}
