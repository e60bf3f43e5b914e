import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

/** Some things are handed out of the window, while the friend is there. */
export const won = (play: Play) =>
	giveSecretly(play, "jiuping1", "zhi1", "zhi2", "zhi3", "jiuping2", "jiuping3", "zyifu", "tuoxie", "haibao")
		.then(() => play.tap("clear"))
		.then(() => giveSecretly(play, "gjyg", "xiezhen", "kuaidi", "shouji"));

export async function lost(play: Play): Promise<void> {
	await play.until("nobody at the window", () => levelOf<WatchedTableFrame>(play).isWatched);
	await play.drag("Touch/jiuping1", "chuang");
}
