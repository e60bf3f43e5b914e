import type { Play } from "../../support/play";
import { give, giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("beibao", "up");
	await play.untilOpen();
	await give(play, "yun");
	await giveInLine(
		play,
		"",
		1,
		"qiqiu",
		"haiou",
		"hongshu",
		"luoxuanjiang",
		"siwa",
		"youyongquan",
		"chuanjiang",
	);
	await play.untilOpen();
	await play.swipe("koudai", "up");
	for (const name of ["shouji", "dravo", "paotui"]) {
		await play.untilOpen();
		await play.tap(name);
	}
}

export async function lost(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "qiqiu", "qigan");
}

export async function lostToTheShark(play: Play): Promise<void> {
	await giveInLine(play, "", 1, "youyongquanLose");
}
