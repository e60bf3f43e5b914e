import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "sponge", "wind", "fengshan", "lotion", "toothbrush", "sun", "nan");
	await play.until("Touch/speech", () => play.node("Touch/speech").inPlay);
	await give(play, "speech", "hook", "selfie");
}

export const lost = (play: Play) => give(play, "sponge", "rainCloud");
