import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 3);
	const asked = (question: string) => play.until(question, () => play.node("btn_1").inPlay);
	await asked("the fourth question");
	await play.swipe("heguan", "up");
	await play.drag("jc", "nz");
	await replyRightly(play, 6);
	await asked("the last question");
	await play.drag("yao", "dalang");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await reply(play, false);
}
