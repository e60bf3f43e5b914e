import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

const EXCUSES = ["thermometer", "umbrella", "calendar", "cockroach", "homework", "eggs"];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("quilt", "up");
	await play.untilOpen();
	await play.drag("Touch/scissors", "xn");
	await giveInLine(play, "nv", 1, "cat", "sign", ...EXCUSES);
}

export const lost = (play: Play) => giveInLine(play, "nv", 1, "umbrella", "scissors");
export const lostByTheBuns = (play: Play) => giveInLine(play, "nv", 1, "umbrella", "thermometer", "buns");
