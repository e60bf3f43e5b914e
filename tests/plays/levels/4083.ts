import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "paperRoll", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "broom", "tingzhen", "jiaodai");

export const lost = (play: Play) => give(play, "paperRoll", "saw");

export async function lostByTheTime(play: Play): Promise<void> {
	await give(play, "paperRoll", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "broom", "tingzhen");
	await play.wait(12);
}
