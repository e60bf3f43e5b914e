import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "knot", "snail", "herb", "snake");
	await play.tap("shu");
	await play.tap("cao");
	await play.wait(0.2);
	await give(play, "web", "fangs", "loudspeaker", "flashlight", "coat", "yun");
}

export const lost = (play: Play) => give(play, "knot", "wuya");
