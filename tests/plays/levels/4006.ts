import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("jiandao", "xiangzi");
	await play.wait(1);
	await give(play, "xiangzi1");
	await play.wait(1);
	await give(play, "xiangzi2", "eluanshi", "diTan", "goubeizi");
	await play.untilOpen();
	await play.drag("jiandao", "gou");
	await play.wait(1);
	await give(play, "goumao");
	await play.untilOpen();
	await play.drag("jiandao", "dayan");
	await play.wait(1);
	await give(play, "yumao");
	await play.untilOpen();
	await play.tap("book");
	await play.wait(1);
	await play.swipe("ye", "left");
	await play.wait(1);
	await give(play, "bookbeizi", "nandayi");
	await play.untilOpen();
	await play.drag("jiandao", "tree");
	await play.wait(1);
	await give(play, "yezi", "hongYiFu");
	await play.untilOpen();
	await play.drag("jiandao", "girl");
	await play.wait(1);
	await give(play, "touFa", "maojin");
}
