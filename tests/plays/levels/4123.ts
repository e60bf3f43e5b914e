import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("yes");
	await play.wait(2);
	await give(
		play,
		"shou_ji1",
		"toufa",
		"man_hua",
		"hai_bao_1",
		"chuang",
		"you_xi_ji",
		"xie",
		"shu_bao_1",
		"naozhong",
		"ke_le",
		"shou_ban",
		"yifu",
	);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("no");
}
