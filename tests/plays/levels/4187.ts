import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "lajiao", "ziqian", "honshu", "fly", "jingzi", "shizhong", "books", "hua", "frog", "score");

export const lost = (play: Play) => give(play, "jingzi", "szj");

export const lostByTheLight = (play: Play) => give(play, "flashlight");

/** He strikes at a mosquito, and hits himself. */
export async function lostByAMosquito(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/szj", "nv6");
}
