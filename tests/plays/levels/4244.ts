import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zhizhuwang", "fengshan", "huojian", "danbaifen");
	await play.untilOpen();
	await play.tap("xie");
	await give(play, "wazi", "feng", "shuiguan", "hanbao");
}

export const lost = (play: Play) => give(play, "feng", "shitou");

export const lostByElectricity = (play: Play) => give(play, "dianxian");
