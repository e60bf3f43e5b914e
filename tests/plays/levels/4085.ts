import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	for (const [thing, taker] of [
		["Touch/xia", "nv"],
		["Touch/xia", "nan"],
		["Touch/xia", "yin_liao"],
		["yin_liao", "nan"],
	]) {
		await play.untilOpen();
		await play.drag(thing, taker);
	}
	await give(play, "chuizi", "jiandao", "xiguan", "fork", "mianbao", "firecracker", "hairpin");
}
