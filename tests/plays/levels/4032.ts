import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("hao", "dui", "ai");
	await give(play, "dao");
	await play.tapInTurn("lizi2", "danzi");
	await give(play, "jiubei1", "jiubei2");
	// The song says what is pressed: so may the last cup be.
	await play.tapInTurn("jiubei3", "yanlei", "bu", "bu2");
}
