import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "jcc");
	await play.tapInTurn("tutou", "gezishan", "yanjing", "bl2");
	await give(play, "ysmj");
	await play.tapInTurn("baitoufa", "yugan", "yuwang", "sj");
	await give(play, "mhdq");
	await play.untilOpen();
	await play.tap("baojing");
}

export const lost = (play: Play) => give(play, "jb");

export async function lostByAWrongWord(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "mhdq");
}

/** What was right for the first guest is wrong for the second. */
export async function lostByTheSameWord(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "jcc");
	await play.tapInTurn("tutou", "gezishan", "yanjing", "bl2");
	await give(play, "jcc");
}
