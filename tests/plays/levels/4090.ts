import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("lihe");
	await give(play, "hzp", "jian_pan");
	await play.untilOpen();
	await play.tap("yi_gui");
	await give(play, "apron");
	// Who hangs up can call again.
	await play.tapInTurn("order", "hangUp", "order", "xiadan");
	await play.untilOpen();
	await play.swipe("hsz", "right");
	await play.untilOpen();
	await play.tap("money");
	await play.untilOpen();
	await play.swipe("koudai", "up");
	await play.untilOpen();
	// Near his pocket it would be put back.
	await play.drag("Lying/letter", "gz");
	await give(play, "broom", "map", "chuizi", "milk", "shuihu", "flower");
}

export const lostByScale = (play: Play) => give(play, "scale");

export async function lostByFootball(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("tv");
}

export async function lostByUnopened(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("lihe", "gz");
}
