import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "rfb", "ds", "ykq", "ms", "xfs", "dsj");
	await play.untilOpen();
	await play.tap("dian_shan");
	await give(play, "pzw", "ggx", "sj");
}
