import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "rou", "shengcai");
	await play.untilOpen();
	await play.drag("dao", "ru");
	await give(play, "nailao");
	await play.untilOpen();
	await play.drag("wazi", "lanzi");
	await play.untilOpen();
	await play.drag("dao", "gen");
	await give(play, "mogu", "shrimp", "yu", "xiangchang");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "zhu", "luobo", "pizza");
	await play.untilOpen();
	await play.tap("guizi");
	await play.untilOpen();
	await play.drag("dao", "tui");
	await give(play, "jitui", "bingqilin");
	await play.untilOpen();
	await play.swipe("gang", "down");
	await give(play, "huanggua", "hebaodan", "huasheng", "miantiao");
	await play.untilOpen();
	await play.drag("nv", "hanbao1");
}

export const lost = (play: Play) => give(play, "rou", "mogu0");
