import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "glasses", "jiandao");
	await play.tapInTurn("mao", "lajitong");
	await give(play, "scarf");
	await play.tapInTurn("ppkoudai");
	await give(play, "television", "ppshuiyi");
	await play.untilOpen();
	await play.drag("Touch/mahjong", "popo");
	await play.untilOpen();
	await play.drag("Touch/dice", "waipo");
	await give(play, "babyBottle", "shexiangji");
}

export const lost = (play: Play) => give(play, "scarf", "medal");
