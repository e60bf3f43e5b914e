import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("weiqun");
	await play.untilOpen();
	await play.tap("duanxiu");
	await play.untilOpen();
	await play.tap("guochan");
	await give(play, "jcc");
	await play.untilOpen();
	await play.tap("tutou");
	await play.untilOpen();
	await play.tap("gezishan");
	await play.untilOpen();
	await play.tap("yanjing");
	await play.untilOpen();
	await play.tap("bl2");
	await give(play, "ysmj");
	await play.untilOpen();
	await play.tap("baitoufa");
	await play.untilOpen();
	await play.tap("yugan");
	await play.untilOpen();
	await play.tap("yuwang");
	await play.untilOpen();
	await play.tap("sj");
	await give(play, "mhdq");
	await play.untilOpen();
	await play.tap("baojing");
}

export const lost = (play: Play) => give(play, "jb");

export async function lostByAWrongWord(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("weiqun");
	await play.untilOpen();
	await play.tap("duanxiu");
	await play.untilOpen();
	await play.tap("guochan");
	await give(play, "mhdq");
}
