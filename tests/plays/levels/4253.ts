import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "bouquet", "lipstick", "daizi", "crown", "xianglian", "selfie", "wineGlass");
	await give(play, "topHat", "key", "nv", "firecracker");
	await play.until("Touch/ring", () => play.node("Touch/ring").inPlay);
	await give(play, "ring");
}
