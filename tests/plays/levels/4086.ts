import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Her husband comes in first.
	await play.wait(7);
	// The television still has the game on it.
	await play.drag("Touch/gushi", "dianshi");
	await give(play, "xiong", "gushi", "naiping", "mihu", "niunai", "qiqiu", "tuiche", "yaoling", "xiaoxie");
	// Any place on the floor will do, and any on the wall.
	await play.drag("Touch/dianzi", "floor", { x: 0.95, y: 0.8 });
	await play.drag("Touch/yun", "wall", { x: 0.97, y: 0.3 });
	await give(play, "zhen_xiang");
}
