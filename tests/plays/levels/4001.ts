import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

async function hatched(play: Play): Promise<void> {
	await bring(play, "wuyun", "zhubaobao");
	await bring(play, "3qiannianxiuwei", "nan");
}

export async function won(play: Play): Promise<void> {
	await hatched(play);
	await chooseRight(play);
	await play.until("a suit", () => play.node("19yifu").active);
	await play.untilOpen();
	await play.tap("19yifu");
}

export async function lost(play: Play): Promise<void> {
	await hatched(play);
	await choose(play, 1);
	for (let card = 0; card < 4; card++) await choose(play, 0);
	await bring(play, "19yifu", "nan");
}
