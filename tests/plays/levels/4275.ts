import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("door");
	await play.untilOpen();
	// It falls back among the others, and isn't spent.
	await play.drag("Touch/qian1", "laps");
	for (const coin of [1, 2, 3, 4, 5]) {
		await play.untilOpen();
		await play.drag(`Touch/qian${coin}`, "girl");
	}
	await play.until("the girl to go on her way", () => !play.node("girl").active);
	await play.tapInTurn("zhong", "men1");
	// The dog has to wait until the old woman's hands are warm.
	await give(play, "gou2", "yeye2", "nai2", "qiang2", "deng2", "hua2", "wan2", "chuang2", "zhuozi2", "gou2");
	for (const bought of ["dianshi", "feng", "lu"]) {
		await play.untilOpen();
		await play.drag("Touch/qianbao", bought);
	}
}

/** Spends the coins on these, one after the other. */
async function spend(play: Play, ...takers: readonly string[]): Promise<void> {
	await play.untilOpen();
	await play.tap("door");
	for (const [i, taker] of takers.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/qian${i + 1}`, taker);
	}
}

export const lost = (play: Play) => spend(play, "girl", "shaoji", "girl", "girl", "girl");

/** A pane keeps out the wind, and the girl as well. */
export const lostOnThePane = (play: Play) => spend(play, "feng", "girl", "dianshi", "girl", "girl");

export const lostOnShoes = (play: Play) => spend(play, "yeye", "nai", "shaoji", "shaoji", "shaoji");

/** Time can't take the girl away while she is waiting for a coin. */
export async function lostAsTimeWaits(play: Play): Promise<void> {
	await spend(play, "nai");
	await play.untilOpen();
	await play.tap("zhong");
	for (const coin of [2, 3, 4, 5]) {
		await play.untilOpen();
		await play.drag(`Touch/qian${coin}`, "girl");
	}
}
