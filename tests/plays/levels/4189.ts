import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

export const won = (play: Play) =>
	giveSecretly(
		play,
		"zhi1",
		"zhi2",
		"zhi3",
		"clear",
		"zyifu",
		"tuoxie",
		"gjyg",
		"jiuping1",
		"jiuping2",
		"jiuping3",
		"xiezhen",
		"haibao",
		"kuaidi",
		"shouji",
	);

export async function lost(play: Play): Promise<void> {
	await play.until("the daughter", () => levelOf<WatchedTableFrame>(play).isWatched);
	await play.drag("Touch/haibao", "nan");
}
