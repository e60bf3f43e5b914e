import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../support/play";

/** Seconds in which a player sees the pictures. */
const GLANCE = 0.3;

/** Takes the right thing for every question from the present one on that has one, or up to that number. */
export async function chooseRight(play: Play, questions?: number): Promise<void> {
	const { json, count } = levelOf<SelectPanelFrame>(play);
	for (const { choices } of json.slice(count, questions)) {
		const right = choices.findIndex((choice) => choice.correct);
		if (right >= 0) await choose(play, right);
	}
}

/** Takes a thing of the panel as soon as it is open. */
export async function choose(play: Play, place: number): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until("the panel", () => !level.isClick && play.node("select").inPlay);
	await play.untilOpen();
	await play.wait(GLANCE);
	await play.tap(`slot${place}`);
}

/** Brings what the scene has for the present question to whoever takes it. */
export async function bring(play: Play, thing: string, taker: string): Promise<void> {
	await play.until(thing, () => play.node(thing).active);
	await play.untilOpen();
	await play.drag(thing, taker);
}
