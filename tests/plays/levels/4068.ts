import { COVERS, FINDS } from "../../../game/subLevelCode4/Level4068";
import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("ziyf_zuo", "left");
	await play.swipe("ziyf_you", "right");
	await play.swipe("tou", "up");
	await play.swipe("qian", "right");
	await play.drag("Touch/jian_dao", "bengdai");
	const swiped = ["ziyf_zuo", "ziyf_you", "tou", "qian"];
	for (const name of Object.keys(COVERS).filter((one) => !swiped.includes(one))) await play.tap(name);
	for (const name of FINDS) await play.tap(name);
}
