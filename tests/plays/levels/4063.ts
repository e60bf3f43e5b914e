import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await comesAshore(play);
	await chooseRight(play);
	await knocks(play);
}

export async function lost(play: Play): Promise<void> {
	await comesAshore(play);
	for (let card = 0; card < 5; card++) await choose(play, 1);
	await knocks(play);
}

async function bring(play: Play, thing: string, taker: string): Promise<void> {
	await play.until(thing, () => play.node(thing).active);
	await play.untilOpen();
	await play.drag(thing, taker);
}

async function comesAshore(play: Play): Promise<void> {
	await bring(play, "2chuanlian", "door");
	await bring(play, "2nianyubaobao", "nianyujing");
	await bring(play, "4xiulianshouce", "nianyujing");
}

async function knocks(play: Play): Promise<void> {
	await bring(play, "20yujin", "nianyujing");
	await bring(play, "21laoyifu", "door");
}
