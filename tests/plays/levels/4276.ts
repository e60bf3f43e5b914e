import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yifu", "gou", "bei");
	await play.tapInTurn("drawn", "yueliang", "kongtiao");
	await give(play, "diannuan", "nuanbaobao", "shouji", "chatou");
}
