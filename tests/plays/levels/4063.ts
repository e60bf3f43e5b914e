import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

/** What he has to know of her may come last. */
export async function won(play: Play): Promise<void> {
	await comesAshore(play);
	await play.untilOpen();
	await play.tap("2chuanlian");
	await chooseRight(play);
	await bring(play, "20yujin", "nianyujing");
	await bring(play, "2nianyubaobao", "door");
	await bring(play, "21laoyifu", "nianyujing");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("2chuanlian");
	await bring(play, "2nianyubaobao", "door");
	await comesAshore(play);
	for (let card = 0; card < 5; card++) await choose(play, 1);
	await knocks(play);
}

/** Everything suits him, but he has never asked for her name. */
export async function lostWithoutHerName(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("2chuanlian");
	await comesAshore(play);
	await chooseRight(play);
	await knocks(play);
}

const comesAshore = (play: Play) => bring(play, "4xiulianshouce", "nianyujing");

async function knocks(play: Play): Promise<void> {
	await bring(play, "20yujin", "nianyujing");
	await bring(play, "21laoyifu", "nianyujing");
}
