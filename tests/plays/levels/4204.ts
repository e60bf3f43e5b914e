import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/knot", "shu");
	await give(play, "snail", "herb", "snake", "loudspeaker");
	await play.swipe("web", "right");
	await play.tap("peeps");
	await give(play, "fangs", "flashlight", "coat");
	await play.drag("Touch/yun", "moon");
}

export const lost = (play: Play) => give(play, "knot", "wuya");
