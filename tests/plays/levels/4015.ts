import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("lvti", "ss1");
	await play.untilOpen();
	await play.drag("shizijia", "ss2");
	await play.untilOpen();
	await play.drag("fu", "ss3");
	await give(play, "choudoufu");
	await play.untilOpen();
	await play.drag("gun", "ss5");
	await play.untilOpen();
	await play.drag("water", "pea");
	await play.wait(1);
	await give(play, "pea2");
	await play.untilOpen();
	await play.drag("water", "hua");
	await play.untilOpen();
	await play.drag("wazi", "ss8");
	await play.untilOpen();
	await play.drag("yifu", "ss9");
	await play.untilOpen();
	await play.drag("zhizhuw", "ss10");
	await play.untilOpen();
	await play.swipe("shouji", "up");
}
