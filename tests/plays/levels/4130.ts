import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "comb", "salt");
	await play.untilOpen();
	await play.tap("slt");
	await give(
		play,
		"foam",
		"plunger",
		"duck",
		"toothbrush",
		"razor",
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
