import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

const parts = [
	"chair",
	"flute",
	"ribbon",
	"shengzi",
	"pingzi",
	"kite",
	"toufa",
	"wheel",
	"sunglasses",
	"siwa",
];

export const won = (play: Play) => giveSecretly(play, ...parts);

export async function lost(play: Play): Promise<void> {
	await giveSecretly(play, "chair");
	await play.until("the mother", () => play.isOpen && levelOf<WatchedTableFrame>(play).isWatched);
	await play.drag("Touch/kite", "nan");
}

export const lostByTheClock = (play: Play) => giveSecretly(play, "alarmClock");
