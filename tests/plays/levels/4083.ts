import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "paperRoll", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "broom", "tingzhen");
	await play.untilThere("Touch/jiaodai");
	// While she is away nobody saws.
	await play.drag("Touch/saw", "nan2");
	await play.drag("nan2", "door side");
	await give(play, "jiaodai");
}

export const lost = (play: Play) => give(play, "paperRoll", "saw");

export async function lostByTheTime(play: Play): Promise<void> {
	await give(play, "paperRoll", "tiwenji", "binkuai", "wazi", "zhentong", "lajiao", "broom", "tingzhen");
	await play.wait(17);
}
