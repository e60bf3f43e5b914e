import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("hui_jia");
	await play.wait(3);
	await play.tap("juan_zi");
	await give(
		play,
		"diban",
		"jiuping",
		"chuang",
		"weiqun",
		"qingmian",
		"zhuozi",
		"dargByzhuoi",
		"nv",
		"chuanghu",
	);
	await play.tapInTurn("chuang_hu");
	await play.wait(2);
	await give(play, "ergou");
	await play.tap("men");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("hui_jia");
	await play.wait(3);
	await give(play, "diban");
	await play.tap("men");
}
