import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	for (const cut of ["bao_guo", "meng_ma"]) {
		await play.untilOpen();
		await play.drag("Touch/jiandao", cut);
	}
	await give(
		play,
		"hotDrink",
		"salt",
		"fire",
		"candle",
		"hammer",
		"rooster",
		"nv2",
		"microwave",
		"maopi",
		"teapot",
	);
}
