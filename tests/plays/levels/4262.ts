import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Whoever sits in front refuses it, and doesn't hand it on.
	await play.drag("Touch/tuoba", "nv1", { x: 0.54, y: 0.78 });
	await give(play, "zhuantou", "tuoba", "gua", "yao", "ping", "shui", "zi", "zhuozi", "shu");
}
