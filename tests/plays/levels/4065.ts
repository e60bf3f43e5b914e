import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "basket", "tietong", "couch", "luntai", "dianshan", "droplet", "chouxie", "anchor");
	await play.untilOpen();
	await play.swipe("chuanlian", "right");
	await give(play, "shitou", "cactus", "chengzi", "hamigua", "xigua", "gou");
}
