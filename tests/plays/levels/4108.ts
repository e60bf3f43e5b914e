import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await give(play, "weiqun");
	await play.drag("Touch/qingjie", "panzi");
	await play.tap("tiaoliao");
	await play.swipe("chaunglian", "right");
	// The woman stands before the left half of the stove.
	for (const tool of ["qingjie", "bu"])
		for (const spot of ["di_ban", "you_yan_ji", "zao_tai"])
			await play.drag(`Touch/${tool}`, spot, spot === "zao_tai" ? { x: 0.85, y: 0.5 } : undefined);
	await give(play, "shouji", "xiangjiao", "keleguan", "zhizhuwang", "mieshu");
	await play.tapInTurn("mobu");
}
