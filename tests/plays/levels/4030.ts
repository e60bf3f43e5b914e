import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"2honglvdeng",
		"3banmaxian",
		"4huanggua",
		"5lachang",
		"6gouzi",
		"shouji",
		"8guaizhang",
		"9shuiguan",
	);
	await play.untilOpen();
	await play.tap("dong");
	await give(play, "10laoshu", "11mianbao");
	await play.untilOpen();
	await play.drag("12menka", "12door");
	await give(play, "12yugang", "13she");
	await play.untilOpen();
	await play.swipe("14jinggai", "up");
	await play.wait(1);
	await give(play, "14chuizi", "15xiguan");
}

export const lost = (play: Play) => give(play, "4huanggua", "18siwa");

/** The ladder takes them as well where it has no rung yet. */
export async function lostAtOnce(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("18siwa", "ladder");
}
