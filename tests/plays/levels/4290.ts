import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "kele", "loushao");
	for (const who of ["nv", "nan"]) {
		await play.untilOpen();
		await play.drag("Touch/bin", who);
	}
	await give(play, "yifu", "chuang", "niunai", "youshao", "wenyi", "hua", "maozi", "xigua");
}

export const lost = (play: Play) => give(play, "kele", "zhongyao");
