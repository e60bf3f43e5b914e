import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

async function hatched(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Darg/wuyun", "zhubaobao");
	await play.untilOpen();
	await play.drag("Darg/xiuwei", "nan");
}

async function dressed(play: Play): Promise<void> {
	await play.until("the clothes", () => play.node("Darg/yifu").active);
	await play.untilOpen();
	await play.drag("Darg/yifu", "nan");
}

export async function won(play: Play): Promise<void> {
	await hatched(play);
	await chooseRight(play);
	await dressed(play);
}

export async function lost(play: Play): Promise<void> {
	await hatched(play);
	await choose(play, 1);
	for (let card = 0; card < 4; card++) await choose(play, 0);
	await dressed(play);
}
