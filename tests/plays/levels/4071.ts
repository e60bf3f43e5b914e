import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "pot");
	await play.tapInTurn("tutou", "gezishan", "yanjing", "bl2");
	await give(play, "keyboard");
	await play.tapInTurn("baitoufa", "yugan", "yuwang", "sj");
	await give(play, "fish");
	await play.tapInTurn("mengmian", "bishou", "xueji");
	await play.untilOpen();
	await play.tap("baojing");
}

export async function lost(play: Play): Promise<void> {
	await play.tapInTurn("weiqun");
	await give(play, "jb");
}

export async function lostByAWrongWord(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "fish");
}

/** What was right for the first guest is wrong for the second. */
export async function lostByTheSameWord(play: Play): Promise<void> {
	await play.tapInTurn("weiqun", "duanxiu", "guochan");
	await give(play, "pot");
	await play.tapInTurn("tutou", "gezishan", "yanjing", "bl2");
	await give(play, "pot");
}
