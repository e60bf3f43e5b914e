import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/guanggaopai", "wai_you");
	await give(play, "penzai", "buding", "daqitong", "chatou", "jiaodai", "hongshu");
	await play.tapInTurn("diban");
	await give(play, "yangqiping");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "penzai");
	await play.untilOpen();
	await play.drag("Touch/dingzi", "nv1");
}
