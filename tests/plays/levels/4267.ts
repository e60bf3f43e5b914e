import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "scarf", "zazhi", "pillow", "ice", "meat");
	for (const egg of ["nv7", "nv6"]) {
		await play.untilOpen();
		await play.drag("Touch/shuihu", egg);
		await play.wait(1);
	}
	await give(play, "volcano");
	await play.wait(4);
	await play.tapInTurn("yueliang", "kongtiao");
}
