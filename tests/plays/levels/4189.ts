import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

/** Some things are handed out of the window, while the friend is there; he still catches what comes as he goes. */
export async function won(play: Play): Promise<void> {
	await play.until("the friend", () => play.node("watcher").active);
	await play.until("him gone", () => !play.node("watcher").active);
	await play.drag("Touch/jiuping1", "chuang");
	await giveSecretly(play, "zhi1", "zhi2", "zhi3", "jiuping2", "jiuping3", "zyifu", "tuoxie", "haibao");
	await play.tap("clear");
	await giveSecretly(play, "gjyg", "xiezhen", "kuaidi", "shouji");
}

export async function lost(play: Play): Promise<void> {
	await play.until("nobody at the window", () => levelOf<WatchedTableFrame>(play).isWatched);
	await play.drag("Touch/jiuping1", "chuang");
}
