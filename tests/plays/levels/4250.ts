import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "huaxiang");
	await play.untilOpen();
	await play.tap("yun");
	await giveInLine(play, "", 2, "xiandan");
	await play.untilOpen();
	// The panda on his head isn't him.
	await play.drag("Touch/yifu", "panda");
	await play.untilOpen();
	await play.drag("Touch/caidao", "zhuzi");
	await giveInLine(play, "", 3, "xiongmao");
	await play.untilOpen();
	await play.tap("niu");
	await giveInLine(play, "", 5, "wan", "xiannv", "renshengguo", "luwei");
}

export async function lost(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "luwei", "dasuan");
}

export async function lostByTheDress(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("yun");
	await giveInLine(play, "", 1, "xiandan");
	await play.untilOpen();
	await play.drag("Touch/yifu", "nan", { x: 0.5, y: 0.4 });
}
