import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"shu",
		"kongtiao",
		"shuaizhiji",
		"tuishantie",
		"bingxiang",
		"jiandao",
		"dianyuanxian",
		"dao",
		"shui",
	);
	await play.tapInTurn("chuang_1", "men");
}

export const lost = (play: Play) => give(play, "shu", "pshui");

export async function lostAtTheDoor(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
}
