import type { Play } from "../../support/play";
import { pointOf, tap } from "../../support/touch";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yifu", "gou", "bei");
	await play.untilOpen();
	// Who presses it twice opens it, and sees what is behind it.
	const curtain = pointOf(play.node("drawn"));
	for (const _press of ["one", "two"]) {
		tap(curtain);
		await play.wait(0.3);
	}
	await play.tapInTurn("yueliang", "kongtiao");
	await give(play, "diannuan", "nuanbaobao", "shouji", "chatou");
}
