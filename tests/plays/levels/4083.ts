import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "shatu", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "guaizhang", "tingzhen", "jiaodai");

export const lost = (play: Play) => give(play, "shatu", "dianzuan");

export async function lostByTheTime(play: Play): Promise<void> {
	await give(play, "shatu", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "guaizhang", "tingzhen");
	await play.wait(12);
}
