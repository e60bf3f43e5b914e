import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export const won = (play: Play) => chooseRight(play);

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 1);
	await choose(play, 0);
}
