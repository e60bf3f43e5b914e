import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "huaxiang");
	await play.untilOpen();
	await play.drag("Touch/caidao", "zhuzi");
	await giveInLine(play, "", 2, "xiongmao");
	await play.untilOpen();
	await play.tap("niu");
	await giveInLine(play, "", 4, "wan", "xiannv");
	await play.untilOpen();
	await play.tap("yun");
	await giveInLine(play, "", 6, "xiandan", "renshengguo", "luwei");
}

export async function lost(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "luwei", "dasuan");
}
