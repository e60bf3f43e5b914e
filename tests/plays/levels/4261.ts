import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("gongjuxiang");
	for (const cut of ["yu_qi", "li_wu", "shu_zhi"]) {
		await play.untilOpen();
		await play.drag("Touch/jiandao", cut);
	}
	await give(
		play,
		"carp",
		"sponge",
		"ribbon",
		"umbrella",
		"scarf",
		"bin",
		"fuchen",
		"shuye",
		"zouzhe",
		"snowflake",
		"jimao",
		"pifeng",
	);
}

export const lost = (play: Play) => give(play, "scarf", "magnifier");

export const lostByTheTea = (play: Play) => give(play, "sponge", "hotDrink");
