import type { Play } from "../../support/play";
import { give } from "../giving";

const THINGS = ["yumao", "baimao", "bingshui", "dingzi", "jmdz", "maobi", "yangyangrao", "tiegun"];

export async function won(play: Play): Promise<void> {
	for (const [i, key] of THINGS.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${key}`, `jiao${(i * 3) % 8}`);
	}
	await play.untilOpen();
	await play.untilThere("Touch/muban");
	await play.drag("Touch/muban", "jiao5");
	await give(play, "jiandao");
}
