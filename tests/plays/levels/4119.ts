import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";
import { drag } from "../../support/touch";
import { choose } from "../choosing";

/** Tries one of the three things, and decides then. */
async function test(play: Play, thing: number, decision?: "pass" | "clear"): Promise<void> {
	await choose(play, thing);
	await play.wait(1.2);
	await play.untilOpen();
	if (decision) await play.tap(decision);
}

/** Clears all visitors but the last one, and finds what unmasks him. */
async function openTheDoor(play: Play): Promise<void> {
	const { json, count } = levelOf<SelectPanelFrame>(play);
	for (const { choices } of json.slice(count, -1)) {
		await test(
			play,
			choices.findIndex((choice) => choice.correct),
			"clear",
		);
	}
	await test(play, 1);
	await play.tap("door");
}

export async function won(play: Play): Promise<void> {
	await openTheDoor(play);
	await play.drag("37", "ren");
	await play.untilOpen();
	await play.tap("clear");
}

/** Whoever has not been unmasked may not be sent away, even if his traces were looked at closely. */
export async function lost(play: Play): Promise<void> {
	await play.untilThere("select");
	await play.tap("node_btn/0/trace");
	await play.tap("trace 0 0");
	await test(play, 1, "clear");
}

/** What was only moved in the room has unmasked nobody. */
export async function lostByMissing(play: Play): Promise<void> {
	await openTheDoor(play);
	const found = play.node("37");
	drag(found, found.toWorld({ x: 0, y: 200 }));
	await play.untilOpen();
	await play.tap("clear");
}

/** Nobody may get in, not even when everybody knows who he is. */
export const lostByPass = (play: Play) => test(play, 0, "pass");
