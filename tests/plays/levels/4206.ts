import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "knot", "snail", "herb", "snake", "web", "leaves", "fallenLeaf", "candy", "coat");
	await play.untilThere("Touch/yun");
	// Fog lies on the ground.
	await play.drag("Touch/yun", "lawn", { x: 0.3, y: 0.95 });
}

export const lost = (play: Play) => give(play, "leaves", "wuya");
