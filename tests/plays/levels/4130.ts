import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "comb", "wrench");
	await play.untilOpen();
	await play.tap("slt");
	await give(
		play,
		"soap",
		"plunger",
		"duck",
		"toothbrush",
		"fish",
		"ribbon",
		"apron",
		"hammer",
		"glasses",
		"book",
	);
	await play.untilOpen();
	await play.tap("gui_zi");
	await give(play, "hat", "slippers", "contract");
}

export const lost = (play: Play) => give(play, "comb", "men");
