import type { Play } from "../../support/play";
import { give } from "../giving";

/** Whoever is offered something takes it: another one each time. */
export async function won(play: Play): Promise<void> {
	const things = [
		"lajiao",
		"ziqian",
		"honshu",
		"shuaige",
		"jingzi",
		"shizhong",
		"shouhuan",
		"hua",
		"hulu",
		"xianhua",
	];
	await play.tapInTurn("gebo", "bozi");
	for (const [i, thing] of things.entries()) {
		await play.untilThere(`Touch/${thing}`);
		await play.drag(`Touch/${thing}`, `nv${9 - i}`);
	}
}

export const lost = (play: Play) => give(play, "jingzi", "szj");

export const lostByPlayMoney = (play: Play) => give(play, "zhiqian");
