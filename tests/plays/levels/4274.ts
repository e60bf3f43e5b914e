import type { SelectPanelFrame } from "../../../game/scripts/frames/choose/SelectPanelFrame";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const thing of ["zuo1", "you2", "you3", "you4"]) await take(play, thing);
	await play.until("the emperor", () => play.node("huang").active);
	await play.untilOpen();
	// Not to who asks for him: any way out will do.
	await play.drag("huang", "tian");
}

export async function lost(play: Play): Promise<void> {
	await take(play, "you1");
}

export async function lostBySweets(play: Play): Promise<void> {
	for (const thing of ["zuo1", "you2", "you3", "you4", "zuo5"]) await take(play, thing);
}

async function take(play: Play, thing: string): Promise<void> {
	const level = levelOf<SelectPanelFrame>(play);
	await play.until(thing, () => !level.isClick && play.node(thing).inPlay);
	await play.untilOpen();
	await play.tap(thing);
}
