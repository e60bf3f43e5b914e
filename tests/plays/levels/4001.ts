import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

async function bring(play: Play, thing: string, taker = "nan"): Promise<void> {
	await play.until(thing, () => play.node(thing).active);
	await play.untilOpen();
	await play.drag(thing, taker);
}

async function hatched(play: Play): Promise<void> {
	await bring(play, "wuyun", "zhubaobao");
	await bring(play, "3qiannianxiuwei");
}

export async function won(play: Play): Promise<void> {
	await hatched(play);
	await chooseRight(play);
	await bring(play, "19yifu");
}

export async function lost(play: Play): Promise<void> {
	await hatched(play);
	await choose(play, 1);
	for (let card = 0; card < 4; card++) await choose(play, 0);
	await bring(play, "19yifu");
}
