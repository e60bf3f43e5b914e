import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

export const won = (play: Play) =>
	giveSecretly(
		play,
		"popper1",
		"popper2",
		"popper3",
		"clear",
		"zyifu",
		"tuoxie",
		"crown",
		"balloon1",
		"balloon2",
		"balloon3",
		"xiezhen",
		"gift",
		"cake",
		"shouji",
	);

export async function lost(play: Play): Promise<void> {
	await play.until("the daughter", () => levelOf<WatchedTableFrame>(play).isWatched);
	// What is put away goes back in time; what he has in his hands is seen.
	await play.drag("Touch/gift", "shafa");
	await play.untilThere("Touch/gift");
	await play.drag("Touch/gift", "nan");
}
