import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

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

async function comesAshore(play: Play): Promise<void> {
	await play.until("the curtain", () => play.node("2chuanlian").active);
	await play.tapInTurn("2chuanlian");
	await bring(play, "2nianyubaobao", "door");
	await bring(play, "4xiulianshouce", "nianyujing");
}

async function knocks(play: Play): Promise<void> {
	await bring(play, "20yujin", "nianyujing");
	await bring(play, "21laoyifu", "nianyujing");
}
