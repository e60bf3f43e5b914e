import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "kele", "loushao");
	for (const who of ["guo", "nan"]) {
		await play.untilOpen();
		await play.drag("Touch/bin", who);
	}
	await give(play, "extinguisher");
	await play.untilOpen();
	await play.tap("chuang");
	await give(play, "niunai", "rice", "bathtub", "hua", "rainCloud", "xigua");
}

export const lost = (play: Play) => give(play, "kele", "pepper");
