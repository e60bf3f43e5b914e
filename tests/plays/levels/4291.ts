import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "niao", "jing", "tang", "laoshu", "hua", "chuizi", "suipian", "dao");
	await play.untilOpen();
	await play.drag("Touch/zhijia", "nv");
	for (const [drawer, thing] of [
		["top", "jiandao"],
		["bottom", "huo"],
	]) {
		await play.untilOpen();
		await play.tap(drawer);
		await give(play, thing);
	}
	await give(play, "ya");
}
