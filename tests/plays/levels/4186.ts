import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("honey", () => play.node("honey").active);
	await play.untilOpen();
	// Put back into its slot, it has been given to nobody.
	await play.drag("honey", "slot1", { x: 0.5, y: 0.5 });
	await bring(play, "honey", "lemon");
}

/** His heart is nearly empty: the first mistake is the last. */
export const lost = (play: Play) => choose(play, 0);

export async function lostAtLast(play: Play): Promise<void> {
	await chooseRight(play, 3);
	for (const thing of [0, 2]) await choose(play, thing);
	await bring(play, "honey", "lemon");
}

/** He gets the honey as it is. */
export async function lostByHoney(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("honey", () => play.node("honey").active);
	await play.untilOpen();
	await play.tap("honey");
}
